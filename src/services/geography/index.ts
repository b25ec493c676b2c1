export * from './address';
export * from './alongTrail';
export { getLocationGeoMap } from './api';
export * from './goTo';
export { hasMoved, type MoveOutcome, showLevel, storeBreadcrumbs } from './loadLevel';
export type { MapHandle } from './mapHandle';
export * from './pointLookUps';
export * from './polygonCache';
export { getPolygonCachePath } from './polygonCachePath';
export * from './riskScore';
export {
  activeLevelOf,
  hasRepeatedLevel,
  increaseLevel,
  type PlaceIds,
  placeIdsOf,
  wholeId,
} from './trail';
