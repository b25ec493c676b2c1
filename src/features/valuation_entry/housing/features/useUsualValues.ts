import { useEffect } from 'react';
import { useRequest } from '@/core/requests';
import type { Form } from '../../form';
import type { WizardPlace } from '../../wizard/useWizardPlace';
import { getAllCommonFeatures } from '../api';
import type { HousingWizardValues } from '../values';

/** The step that asks for the home's type. */
const TYPE_STEP = 2;

/** Learns what the homes around the place are like. Answers whether they are being looked up. */
export function useUsualValues(
  form: Form<HousingWizardValues>,
  { place, placeKey, step }: Pick<WizardPlace, 'place' | 'placeKey' | 'step'>,
): boolean {
  const countryId = place?.countryId;
  const { data, isLoading } = useRequest(
    async (signal) => (place ? getAllCommonFeatures(place.coordinate, signal) : null),
    { key: placeKey, enabled: !!placeKey },
  );
  useEffect(() => form.know('usual', { countryId, answersByType: data }), [form, countryId, data]);

  // The type decides what the other fields ask. Once the user has gone on with the one that they saw, a late answer no longer
  // turns their flat into a house, also when they come back to it.
  const isTypeSeen = step > TYPE_STEP;
  useEffect(() => form.know('seenType', {}), [form, placeKey]);
  useEffect(() => {
    if (isTypeSeen) form.know('seenType', { housingType: form.get().housingType });
  }, [form, isTypeSeen]);

  return isLoading;
}
