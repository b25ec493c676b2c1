import type { Coordinate } from '@/core/geometry';
import { optionList } from '@/core/options';
import { strip_tags } from '@/core/text';

export const PAGE_SIZE = 10;
const DEFAULT_RADIUS = 500;
const SMALLEST_FILTERED_RADIUS = 150;

export const ALL_NOTICES = 'null';
export type NoticeKind = typeof ALL_NOTICES | 'imar' | 'encümen';

export const legalQueryTabList = optionList<NoticeKind>([
  ['Tüm Duyurular', ALL_NOTICES],
  ['İmar Duyurusu', 'imar'],
  ['Encümen Kararı', 'encümen'],
]);

/** A zoning announcement or a council decision. */
export interface LegalQueryRecord {
  /** With HTML markup. */
  Summary?: string | null;
  /** `UNC` is the address of the full notice, without the word "https". */
  AdditionalValues?: { UNC?: string | null } | null;
}

export interface LegalQueryBody {
  Lat: number;
  Lon: number;
  GeoBuffer: number | null;
  StartIndex: number;
  EndIndex: number;
  FilterTerm?: string;
}

export function legalQueryBody(
  { latitude, longitude }: Coordinate,
  kind: NoticeKind,
  start: number,
  radius = DEFAULT_RADIUS,
): LegalQueryBody {
  const isFiltered = kind !== ALL_NOTICES;
  return {
    Lat: latitude,
    Lon: longitude,
    GeoBuffer: isFiltered && radius < SMALLEST_FILTERED_RADIUS ? null : radius * 10,
    StartIndex: start,
    EndIndex: start + PAGE_SIZE,
    ...(isFiltered && { FilterTerm: kind }),
  };
}

/**
 * Whether to request another page. The service gives no total. So paging ends if the first page was not full, or if
 * `held`, the number of notices received, is less than `lastStart`, the index at which the latest page began. For
 * example, if there are only 15 notices, the third page begins at 20 and is the last.
 */
export function mayHaveMore(held: number, lastStart: number): boolean {
  return held >= PAGE_SIZE && held >= lastStart;
}

export function noticeText({ Summary }: LegalQueryRecord): string {
  return strip_tags(Summary)
    .replace(/[\r\n\t]/g, '')
    .trim();
}

export function noticeUrl({ AdditionalValues }: LegalQueryRecord): string | undefined {
  return AdditionalValues?.UNC ? `https${AdditionalValues.UNC}` : undefined;
}
