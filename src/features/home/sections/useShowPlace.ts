import { useMapNavigation, useMapTrip } from '@/contexts';
import type { GeoProperties } from '@/core/geometry';
import type { Levels } from '@/core/reference';

/**
 * Moves the map to the place, at a given level, and then opens a screen. If the place isn't known, the map goes to the
 * world, which is not stored for the next launch.
 */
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
