import { Countries } from '@/core/reference';
import type { MapType } from '@/platform/map/interface';

/** One map type is stored for close views and one for far views. All maps use these two. */
export type ZoomBand = 'close' | 'far';

export const mapTypeKeys: Readonly<Record<ZoomBand, string>> = { close: 'mapTypeClose2', far: 'mapTypeFar2' };

const WIDEST_CLOSE_SPAN = 0.2;

/** `delta` is the visible span of longitude. Before the camera's first move it is unknown, and counts as far. */
export function zoomBandOf(delta: number | undefined): ZoomBand {
  return delta && delta <= WIDEST_CLOSE_SPAN ? 'close' : 'far';
}

/**
 * The map type that "satellite" stands for. On Android in Turkey it is the terrain map under our own tiles; an unknown
 * country counts as Turkey.
 */
export function satelliteTypeFor(canShowTiles: boolean, countryIds: (number | null | undefined)[]): MapType {
  return canShowTiles && countryIds.every((id) => !id || id === Countries.Turkey) ? 'terrain' : 'hybrid';
}

/**
 * Returns the map type to show for a stored one. A satellite type may have been stored in another country, and is
 * replaced by the one for this country.
 */
export function convertMapType(stored: string | null | undefined, band: ZoomBand, satellite: MapType): MapType {
  if (!stored) return band === 'close' ? satellite : 'standard';
  return stored === 'hybrid' || stored === 'terrain' ? satellite : 'standard';
}
