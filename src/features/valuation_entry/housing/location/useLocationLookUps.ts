import { useEffect } from 'react';
import { useMapContext } from '@/contexts';
import { useRequest } from '@/core/requests';
import { type Form, useValues } from '../../form';
import { getApartmentUnits, getBuildings, getProjects } from '../api';
import type { HousingWizardValues } from '../values';
import { floorCountOf } from './buildings';
import { complexesOf } from './complexes';

/** Keeps the complexes, buildings and flats of the map's point in the form. Answers whether complexes are loading. */
export function useLocationLookUps(form: Form<HousingWizardValues>): boolean {
  const { point, activeLevel } = useMapContext();
  const { building } = useValues(form);
  const coordinate = point?.coordinate;
  const key = coordinate && [coordinate.latitude, coordinate.longitude, activeLevel].join();

  useEffect(() => {
    form.set({ sites: [], site: undefined, buildings: [], building: undefined });
  }, [form, key]);

  useEffect(() => {
    form.set({ apartmentUnits: [], apartmentUnit: undefined });
  }, [form, building]);

  const complexes = useRequest(async (signal) => (coordinate ? getProjects(coordinate, signal) : null), {
    key,
    enabled: !!key,
    onSuccess: (answer) => form.set({ sites: complexesOf(answer) }),
  });

  useRequest(async (signal) => (coordinate ? getBuildings(coordinate, signal) : null), {
    key,
    enabled: !!key,
    onSuccess: (buildings) => form.set({ buildings }),
  });

  useRequest(async (signal) => (building ? getApartmentUnits(building, signal) : null), {
    key: building,
    enabled: !!building,
    onSuccess(apartmentUnits) {
      const floorCount = floorCountOf(apartmentUnits);
      form.set({ apartmentUnits, ...(floorCount > 0 && { buildingFloors: String(floorCount) }) });
    },
  });

  return complexes.isLoading;
}
