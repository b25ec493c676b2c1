import { useMapNavigation, useMapTrip } from '@/contexts';
import type { GeoProperties } from '@/core/geometry';
import type { Levels } from '@/core/reference';

/** A trip to a place at a level. When the place is not known it leads to the world, which the next launch forgets. */
export function useShowPlace(place: GeoProperties | undefined) {
  const map = useMapNavigation();
  const trip = useMapTrip();

  function move(level: Levels | undefined) {
    if (!place) return map.goToWorld({ doNotStore: true });
    const { CountryId: countryId, CityId: cityId, CountyId: countyId, DistrictId: districtId } = place;
    return map.goToLevel({ countryId, cityId, countyId, districtId }, level);
  }

  return {
    isBusy: trip.isBusy,
    showAt: (level: Levels | undefined, openScreen: () => void) => trip.start(() => move(level), openScreen),
  };
}
