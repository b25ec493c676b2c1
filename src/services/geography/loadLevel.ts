import { type BreadcrumbRecord, type GeoMap, geoMapToPolygons, type PolygonRecord } from '@/core/geometry';
import { Levels } from '@/core/reference';
import { setStorageItem } from '@/core/storage';
import { type FailureLines, fetchGeoMap, type GeoQuery } from './api';
import { type PolygonCacheFile, readMapCache, writeMapCache } from './polygonCache';
import { getPolygonCachePath, type PolygonCacheKey } from './polygonCachePath';

export interface LevelSetters {
  setBreadcrumbs: (breadcrumbs: BreadcrumbRecord[]) => void;
  setPolygons: (polygons: PolygonRecord[]) => void;
  setPolygonsLoaded: (loaded: boolean) => void;
  setCityPolygon: (polygons: PolygonRecord[]) => void;
}

export interface LevelRequest {
  cacheKey: PolygonCacheKey;
  query: GeoQuery;
  failureLines: FailureLines;
  trailOf: (geoMap: GeoMap) => BreadcrumbRecord[];
  /** Does not store the level as the position that the next launch restores. */
  doNotStore?: boolean;
  /** Runs as the level is shown, whether it came from its file or from the server. */
  onShow?: (level: PolygonCacheFile) => void;
  /** Runs when the service knows no such place. */
  onNotFound?: () => void;
}

/** Stores the position that the next launch restores. A failure is only logged, as the map works without it. */
export function storeBreadcrumbs(breadcrumbs: BreadcrumbRecord[]): Promise<void> {
  return setStorageItem('breadcrumbs', JSON.stringify(breadcrumbs)).catch(() => {});
}

export function showLevel(map: LevelSetters, { polygons, breadcrumbs }: PolygonCacheFile): void {
  map.setPolygons(polygons);
  map.setBreadcrumbs(breadcrumbs);
  if (breadcrumbs.at(-1)?.level === Levels.City) map.setCityPolygon(polygons);
  map.setPolygonsLoaded(true);
}

/** A cache file is kept for good, so none is written for a level whose answer lacks regions, names or ids. */
function isWorthKeeping({ polygons, breadcrumbs }: PolygonCacheFile): boolean {
  const isNamed = ({ id, label, level }: BreadcrumbRecord) => level === Levels.World || (id && label);
  return polygons.length > 0 && breadcrumbs.every(isNamed);
}

/** How a move ended. Only a move that ended as "arrived" has itself changed the place that the map shows. */
export type MoveOutcome =
  | 'arrived'
  /** Another move has begun since, and the map now belongs to that one. */
  | 'overtaken'
  /** The place could not be read. */
  | 'failed'
  /** There was no place to move to, or the service does not know the place. */
  | 'nowhere';

/** Whether the map has moved since the move began, be it by this move or by a later one. */
export const hasMoved = (outcome: MoveOutcome) => outcome === 'arrived' || outcome === 'overtaken';

export interface LevelLoader extends LevelSetters {
  /** Begins a move in place of any that is under way. The returned function says whether it is still the latest. */
  beginMove: () => () => boolean;
}

/** Starts a move. The returned function returns false once another move has begun, which then controls the map. */
export function startLoading(map: LevelLoader): () => boolean {
  map.setPolygonsLoaded(false);
  return map.beginMove();
}

/** Shows a level from its cache file, or else from the server, and stores it for the next launch. */
export async function loadLevel(map: LevelLoader, request: LevelRequest): Promise<MoveOutcome> {
  const isLatest = startLoading(map);

  async function show(level: PolygonCacheFile): Promise<MoveOutcome> {
    if (!isLatest()) return 'overtaken';
    request.onShow?.(level);
    showLevel(map, level);
    if (!request.doNotStore) await storeBreadcrumbs(level.breadcrumbs);
    return 'arrived';
  }

  const path = getPolygonCachePath(request.cacheKey);
  const cached = path && (await readMapCache(path));
  if (cached) return show(cached);

  const answer = await fetchGeoMap(request.query, request.failureLines);
  if (answer.status !== 'found') {
    if (!isLatest()) return 'overtaken';
    if (answer.status === 'notFound') request.onNotFound?.();
    map.setPolygonsLoaded(true);
    return answer.status === 'failed' ? 'failed' : 'nowhere';
  }

  const level = { polygons: geoMapToPolygons(answer.geoMap), breadcrumbs: request.trailOf(answer.geoMap) };
  const outcome = await show(level);
  if (path && isWorthKeeping(level)) await writeMapCache(path, level.polygons, level.breadcrumbs);
  return outcome;
}
