import type { GeoProperties } from '@/core/geometry';
import { Levels } from '@/core/reference';
import { logRequestFailure } from '@/core/requests';

const PARTS = ['Country', 'City', 'County', 'District'] as const;

/** The level of a place, by how many of the `PARTS` it has. */
const LEVELS = [Levels.World, Levels.Country, Levels.City, Levels.County, Levels.District];

export interface Area extends Pick<GeoProperties, `${(typeof PARTS)[number]}Id`> {
  Level: Levels;
}

export interface Found<Row> {
  rows: Row[];
  /** Where the search began. */
  place: GeoProperties | undefined;
  /** The last level that was asked about, whether or not its answer was used. */
  queryLevel: Levels;
  /** Names the area at that level: "İstanbul/Kadıköy". */
  displayLevel: string;
}

function areaOf(place: GeoProperties | undefined, depth: number): Area {
  const ids = PARTS.slice(0, depth).map((part) => [`${part}Id`, place?.[`${part}Id`]]);
  return { ...Object.fromEntries(ids), Level: LEVELS[depth] };
}

function labelOf(place: GeoProperties | undefined, depth: number): string {
  const names = PARTS.slice(Math.max(0, depth - 2), depth).map((part) => place?.[part]);
  return names.every(Boolean) ? names.join('/') : '';
}

/**
 * Asks about the smallest known part of a place, such as its district, and then about ever wider areas until one answer
 * has `enough` rows. Without a place, it asks only about the world. The result has the rows of the last answer that was
 * not empty. It is `null` if the first request fails, or if no answer has rows and one of the requests has failed.
 */
export async function widen<Row>(
  place: GeoProperties | undefined,
  ask: (area: Area) => Promise<Row[] | null>,
  { enough, signal }: { enough: number; signal: AbortSignal },
): Promise<Found<Row> | null> {
  let depth = PARTS.findLastIndex((part) => place?.[`${part}Id`]) + 1;
  let rows = await ask(areaOf(place, depth)).catch(logRequestFailure);
  if (!rows) return null;

  let hasMissedArea = false;
  while (rows.length < enough && depth > 0 && !signal.aborted) {
    depth -= 1;
    const wider = await ask(areaOf(place, depth)).catch(logRequestFailure);
    if (wider?.length) rows = wider;
    hasMissedArea ||= !wider;
  }
  if (rows.length === 0 && hasMissedArea) return null;
  return { rows, place, queryLevel: LEVELS[depth] ?? Levels.World, displayLevel: labelOf(place, depth) };
}
