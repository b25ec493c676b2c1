/** The series colours of pie and bar charts. */
export const graphColorKeys = [
  '#798897',
  '#FF0550',
  '#0087E1',
  '#009C00',
  '#FF5897',
  '#574141',
  '#98A4AE',
  '#FD2000',
  '#54BAC1',
  '#006B72',
  '#E29898',
  '#BFA5A5',
  '#0087A0',
  '#688D00',
] as const;

/** The colour of a chart's n-th series; a chart with more series than colours starts again from the first. */
export function graphColorAt(index: number): string {
  return graphColorKeys[index % graphColorKeys.length] ?? graphColorKeys[0];
}

/** The map's half-transparent colours, lowest value first: ColorBrewer's 11-class red-yellow-green scheme, reversed. */
export const heatMapColorList = [
  '#00683780',
  '#1a985080',
  '#66bd6380',
  '#a6d96a80',
  '#d9ef8b80',
  '#ffffbf80',
  '#fee08b80',
  '#fdae6180',
  '#f46d4380',
  '#d7302780',
  '#a5002680',
] as const;
