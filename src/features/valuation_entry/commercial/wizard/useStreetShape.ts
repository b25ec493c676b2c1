import { useEffect } from 'react';
import { useLanguageContext, useMapContext } from '@/contexts';
import { Levels } from '@/core/reference';
import { useRequest } from '@/core/requests';
import type { Form } from '../../form';
import { getWkt } from '../api';
import type { CommercialValues } from '../values';

/** Keeps the shape of the street at the map's point in the form, and never that of an earlier point. */
export function useStreetShape(form: Form<CommercialValues>): void {
  const { language } = useLanguageContext();
  const { point, activeLevel, radius } = useMapContext();
  const coordinate = point?.coordinate;
  const place = coordinate && [coordinate.latitude, coordinate.longitude].join();

  useEffect(() => form.set({ Wkt: '' }), [form, place]);

  useRequest(async (signal) => (coordinate ? getWkt({ coordinate, radius, language }, signal) : null), {
    key: [place, activeLevel],
    enabled: !!place && (activeLevel === Levels.Point || activeLevel === Levels.Parcel),
    onSuccess: (Wkt) => form.set({ Wkt }),
  });
}
