import { serviceMilliseconds } from '@/core/format';
import { rowsWith } from '@/core/http';
import type { ComparableRecord, ComparableSearchResult } from '@/core/records/listing';
import { FromWho } from '@/core/reference';
import type { Page } from '@/core/requests';
import { foldText } from '@/core/text';
import { type ComparableSourceCounts, NO_COUNTS } from './useComparableChoices';

export const PAGE_SIZE = 40;
const MOST_PAGES = 5;

export interface ComparableRow extends ComparableRecord {
  /** The title as the search compares it. */
  normalizedTitle: string;
}

export interface ComparablePage extends Page<ComparableRow> {
  counts: ComparableSourceCounts;
}

function countsOf({ TotalCount, FromWhos }: ComparableSearchResult): ComparableSourceCounts {
  const countOf = (source: FromWho) => FromWhos?.find(({ FromWhoInt }) => FromWhoInt === source)?.Count ?? 0;
  return {
    all: TotalCount ?? 0,
    owner: countOf(FromWho.Owner),
    agent: countOf(FromWho.Agent),
    bank: countOf(FromWho.Bank),
    company: countOf(FromWho.ConstructionCompany),
    other: countOf(FromWho.Other),
  };
}

const updatedAt = ({ UpdateDate }: ComparableRecord) => serviceMilliseconds(UpdateDate);

/** An answer's rows, newest first. A page without rows ends the list. */
export function comparablePage(answer: ComparableSearchResult, page: number): ComparablePage {
  if (!answer.Data?.length || (page === 1 && !answer.ItemCount)) return { rows: [], hasMore: false, counts: NO_COUNTS };

  const rows = rowsWith('TavorinId', answer.Data).map((row) => ({
    ...row,
    normalizedTitle: foldText(row.Title ?? ''),
  }));
  return {
    rows: rows.sort((a, b) => updatedAt(b) - updatedAt(a)),
    hasMore: page < MOST_PAGES,
    counts: countsOf(answer),
  };
}

/** The count that belongs to a source tab. */
function decideCountType(
  source: number,
  bank: number,
  agent: number,
  company: number,
  owner: number,
  other: number,
  total: number,
): number {
  const counts: Partial<Record<number, number>> = {
    [FromWho.Bank]: bank,
    [FromWho.Agent]: agent,
    [FromWho.ConstructionCompany]: company,
    [FromWho.Owner]: owner,
    [FromWho.Other]: other,
  };
  return counts[source] ?? total;
}

/**
 * The most rows that the list of a source tab can have. The total limits them too, because the service may count more
 * listings for one source than for all sources together.
 */
export function rowLimit({ all, owner, agent, bank, company, other }: ComparableSourceCounts, source: number): number {
  return Math.min(decideCountType(source, bank, agent, company, owner, other, all), all, PAGE_SIZE * MOST_PAGES);
}

export function withTitle(rows: readonly ComparableRow[], searchText: string): readonly ComparableRow[] {
  const wanted = foldText(searchText);
  return wanted ? rows.filter(({ normalizedTitle }) => normalizedTitle.includes(wanted)) : rows;
}
