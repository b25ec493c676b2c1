const SIDE_MARGINS = 40;

export const columnGap = (isPad: boolean): number => (isPad ? 12 : 8);

function mostColumns(width: number, isPad: boolean): number {
  if (!isPad) return 2;
  if (width >= 1100) return 3;
  return width >= 720 ? 2 : 1;
}

/** Returns how many cards fit side by side in a pane of this width. */
export function columnCount(paneWidth: number, isPad: boolean): number {
  const width = paneWidth - SIDE_MARGINS;
  const gap = columnGap(isPad);
  const fitting = Math.floor((width + gap) / ((isPad ? 340 : 260) + gap));
  return Math.max(1, Math.min(fitting, mostColumns(width, isPad)));
}

/** Returns a cell's padding. All cards are equally wide, and the first and the last of a row reach its edges. */
export function cellPadding(index: number, columns: number, gap: number) {
  const column = index % columns;
  return { paddingLeft: (gap * column) / columns, paddingRight: (gap * (columns - 1 - column)) / columns };
}
