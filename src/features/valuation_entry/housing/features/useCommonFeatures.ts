import { useEffect, useEffectEvent } from 'react';
import { useLanguageContext, useMapContext } from '@/contexts';
import { useRequest } from '@/core/requests';
import { type Form, useStepLoading } from '../../form';
import { useListingAtPoint } from '../../wizard/useListing';
import { type AnswersByType, getAllCommonFeatures } from '../api';
import { fillFromFoundListing } from '../listingPrefill';
import type { HousingWizardValues } from '../values';
import { applyCommonFeatures } from './placeDefaults';

/** Learns about the homes around the map's point, and fills the form from that and from a listing found there. */
export function useCommonFeatures(form: Form<HousingWizardValues>) {
  const { t } = useLanguageContext();
  const { point, country } = useMapContext();
  const listing = useListingAtPoint();
  const coordinate = point?.coordinate;
  const countryId = country?.id;

  const apply = (answers?: AnswersByType) =>
    applyCommonFeatures(form, answers?.[form.get().housingType ?? 0] ?? undefined, t);

  const prepare = useEffectEvent(() => {
    form.set({ countryId });
    if (listing) fillFromFoundListing(form, listing, t);
  });
  useEffect(() => prepare(), [listing, countryId]);

  const { data, isLoading } = useRequest(
    async (signal) => (coordinate ? getAllCommonFeatures(coordinate, signal) : {}),
    {
      key: coordinate,
      onSuccess: apply,
    },
  );

  useStepLoading(form, isLoading);

  return { isLoading, followHousingType: () => apply(data) };
}
