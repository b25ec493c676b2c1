import { useMapContext, useMapNavigation } from '@/contexts';
import { Levels } from '@/core/reference';
import { haptics } from '@/platform/haptics';

/** For each level of the map: the level of the places that a table lists there, and the name of their id. */
const CHILDREN: Partial<Record<Levels, { level: Levels; idName: string }>> = {
  [Levels.World]: { level: Levels.Country, idName: 'countryId' },
  [Levels.Country]: { level: Levels.City, idName: 'cityId' },
  [Levels.City]: { level: Levels.County, idName: 'countyId' },
  [Levels.County]: { level: Levels.District, idName: 'districtId' },
};

const decideLevelUp = (level: Levels | undefined) => (level === undefined ? undefined : CHILDREN[level]);

/** Returns a function that takes the id of a place one level below the map's current place, and moves the map there. */
export function usePlaceDrill() {
  const { activeLevel, country, city, county, district } = useMapContext();
  const { goToLevel, moveForUser } = useMapNavigation();

  return function goToDetail(id: string) {
    haptics.trigger('impactLight');
    const child = decideLevelUp(activeLevel);
    if (!child) return;

    const ids = { countryId: country?.id, cityId: city?.id, countyId: county?.id, districtId: district?.id };
    void moveForUser(() => goToLevel({ ...ids, [child.idName]: Number(id) }, child.level));
  };
}
