import { useEffect } from 'react';
import { Countries } from '@/core/reference';
import { useRequest } from '@/core/requests';
import { fetchZoningInfo } from '@/services/geography';
import type { Form } from '../../form';
import type { WizardPlace } from '../../wizard/useWizardPlace';
import type { PlotValues } from '../values';
import { valuesOfZoningPlan } from './prefills';

/** Fills in the zoning plan at the place. Returns whether it is being looked up. */
export function useZoningPlan(form: Form<PlotValues>, { place, placeKey }: WizardPlace): boolean {
  const { data, isLoading } = useRequest((signal) => fetchZoningInfo(place?.coordinate, signal), {
    key: placeKey,
    enabled: place?.countryId === Countries.Turkey,
    onError: (error) => console.warn('Plot Zoning Error', error),
  });
  useEffect(() => form.know('cadastre', valuesOfZoningPlan(data)), [form, data]);

  return isLoading;
}
