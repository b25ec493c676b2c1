import { useMapNavigation } from '@/contexts';
import type { GeoProperties } from '@/core/geometry';
import type { Levels } from '@/core/reference';

/** Gives a function that moves the map to a place at a level, or to the world when the place is not known. */
export function useShowPlace(place: GeoProperties | undefined): (level: Levels | undefined) => Promise<boolean> {
  const map = useMapNavigation();

  return (level) => {
    if (!place) return map.goToWorld();
    const { CountryId: countryId, CityId: cityId, CountyId: countyId, DistrictId: districtId } = place;
    return map.goToLevel({ countryId, cityId, countyId, districtId }, level);
  };
}
