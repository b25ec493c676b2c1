import type { Coordinate } from '@/core/geometry';

export const FEWEST_CORNERS = 3;

/** Returns the polygon as well-known text (WKT), or `undefined` if it has fewer than three corners. */
export function polygonToWKT(corners: readonly Coordinate[]): string | undefined {
  if (corners.length < FEWEST_CORNERS) return undefined;
  const ring = [...corners, ...corners.slice(0, 1)];
  return `POLYGON((${ring.map(({ latitude, longitude }) => `${longitude} ${latitude}`).join(', ')}))`;
}

function parsePair(pair: string, index: number): Coordinate {
  const [lon = '', lat, ...rest] = pair.split(/\s+/);
  if (lat === undefined || rest.length > 0) throw new Error(`Invalid coordinate pair at index ${index}: "${pair}"`);

  const [longitude, latitude] = [Number.parseFloat(lon), Number.parseFloat(lat)];
  if (Number.isNaN(longitude) || Number.isNaN(latitude)) {
    throw new Error(`Invalid numeric values at index ${index}: lon=${lon}, lat=${lat}`);
  }
  if (Math.abs(latitude) > 90) {
    throw new Error(`Invalid latitude at index ${index}: ${latitude} (must be between -90 and 90)`);
  }
  if (Math.abs(longitude) > 180) {
    throw new Error(`Invalid longitude at index ${index}: ${longitude} (must be between -180 and 180)`);
  }
  return { latitude, longitude };
}

/** Returns the corners of a WKT polygon with one ring, without the repeated last corner. Throws for any other text. */
export function parseWKT(wkt: string): Coordinate[] {
  const text = wkt.trim().toUpperCase();
  const ring = /^POLYGON\s*\(\((.*)\)\)$/s.exec(text)?.[1];
  if (ring === undefined) throw new Error(`Invalid WKT format: must be POLYGON((...)) ${text}`);

  const pairs = ring.split(',').map((pair) => pair.trim());
  if (pairs.length <= FEWEST_CORNERS) {
    throw new Error('Invalid WKT: polygon must have at least 3 unique points (4 including closure)');
  }
  return pairs.slice(0, -1).map(parsePair);
}
