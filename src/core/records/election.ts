import type { GeographyIdKey } from '../reference';

/** The party or candidate that won in one child region of the place. */
export interface ElectionWinner extends Partial<Record<GeographyIdKey, number | null>> {
  Option: string;
}

/** One election that the analysis tab offers. */
export interface ElectionOption {
  label: string;
  /** The election's code. */
  value: string;
  /** What the map colours by. */
  SubRegions?: readonly ElectionWinner[];
}
