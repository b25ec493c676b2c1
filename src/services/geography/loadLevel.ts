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
  /** Leaves the position that the next launch restores as it is. */
  doNotStore?: boolean;
  /** Runs as the level is shown, whether it came from its file or from the server. */
  onShow?: (level: PolygonCacheFile) => void;
  /** Runs when the service knows no such place. */
  onNotFound?: () => void;
}

/** The position that the next launch restores. */
export function storeBreadcrumbs(breadcrumbs: BreadcrumbRecord[]): Promise<void> {
  return setStorageItem('breadcrumbs', JSON.stringify(breadcrumbs));
}

export function showLevel(map: LevelSetters, { polygons, breadcrumbs }: PolygonCacheFile): void {
  map.setPolygons(polygons);
  map.setBreadcrumbs(breadcrumbs);
  if (breadcrumbs.at(-1)?.level === Levels.City) map.setCityPolygon(polygons);
  map.setPolygonsLoaded(true);
}

/** A file is kept for good, so a level that the service has answered carelessly gets none. */
function isWorthKeeping({ polygons, breadcrumbs }: PolygonCacheFile): boolean {
  const isNamed = ({ id, label, level }: BreadcrumbRecord) => level === Levels.World || (id && label);
  return polygons.length > 0 && breadcrumbs.every(isNamed);
}

export interface LevelLoader extends LevelSetters {
  /** Hears that a level could not be read, which is not the same as there being none. */
  onFailure?: () => void;
  /** Begins a move in place of any that is under way. The function that it gives tells whether no other has begun since. */
  beginMove?: () => () => boolean;
}

/** For the start of a move. What it gives is false once another move has begun: the map is then that one's. */
export function startLoading(map: LevelLoader): () => boolean {
  map.setPolygonsLoaded(false);
  return map.beginMove?.() ?? (() => true);
}

/**
 * Shows a level from its cache file, or else from the server, and remembers it. Resolves to false when the map keeps
 * what it had. A load that another move has overtaken changes nothing, and counts as done.
 */
export async function loadLevel(map: LevelLoader, request: LevelRequest): Promise<boolean> {
  const isLatest = startLoading(map);

  async function show(level: PolygonCacheFile) {
    if (!isLatest()) return;
    request.onShow?.(level);
    showLevel(map, level);
    if (!request.doNotStore) await storeBreadcrumbs(level.breadcrumbs);
  }

  const path = getPolygonCachePath(request.cacheKey);
  const cached = path && (await readMapCache(path));
  if (cached) {
    await show(cached);
    return true;
  }

  const answer = await fetchGeoMap(request.query, request.failureLines);
  if (answer.status !== 'found') {
    if (!isLatest()) return true;
    if (answer.status === 'failed') map.onFailure?.();
    else request.onNotFound?.();
    map.setPolygonsLoaded(true);
    return false;
  }

  const level = { polygons: geoMapToPolygons(answer.geoMap), breadcrumbs: request.trailOf(answer.geoMap) };
  await show(level).catch((error) => console.error(request.failureLines.decryption, error));
  if (path && isWorthKeeping(level)) await writeMapCache(path, level.polygons, level.breadcrumbs);
  return true;
}
