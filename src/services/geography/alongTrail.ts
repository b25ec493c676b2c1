import { type BreadcrumbRecord, geoMapToBreadcrumbLabel } from '@/core/geometry';
import { Countries, Levels } from '@/core/reference';
import { failureLines } from './api';
import { goToLevel } from './goTo';
import { loadLevel, type MoveOutcome } from './loadLevel';
import type { MapHandle } from './mapHandle';
import { activeLevelOf, increaseLevel, placeIdsOf, wholeId } from './trail';

// Moves the map to a place above or below the one that it shows.

/** One level up. */
export async function goBack(map: MapHandle): Promise<MoveOutcome> {
  const trail = map.breadcrumbs.slice(0, -1);
  const target = trail.at(-1);
  if (!target) return 'nowhere';

  const { id, level } = target;
  return loadLevel(map, {
    cacheKey: { level, id },
    query: { ...placeIdsOf(map.breadcrumbs), subGeometries: true, level },
    failureLines: failureLines('goBack'),
    trailOf: () => trail,
    onNotFound: () => map.setBreadcrumbs(trail),
  });
}

/** Goes up to one of the places in the trail. */
export async function goToCrumb(map: MapHandle, { id, level }: BreadcrumbRecord): Promise<MoveOutcome> {
  const position = map.breadcrumbs.findIndex((crumb) => crumb.id === id && crumb.level === level);
  if (position < 0 || level === Levels.Point) return 'nowhere';

  const trail = map.breadcrumbs.slice(0, position + 1);
  const ids = placeIdsOf(trail);
  return loadLevel(map, {
    cacheKey: { level, id, countryId: ids.countryId },
    query: { ...ids, subGeometries: true, level },
    failureLines: {
      network: '[Breadcrumbs] onPress: Network error fetching map data:',
      decryption: '[Breadcrumbs] onPress: Error during decryption or processing:',
    },
    trailOf: () => trail,
  });
}

/** Goes one level down, into one of the regions that the map shows. Never leads to a point. */
export async function drillDown(map: MapHandle, regionId: number | string): Promise<MoveOutcome> {
  const country = map.breadcrumbs.find((crumb) => crumb.level === Levels.Country);
  const hasBlocks = map.withBlocks && country?.id === Countries.Turkey;
  // The user signed in while the map showed a district without blocks, so the district is now shown with them.
  if (hasBlocks && map.breadcrumbs.at(-1)?.level === Levels.District) {
    return goToLevel(map, placeIdsOf(map.breadcrumbs), Levels.BlockDistrict);
  }

  const level = increaseLevel(activeLevelOf(map.breadcrumbs, hasBlocks), hasBlocks, country);
  if (level === Levels.Point || (level !== Levels.World && !regionId)) return 'nowhere';

  const crumb = { id: level === Levels.World ? 0 : wholeId(regionId), label: '', level };
  const ids = placeIdsOf([...map.breadcrumbs, crumb]);
  return loadLevel(map, {
    cacheKey: { level, id: crumb.id, countryId: ids.countryId },
    query: { ...ids, subGeometries: true, level },
    failureLines: failureLines('drillDown'),
    trailOf: (geoMap) => [...map.breadcrumbs, { ...crumb, label: geoMapToBreadcrumbLabel(geoMap, level, map.t) }],
  });
}
