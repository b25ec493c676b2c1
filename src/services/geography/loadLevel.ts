import { type BreadcrumbRecord, type GeoMap, geoMapToPolygons, type PolygonRecord } from '@/core/geometry';
import { setStorageItem } from '@/core/storage';
import { type FailureLines, fetchGeoMap, type GeoQuery } from './api';
import { type PolygonCacheFile, readMapCache, writeMapCache } from './polygonCache';
import { getPolygonCachePath, type PolygonCacheKey } from './polygonCachePath';

export interface LevelSetters {
  setBreadcrumbs: (breadcrumbs: BreadcrumbRecord[]) => void;
  setPolygons: (polygons: PolygonRecord[]) => void;
  setPolygonsLoaded: (loaded: boolean) => void;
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
  /** Runs when there is no level to show. */
  onMiss?: (status: 'notFound' | 'failed') => void;
}

/** The position that the next launch restores. */
export function storeBreadcrumbs(breadcrumbs: BreadcrumbRecord[]): Promise<void> {
  return setStorageItem('breadcrumbs', JSON.stringify(breadcrumbs));
}

export function showLevel(map: LevelSetters, { polygons, breadcrumbs }: PolygonCacheFile): void {
  map.setPolygons(polygons);
  map.setBreadcrumbs(breadcrumbs);
  map.setPolygonsLoaded(true);
}

/**
 * Shows a level from its cache file, or else from the server, and remembers it. Resolves to whether it was shown;
 * if not, the map keeps what it had. Loads are neither queued nor cancelled: the last to finish decides.
 */
export async function loadLevel(map: LevelSetters, request: LevelRequest): Promise<boolean> {
  async function show(level: PolygonCacheFile) {
    request.onShow?.(level);
    showLevel(map, level);
    if (!request.doNotStore) await storeBreadcrumbs(level.breadcrumbs);
  }

  map.setPolygonsLoaded(false);
  const path = getPolygonCachePath(request.cacheKey);
  const cached = path && (await readMapCache(path));
  if (cached) {
    await show(cached);
    return true;
  }

  const answer = await fetchGeoMap(request.query, request.failureLines);
  if (answer.status !== 'found') {
    request.onMiss?.(answer.status);
    map.setPolygonsLoaded(true);
    return false;
  }

  const level = { polygons: geoMapToPolygons(answer.geoMap), breadcrumbs: request.trailOf(answer.geoMap) };
  await show(level).catch((error) => console.error(request.failureLines.decryption, error));
  if (path) await writeMapCache(path, level.polygons, level.breadcrumbs);
  return true;
}
