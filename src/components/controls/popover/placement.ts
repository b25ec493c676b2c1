export type PopoverSide = 'top' | 'bottom';

export interface Size {
  width: number;
  height: number;
}

export interface Rect extends Size {
  x: number;
  y: number;
}

export interface Placement {
  side: PopoverSide;
  left: number;
  top: number;
  /** The distance from the panel's left edge to the centre of the pointer, the small arrow between panel and anchor. */
  pointerX: number;
}

/** The distance between the anchor and the panel. The pointer fills most of it. */
const GAP = 9;
/** The least distance of the pointer from the panel's sides, which keeps it off the rounded corners. */
const POINTER_MARGIN = 20;

const within = (value: number, low: number, high: number) => Math.max(low, Math.min(value, high));

/** Centres the panel above or below its anchor: on the preferred side if it fits, or else where there is more room. */
export function placePopover(anchor: Rect, panel: Size, bounds: Rect, preferred: PopoverSide = 'bottom'): Placement {
  const tops = { top: anchor.y - GAP - panel.height, bottom: anchor.y + anchor.height + GAP };
  const lowestTop = bounds.y + bounds.height - panel.height;
  const spare = { top: tops.top - bounds.y, bottom: lowestTop - tops.bottom };
  const roomier = spare.top > spare.bottom ? 'top' : 'bottom';
  const side = spare[preferred] >= 0 ? preferred : roomier;

  const centre = anchor.x + anchor.width / 2;
  const left = within(centre - panel.width / 2, bounds.x, bounds.x + bounds.width - panel.width);
  return {
    side,
    left,
    top: within(tops[side], bounds.y, lowestTop),
    pointerX: within(centre - left, POINTER_MARGIN, panel.width - POINTER_MARGIN),
  };
}
