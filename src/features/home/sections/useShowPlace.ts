import { useMapNavigation, useUserContext } from '@/contexts';
import type { Levels } from '@/core/reference';

/** Gives a function that moves the map to the device's place at a level, or to the world when that is not known. */
export function useShowPlace(): (level: Levels | undefined) => Promise<boolean> {
  const { geoMap } = useUserContext();
  const map = useMapNavigation();

  return (level) => {
    const place = geoMap?.features?.[0]?.properties;
    if (!place) return map.goToWorld();
    const { CountryId: countryId, CityId: cityId, CountyId: countyId, DistrictId: districtId } = place;
    return map.goToLevel({ countryId, cityId, countyId, districtId }, level);
  };
}
