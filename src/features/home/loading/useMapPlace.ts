import { useState } from 'react';
import { useMapContext } from '@/contexts';
import type { MapPosition } from '@/contexts/map/mapPosition';
import type { GeoProperties } from '@/core/geometry';
import { useIsScreenCovered } from '@/core/navigation';
import { isEqualObjects } from '@/core/text';

/** The place that the map shows; `undefined` for the whole world. */
export function placeOnMap({ country, city, county, district }: MapPosition): GeoProperties | undefined {
  if (!country) return undefined;
  return {
    CountryId: country.id,
    CityId: city?.id,
    CountyId: county?.id,
    DistrictId: district?.id,
    Country: country.label,
    City: city?.label,
    County: county?.label,
    District: district?.label,
  };
}

/** The place that the map shows. It does not change while the screen that uses this hook is covered by another. */
export function useMapPlace(): GeoProperties | undefined {
  const place = placeOnMap(useMapContext());
  const isCovered = useIsScreenCovered();
  const [held, setHeld] = useState(place);
  if (!isCovered && !isEqualObjects(held, place)) setHeld(place);
  return held;
}
