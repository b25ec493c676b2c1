import { type Coordinate, isValidCoordinate } from '@/core/geometry';
import { Polygon } from '@/platform/map';
import type { PolygonProps } from '@/platform/map/interface';

interface RegionOutlineProps extends Omit<PolygonProps, 'coordinates' | 'strokeWidth'> {
  coordinates: Coordinate[] | undefined;
}

/** A region, drawn through its valid corners alone; nothing when it has none. */
export function RegionOutline({ coordinates, ...props }: RegionOutlineProps) {
  const corners = coordinates?.filter(isValidCoordinate);
  return corners?.length ? <Polygon {...props} coordinates={corners} strokeWidth={1.5} /> : null;
}
