import { useMapNavigation, useMapTrip } from '@/contexts';
import type { GeoProperties } from '@/core/geometry';
import type { Levels } from '@/core/reference';

/** A trip to a place at a level, or to the world when the place is not known. */
export function useShowPlace(place: GeoProperties | undefined) {
  const map = useMapNavigation();
  const trip = useMapTrip();

  function move(level: Levels | undefined) {
    if (!place) return map.goToWorld();
    const { CountryId: countryId, CityId: cityId, CountyId: countyId, DistrictId: districtId } = place;
    return map.goToLevel({ countryId, cityId, countyId, districtId }, level);
  }

  return {
    isBusy: trip.isBusy,
    showAt: (level: Levels | undefined, openScreen: () => void) => trip.start(() => move(level), openScreen),
  };
}
