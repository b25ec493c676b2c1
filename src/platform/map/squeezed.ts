import type { EdgePadding } from './interface';

export interface Size {
  width: number;
  height: number;
}

export const NO_PADDING: EdgePadding = { top: 0, right: 0, bottom: 0, left: 0 };

/**
 * The camera shows an area with padding around it. This is the largest share of the map that the padding may take. The
 * map view's own padding, `mapPadding`, is first subtracted from the map's size.
 */
const LARGEST_SHARE = 0.8;

const scaleFor = (needed: number, room: number) =>
  needed > 0 ? Math.min(1, (Math.max(room, 0) * LARGEST_SHARE) / needed) : 1;

/**
 * Reduces the padding around the area that the camera is to show, so that some of the map is left for the area. If none
 * were left, Android would throw.
 */
export function squeezed(edges: EdgePadding, { width, height }: Size, own = NO_PADDING): EdgePadding {
  const across = scaleFor(edges.left + edges.right, width - own.left - own.right);
  const down = scaleFor(edges.top + edges.bottom, height - own.top - own.bottom);
  return {
    top: edges.top * down,
    right: edges.right * across,
    bottom: edges.bottom * down,
    left: edges.left * across,
  };
}
