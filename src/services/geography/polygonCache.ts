import { formatBytes, handleStorageError, safeWriteFile } from '@/core/files';
import type { BreadcrumbRecord, PolygonRecord } from '@/core/geometry';
import { files } from '@/platform/files';
import { polygonCacheDirectory } from './polygonCachePath';
import { hasRepeatedLevel } from './trail';

// Stores the regions that the map has shown. Their files never expire. Nothing here throws: the cache is only a
// shortcut.

export interface PolygonCacheFile {
  polygons: PolygonRecord[];
  breadcrumbs: BreadcrumbRecord[];
}

async function discard(path: string, why: 'invalid' | 'corrupted'): Promise<undefined> {
  await files.remove(path).catch(() => console.error(`Failed to delete ${why} cache: ${path}`));
}

/** A file that cannot be used is deleted, so that the level is loaded from the server again. */
export async function readMapCache(path: string): Promise<PolygonCacheFile | undefined> {
  try {
    if (!(await files.exists(path))) return undefined;

    const content: Partial<PolygonCacheFile> | null = JSON.parse(await files.read(path));
    const { polygons, breadcrumbs } = content ?? {};
    if (!Array.isArray(polygons) || !Array.isArray(breadcrumbs)) return discard(path, 'invalid');
    return hasRepeatedLevel(breadcrumbs) ? discard(path, 'corrupted') : { polygons, breadcrumbs };
  } catch (error) {
    console.error('Error reading map cache:', path, error);
    return discard(path, 'corrupted');
  }
}

export async function writeMapCache(
  path: string,
  polygons: PolygonRecord[],
  breadcrumbs: BreadcrumbRecord[],
): Promise<void> {
  try {
    await ensurePolygonCacheDirExists();
    const result = await safeWriteFile(path, JSON.stringify({ polygons, breadcrumbs }));
    if (!result.success) console.error(`Failed to write map cache: ${result.error}`, path);
  } catch (error) {
    console.error(`Failed to write map cache: ${handleStorageError(error)}`, path, error);
  }
}

export async function ensurePolygonCacheDirExists(): Promise<void> {
  try {
    await files.makeDirectory(polygonCacheDirectory());
  } catch (error) {
    console.error('Failed to create polygon cache directory:', error);
  }
}

/** The size as text, such as "1.5 KB"; none when it cannot be measured. */
export async function getPolygonCacheSize(): Promise<string | undefined> {
  const directory = polygonCacheDirectory();
  try {
    const entries = (await files.exists(directory)) ? await files.list(directory) : [];
    return formatBytes(entries.reduce((total, { size }) => total + size, 0));
  } catch (error) {
    console.error('Error calculating polygon cache size:', error);
    return undefined;
  }
}

export async function clearPolygonCache(): Promise<boolean> {
  try {
    await files.remove(polygonCacheDirectory());
    return true;
  } catch (error) {
    console.error('Error clearing polygon cache:', error);
    return false;
  }
}
