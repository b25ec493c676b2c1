import type { GeographyIdKey } from '../reference';

/** What the map needs of the demography tab's chosen type. */
export interface DemographyColouring {
  /** The field, of `Demography` and of every `SubRegionals` row, that the regions are coloured by. */
  parameter: string;
  /** The legend's title and unit. */
  head: string;
  unit: string;
  /** The field holds the names of categories, not numbers. */
  textRange?: boolean;
}

/** The decrypted answer of `trend.demography`, with its companion answers. */
export interface DemographyRecord {
  Demography?: object;
  /** One row for each child region of the place. */
  SubRegionals?: readonly Partial<Record<GeographyIdKey, number | null>>[];
  /** In the data context only. */
  Filter?: DemographyColouring;
}
