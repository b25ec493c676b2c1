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
  /**
   * In Turkish, with the election's year, such as "2017 Anayasa Referandumu". The language files translate the known
   * titles.
   */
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
  /** The winner in each child region, by which the map colours the regions. */
  SubRegions?: readonly ElectionWinner[];
  /** The parties or candidates in the order of the chart, which gives them their colours. */
  parties?: readonly string[];
}
