import { endpoints } from '@/core/endpoints';
import { del, get, Method, rowsWith, withQuery } from '@/core/http';
import type { ValuationListAnswer, ValuationListItem } from '@/core/records/valuationList';
import type { ValuationListFilter } from '@/core/records/valuationListFilter';
import { Levels } from '@/core/reference';
import { confirmWrite } from '@/core/requests';
import { responseCache } from '@/core/storage';
import { createListeners } from '@/platform/listeners';

/** The `PropertyCategory` that stands for every kind of property. */
export const ALL_KINDS = 0;

export interface ValuationListQuery extends ValuationListFilter {
  UserId: string;
  ItemSize: number;
  ActivePageNumber?: number;
  DataLevel?: Levels;
  CountryId?: number;
  CityId?: number;
  CountyId?: number;
  DistrictId?: number;
}

export interface ValuationPage {
  TotalCount: number;
  Properties: ValuationListItem[];
}

/** Returns a page of the user's valued properties. By default it is the first page, for all kinds and places. */
export async function fetchValuationList(
  {
    ActivePageNumber = 1,
    DataLevel = Levels.World,
    UserId,
    ItemSize,
    PropertyCategory = ALL_KINDS,
    PropertyPriceType,
    ...narrowing
  }: ValuationListQuery,
  options?: { signal?: AbortSignal; clearCache?: boolean },
): Promise<ValuationPage | null> {
  const query = { ActivePageNumber, DataLevel, UserId, ItemSize, OrderBy: 1, PropertyCategory, PropertyPriceType };
  const address = withQuery(endpoints.immovable.list, { ...query, Sort: 2, ...narrowing });
  const answer = await get<ValuationListAnswer>(address, { ...options, whenEmpty: {} });
  if (!answer) return null;

  const Properties = rowsWith('Id', answer.Properties);
  return { Properties, TotalCount: answer.TotalCount ?? Properties.length };
}

interface ValuationsChange {
  deletedId?: number;
}

const changes = createListeners<ValuationsChange>();
let revision = 0;

/** Counts the changes to the user's valuations. Components read it with `useValuationsRevision`. */
export const valuationsRevision = () => revision;

export const onValuationsChanged = changes.add;

/**
 * Tells all who show the user's valuations that one was added, valued or deleted, that a report on it was ordered, or
 * that its contacts changed. First drops the cached answers that depend on the valuations: the map's counts and the
 * contacts' portfolios.
 */
export function announceValuationsChanged(change: ValuationsChange = {}): void {
  for (const url of [endpoints.immovable.thematic, endpoints.contacts.contactPortfolio]) {
    responseCache.removeByPrefix({ url, method: Method.GET });
  }
  revision++;
  changes.emit(change);
}

/** Rejects unless the service confirms the deletion. */
export async function deleteValuation(id: number): Promise<void> {
  const answer = await confirmWrite(del<{ Succsessful?: boolean }>(withQuery(endpoints.immovable.detail, { id })));
  if (!answer.Succsessful) throw new Error('The service did not delete the valuation.');
  announceValuationsChanged({ deletedId: id });
}
