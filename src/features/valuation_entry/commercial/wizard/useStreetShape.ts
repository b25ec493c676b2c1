import { useEffect } from 'react';
import { useLanguageContext, useMapReader } from '@/contexts';
import { useRequest } from '@/core/requests';
import type { Form } from '../../form';
import type { WizardPlace } from '../../wizard/useWizardPlace';
import { getWkt } from '../api';
import type { CommercialValues } from '../values';

/** Fills in the shape of the street at the place. Returns whether it is being looked up. */
export function useStreetShape(form: Form<CommercialValues>, { place, placeKey }: WizardPlace): boolean {
  const { language } = useLanguageContext();
  const readMap = useMapReader();

  const { data, isLoading } = useRequest(
    async (signal) =>
      place ? getWkt({ coordinate: place.coordinate, radius: readMap().radius, language }, signal) : null,
    { key: placeKey, enabled: !!place },
  );
  useEffect(() => form.know('cadastre', { Wkt: data }), [form, data]);

  return isLoading;
}
