import { useEffect } from 'react';
import { useFirstWait, useRequest } from '@/core/requests';
import { type Form, useValues } from '../../form';
import type { WizardPlace } from '../../wizard/useWizardPlace';
import { getApartmentUnits, getBuildings, getProjects } from '../api';
import type { HousingWizardValues } from '../values';
import { cadastralValues } from './buildings';
import { complexesOf } from './complexes';

/**
 * Loads the complexes, buildings and flats at the place into the form. Returns whether the current step has to wait for
 * them.
 */
export function useLocationLookUps(form: Form<HousingWizardValues>, location: WizardPlace): boolean {
  const { place, placeKey, placeFrom, step } = location;
  const { building, apartmentUnit } = useValues(form);
  const coordinate = place?.coordinate;
  const atPlace = { key: placeKey, enabled: !!placeKey };

  const complexes = useRequest(async (signal) => (coordinate ? getProjects(coordinate, signal) : null), atPlace);
  const buildings = useRequest(async (signal) => (coordinate ? getBuildings(coordinate, signal) : null), atPlace);
  const units = useRequest(async (signal) => (building ? getApartmentUnits(building, signal) : null), {
    key: building,
    enabled: !!building,
  });

  // A complex, building or flat that was chosen at one place does not exist at the next.
  useEffect(() => form.release('site', 'building', 'apartmentUnit'), [form, placeKey]);
  useEffect(() => form.know('complexes', { sites: complexesOf(complexes.data) }), [form, complexes.data]);
  useEffect(
    () => form.know('building', cadastralValues(buildings.data, units.data, apartmentUnit)),
    [form, buildings.data, units.data, apartmentUnit],
  );

  const isAwaitingComplexes = useFirstWait(placeFrom(1), complexes.isLoading) && step === 1;
  // The second step asks for the number of floors. That number is taken from the building's units, so the step waits
  // for them, but only for some seconds.
  const isAwaitingUnits = useFirstWait(step > 1 ? building : undefined, units.isLoading);
  return isAwaitingComplexes || isAwaitingUnits;
}
