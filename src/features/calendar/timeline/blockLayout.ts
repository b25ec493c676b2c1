import type { Span } from '../dayMinutes';

/** A shorter event is drawn as if it took this long, so that its title can be read. */
const SHORTEST_DRAWN = 24;

export interface BlockPlace extends Span {
  column: number;
  columnCount: number;
}

/**
 * Returns where to draw each span, in the order of the spans. Spans that overlap, directly or through others, share the
 * width.
 */
export function placeBlocks(spans: readonly Span[]): BlockPlace[] {
  const places = spans.map(({ start, end }) => ({
    start,
    end: Math.max(end, start + SHORTEST_DRAWN),
    column: 0,
    columnCount: 1,
  }));

  let group: BlockPlace[] = [];
  let columnEnds: number[] = [];
  for (const place of [...places].sort((a, b) => a.start - b.start)) {
    if (columnEnds.every((end) => end <= place.start)) [group, columnEnds] = [[], []];
    const free = columnEnds.findIndex((end) => end <= place.start);
    place.column = free < 0 ? columnEnds.length : free;
    columnEnds[place.column] = place.end;
    group.push(place);
    for (const member of group) member.columnCount = columnEnds.length;
  }
  return places;
}
