import type { PolygonRecord } from '@/core/geometry';
import { graphColorAt, heatMapColorList, type Levels, levelToHeatMapKey } from '@/core/reference';
import { wholeId } from '@/services/geography';

export const UNCOLOURED = 'transparent';

/** What the legend shows. `min` and `max` are formatted already. */
export interface HeatMapRange {
  header: string;
  /** Shown in brackets after the header. */
  type?: string;
  /** The unit of `min` and `max`. */
  symbol: string;
  min: string;
  max: string;
}

export interface Scale {
  min: number;
  max: number;
}

/** How data with one row for each region becomes colours, labels and a legend. */
export interface Colouring {
  rows: readonly object[];
  /** The field of a row that holds its value. */
  field: string;
  /** Each distinct value gets a colour of its own, in place of a position on the heat scale. */
  isCategorical?: boolean;
  /** Zero stands for "nothing known": such a region stays uncoloured. */
  isZeroEmpty?: boolean;
  /** What stands in brackets behind a region's name. */
  figureOf(value: unknown, row: object): string | undefined;
  /** `scale` spans the values of all rows, and `drawn` only those of the coloured regions. */
  legendOf?(scale: Scale, drawn: Scale | undefined): HeatMapRange | undefined;
}

export interface ColouredLevel {
  polygons: PolygonRecord[];
  rangeValue: HeatMapRange | undefined;
}

export const fieldOf = (row: object | undefined, field: string | undefined): unknown =>
  row && field ? Reflect.get(row, field) : undefined;

export function getHeatMapColor(min: number, max: number, value: number): string {
  const last = heatMapColorList.length - 1;
  const index = max === min ? 0 : Math.floor(((value - min) / (max - min)) * last);
  return heatMapColorList[Math.min(Math.max(index, 0), last)] ?? UNCOLOURED;
}

const getHeatMapColorRange = (index: number) => `${graphColorAt(index)}90`;

function boundsOf(values: number[]): Scale | undefined {
  if (values.length === 0) return undefined;
  return { min: values.reduce((a, b) => Math.min(a, b)), max: values.reduce((a, b) => Math.max(a, b)) };
}

/** If all regions have the same value, the scale starts at 0, which gives them the last colour instead of the first. */
function scaleOf(values: unknown[]): Scale {
  const numbers = values.map((value) => value ?? 0).filter((value) => typeof value === 'number');
  const { min, max } = boundsOf(numbers) ?? { min: 0, max: 0 };
  return { min: min === max ? 0 : min, max };
}

/** Gives the polygons their plain names back, and takes away their colours. */
export function stripPolygonColors(polygons: PolygonRecord[]): PolygonRecord[] {
  if (!polygons.some((polygon) => polygon?.color)) return polygons;
  return polygons.map(({ color: _, ...polygon }) => ({ ...polygon, label: polygon.original || polygon.label }));
}

/** Colours and labels the regions of a level by their rows. If a region has two rows, the later one is used. */
export function colourLevel(polygons: PolygonRecord[], level: Levels, colouring: Colouring): ColouredLevel {
  const { field, isCategorical, isZeroEmpty } = colouring;
  const rows = colouring.rows.filter(Boolean);
  const rowOf = new Map(rows.map((row) => [fieldOf(row, levelToHeatMapKey[level]), row]));
  const values = rows.map((row) => fieldOf(row, field));
  const scale = scaleOf(isCategorical ? [] : values);
  const categories = new Map([...new Set(isCategorical ? values : [])].map((value, position) => [value, position]));
  const drawnValues: number[] = [];

  function colorOf(value: unknown): string {
    if (isCategorical) return getHeatMapColorRange(categories.get(value) ?? 0);
    if (typeof value !== 'number' || (isZeroEmpty && value === 0)) return UNCOLOURED;
    drawnValues.push(value);
    return getHeatMapColor(scale.min, scale.max, value);
  }

  const coloured = polygons.map((polygon) => {
    const row = rowOf.get(wholeId(polygon.id));
    if (!row) return { ...polygon, label: polygon.original, color: UNCOLOURED };

    const value = fieldOf(row, field);
    const figure = colouring.figureOf(value, row);
    const label = figure ? `${polygon.original ?? ''} (${figure})` : polygon.original;
    return { ...polygon, label, color: colorOf(value) };
  });

  return { polygons: coloured, rangeValue: colouring.legendOf?.(scale, boundsOf(drawnValues)) };
}
