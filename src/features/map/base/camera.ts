import { type Coordinate, isValidCoordinate } from '@/core/geometry';
import type { EdgePadding, MapViewHandle } from '@/platform/map/interface';

export const ZOOM_MS = 300;

const around = (points: number): EdgePadding => ({ top: points, right: points, bottom: points, left: points });

export const edgePadding = around(25);
export const edgePaddingCircles = around(75);
export const edgePaddingUnlimited = around(0);

/** What the camera is to show. */
export interface CameraFit {
  coordinates: readonly (Coordinate | undefined)[];
  edgePadding: EdgePadding;
  animated: boolean;
}

/** A camera is fitted only with such a padding. */
export function isValidEdgePadding({ top, right, bottom, left }: EdgePadding): boolean {
  return [top, right, bottom, left].every(Number.isFinite);
}

/** The native maps crash on a coordinate that is not a number, and on none at all. `cover` is what a sheet hides of the map. */
export function fitCamera(map: MapViewHandle | null, fit: CameraFit | undefined, cover = 0): void {
  const coordinates = fit?.coordinates.filter(isValidCoordinate);
  if (!fit || !coordinates?.length || !isValidEdgePadding(fit.edgePadding)) return;
  const padding = { ...fit.edgePadding, bottom: fit.edgePadding.bottom + cover };
  map?.fitToCoordinates(coordinates, { edgePadding: padding, animated: fit.animated });
}

export function coordinatesOfPolygons(polygons: readonly { coordinates?: Coordinate[] }[]): Coordinate[] {
  return polygons.flatMap((polygon) => polygon?.coordinates ?? []);
}
