import { type Coordinate, isValidCoordinate } from '@/core/geometry';
import { Polygon } from '@/platform/map';
import type { PolygonProps } from '@/platform/map/interface';

interface RegionOutlineProps extends Omit<PolygonProps, 'coordinates' | 'strokeWidth'> {
  coordinates: Coordinate[] | undefined;
}

/** The outline of a region. Invalid corners are left out; nothing is drawn if none is valid. */
export function RegionOutline({ coordinates, ...props }: RegionOutlineProps) {
  const corners = coordinates?.filter(isValidCoordinate);
  return corners?.length ? <Polygon {...props} coordinates={corners} strokeWidth={1.5} /> : null;
}
