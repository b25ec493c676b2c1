import type { TableCell, TableHeader, TableRow } from '@/components';
import type { RegionNameKey, RegionNames } from '@/core/records/trend';
import { Levels, levelToHeatMapKey } from '@/core/reference';
import type { LanguageFile, TextKey } from '@/locales';

export interface Column<Row> extends TableHeader {
  cellOf(row: Row): TableCell;
}

const MISSING = '-';

/** A column of figures, which are sorted as numbers and not as text. A figure that is absent or 0 counts as missing. */
export function figureColumn<Row>(
  label: string,
  figureOf: (row: Row) => number | null | undefined,
  write: (value: number, row: Row) => string,
): Column<Row> {
  return {
    label,
    cellOf(row) {
      const value = figureOf(row);
      return value ? { text: write(value, row), value } : MISSING;
    },
  };
}

/** The heading over the names of a level's child regions. For a country it is the word for a city. */
const levelToTrendNameLabel: Partial<Record<Levels, TextKey>> = {
  [Levels.World]: 'Country',
  [Levels.Country]: 'City',
  [Levels.City]: 'County',
  [Levels.County]: 'District',
};

/** The field that names a child region. */
const levelToTrendNameValue: Partial<Record<Levels, RegionNameKey>> = {
  [Levels.World]: 'CountryName',
  [Levels.Country]: 'CityName',
  [Levels.City]: 'CountyName',
  [Levels.County]: 'DistrictName',
};

export interface RegionColumn extends Column<RegionNames> {
  /** Whether the row belongs to a child region. */
  names(row: RegionNames): boolean;
}

/** The names of the level's child regions, each a link that opens it on the map. Below a county there are none. */
export function regionColumn(t: LanguageFile, level: Levels | undefined): RegionColumn | undefined {
  if (level === undefined) return undefined;
  const [label, nameKey, idKey] = [
    levelToTrendNameLabel[level],
    levelToTrendNameValue[level],
    levelToHeatMapKey[level],
  ];
  if (!label || !nameKey || !idKey) return undefined;

  return {
    label: t.locale[label],
    type: 'string',
    names: (row) => !!(row[nameKey] || row[idKey]),
    cellOf: (row) => [row[nameKey] || MISSING, row[idKey] || []].flat().join('||'),
  };
}

/** The rows of the table, sorted by their first figure with the largest on top. Rows without that figure come last. */
export function rankedRows<Row>(columns: readonly Column<Row>[], rows: readonly Row[]): TableRow[] {
  const rankOf = ([, first]: TableRow) => (typeof first === 'object' ? first.value : -Number.MAX_VALUE);
  return rows.map((row) => columns.map(({ cellOf }) => cellOf(row))).sort((a, b) => rankOf(b) - rankOf(a));
}
