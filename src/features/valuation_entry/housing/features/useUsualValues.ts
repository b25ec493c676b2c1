import { useEffect } from 'react';
import { useRequest } from '@/core/requests';
import type { Form } from '../../form';
import type { WizardPlace } from '../../wizard/useWizardPlace';
import { getAllCommonFeatures } from '../api';
import type { HousingWizardValues } from '../values';

/** The step that asks for the home's type. */
const TYPE_STEP = 2;

/** Loads the usual features of the homes around the place. Returns whether they are still loading. */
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

  // The home's type decides what the other fields ask. Once the user has seen it and gone on, a late answer must no
  // longer turn their flat into a house, even if they come back to that step.
  const isTypeSeen = step > TYPE_STEP;
  useEffect(() => form.know('seenType', {}), [form, placeKey]);
  useEffect(() => {
    if (isTypeSeen) form.know('seenType', { housingType: form.get().housingType });
  }, [form, isTypeSeen]);

  return isLoading;
}
