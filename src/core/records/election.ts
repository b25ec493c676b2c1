import type { GeographyIdKey } from '../reference';

/** The party or candidate that won in one child region of the place. */
export interface ElectionWinner extends Partial<Record<GeographyIdKey, number | null>> {
  Option?: string | null;
}

/** A party or a candidate, with its votes and their share in percent. */
export interface ElectionResult {
  Secenek?: string | null;
  OySayisi?: number | null;
  Oran?: number | null;
}

/** One entry of the answer of `trend.election`. */
export interface ElectionRecord {
  /** In Turkish, with the election's year. The known titles are dictionary keys. */
  Title?: string | null;
  Code: string;
  Winners?: readonly ElectionWinner[] | null;
  Secenekler?: readonly ElectionResult[] | null;
}

/** One election that the analysis tab offers. */
export interface ElectionOption {
  label: string;
  /** The election's code. */
  value: string;
  /** What the map colours by. */
  SubRegions?: readonly ElectionWinner[];
}
