import { type Coordinate, isValidCoordinate } from '@/core/geometry';
import type { EdgePadding, MapViewHandle } from '@/platform/map/interface';

export const ZOOM_MS = 300;

/** How far a pin rises above its place. */
export const PIN_HEIGHT = 65;

const around = (points: number): EdgePadding => ({ top: points, right: points, bottom: points, left: points });

export const edgePadding = around(25);
/** The usual padding, with more room on the right for the buttons along that edge. */
export const edgePaddingButtons: EdgePadding = { ...edgePadding, right: 75 };
export const edgePaddingCircles = around(75);
export const edgePaddingUnlimited = around(0);

/** What the camera is to show. */
export interface CameraFit {
  coordinates: readonly (Coordinate | undefined)[];
  edgePadding: EdgePadding;
  animated: boolean;
}

/** Whether `fitCamera` can use this padding. With an invalid one it does nothing. */
export function isValidEdgePadding({ top, right, bottom, left }: EdgePadding): boolean {
  return [top, right, bottom, left].every(Number.isFinite);
}

/**
 * Moves the camera so that it shows all the coordinates. Leaves out invalid ones, and does nothing if none is left: the
 * native maps crash on an invalid coordinate and on an empty list. `cover` is the height of the part of the map that a
 * sheet hides.
 */
export function fitCamera(map: MapViewHandle | null, fit: CameraFit | undefined, cover = 0): void {
  const coordinates = fit?.coordinates.filter(isValidCoordinate);
  if (!fit || !coordinates?.length || !isValidEdgePadding(fit.edgePadding)) return;
  const padding = { ...fit.edgePadding, bottom: fit.edgePadding.bottom + cover };
  map?.fitToCoordinates(coordinates, { edgePadding: padding, animated: fit.animated });
}

export function coordinatesOfPolygons(polygons: readonly { coordinates?: Coordinate[] }[]): Coordinate[] {
  return polygons.flatMap((polygon) => polygon?.coordinates ?? []);
}
