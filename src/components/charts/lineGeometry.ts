import { scaleLinear } from 'd3-scale';
import { line } from 'd3-shape';

export const CHART_HEIGHT = 200;
const INSET = 10;
const GRID_LINES = 8;

/** A value as callers pass it. Anything but a finite number leaves a gap in the line. */
export type RawValue = number | null | undefined;
export type Series = readonly (number | undefined)[];

export function cleanValues(values: readonly RawValue[]): Series {
  return values.map((value) => (typeof value === 'number' && Number.isFinite(value) ? value : undefined));
}

/** Fills the gaps of a line with the nearest value, because gaps among several lines would be hard to follow. */
export function bridgedValues(series: readonly RawValue[] | number): Series {
  if (typeof series === 'number') return cleanValues([series]);
  const nearest = (index: number) => {
    const distance = series.findIndex((_, steps) => (series[index - steps] ?? series[index + steps]) != null);
    return series[index - distance] ?? series[index + distance] ?? 0;
  };
  return cleanValues(series.map((_, index) => nearest(index)));
}

/** Returns the two scales that all lines of a chart share. A flat line or a single point stands in the middle. */
export function plotOf(allSeries: readonly Series[], width: number) {
  const values = allSeries.flat().filter((value) => value !== undefined);
  const lastIndex = Math.max(0, ...allSeries.map(({ length }) => length - 1));
  const range = values.length > 0 ? [Math.min(...values), Math.max(...values)] : [0, 0];
  const x = scaleLinear([0, lastIndex], [INSET, width - INSET]);
  const y = scaleLinear(range, [CHART_HEIGHT - INSET, INSET]);

  return {
    x: (index: number) => x(index),
    y: (value: number) => y(value),
    gridRows: y.ticks(GRID_LINES).map(y),
    gridColumns: x.ticks(GRID_LINES).filter(Number.isInteger).map(x),
    /** The line through the points `from` to `to`, both included. */
    path: (series: Series, from = 0, to = lastIndex) =>
      line<number | undefined>()
        .defined((value, index) => value !== undefined && index >= from && index <= to)
        .x((_, index) => x(index))
        .y((value) => y(value ?? 0))(series) ?? '',
  };
}

export type Plot = ReturnType<typeof plotOf>;

/** Returns the index of the point that a touch chooses. `offset` is the touch's distance from the chart's left edge. */
export function indexAt(offset: number, width: number, pointCount: number): number {
  const lastIndex = Math.max(0, pointCount - 1);
  return Math.min(lastIndex, Math.max(0, Math.round((offset / (width - 2 * INSET)) * lastIndex)));
}
