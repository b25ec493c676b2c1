import { useEffect } from 'react';
import { useRequest } from '@/core/requests';
import type { Form } from '../../form';
import type { WizardPlace } from '../../wizard/useWizardPlace';
import { getAllCommonFeatures } from '../api';
import type { HousingWizardValues } from '../values';

/** Learns what the homes around the place are like. Answers whether they are being looked up. */
export function useUsualValues(form: Form<HousingWizardValues>, { place, placeKey }: WizardPlace): boolean {
  const countryId = place?.countryId;
  const { data, isLoading } = useRequest(
    async (signal) => (place ? getAllCommonFeatures(place.coordinate, signal) : null),
    { key: placeKey, enabled: !!placeKey },
  );
  useEffect(() => form.know('usual', { countryId, answersByType: data }), [form, countryId, data]);

  return isLoading;
}
