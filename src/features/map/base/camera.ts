import { type Coordinate, isValidCoordinate } from '@/core/geometry';
import type { EdgePadding, MapViewHandle } from '@/platform/interfaces/map';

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

/** The native maps crash on a coordinate that is not a number, and on none at all. */
export function fitCamera(map: MapViewHandle | null, fit: CameraFit | undefined): void {
  const coordinates = fit?.coordinates.filter(isValidCoordinate);
  if (!fit || !coordinates?.length) return;
  map?.fitToCoordinates(coordinates, { edgePadding: fit.edgePadding, animated: fit.animated });
}

export function coordinatesOfPolygons(polygons: readonly { coordinates?: Coordinate[] }[]): Coordinate[] {
  return polygons.flatMap((polygon) => polygon?.coordinates ?? []);
}
