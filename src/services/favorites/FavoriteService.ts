/*
 * Reads and changes the user's favourite lists through the HTTP helpers and turns each outcome,
 * good or bad, into a result object that callers branch on. Reads of the lists and of their
 * summary share one path that checks a short-lived cache, requests, converts and stores. Changes
 * share another path that waits for confirmation and then empties the whole cache, so the next
 * read asks the service again. Failures from both paths end in one handler that logs them and
 * tells the configured callback. Cache and settings belong to a single shared instance.
 */
import { endpoints } from '@/core/endpoints';
import { formatDate } from '@/core/format';
import { del, get, getList, post, put, withQuery } from '@/core/http';
import type { FavoriteList, FavoriteListAnswer, FavoriteListSummary } from '@/core/records/favorite';
import { confirmWrite, UnconfirmedWriteError } from '@/core/requests';

const CACHE_TIMEOUT = 30_000;
const { investment } = endpoints;

/**
 * Checking `success` narrows the type, so `data` can be read only after a success. Writes carry
 * `undefined` as their data.
 */
export type FavoriteServiceResult<Data = undefined> = { success: true; data: Data } | { success: false; error: string };

export interface FavoriteServiceConfig {
  onError?: (error: Error, operationName: string) => void;
}

interface ListsAnswer {
  Count?: number | null;
  Result?: (FavoriteListAnswer | null)[] | null;
}

interface ReadOptions {
  useCache?: boolean;
  /** A failure is returned to the caller, but not shown to the user. */
  silent?: boolean;
}

/**
 * A holder that a read keeps across its request and fills at the end. Because the holder is passed
 * instead of the value, clearing the cache can swap in new holders while a late answer still lands
 * in the old one.
 */
interface Cached<Data> {
  value?: { data: Data; storedAt: number };
}

/**
 * Returned directly instead of through `handleError`, so this outcome is neither logged nor
 * reported to `onError`.
 */
const NO_ANSWER = { success: false, error: 'The service gave no answer.' } as const;

/**
 * The limit is exclusive: a value stored 29,999 ms ago is still live, one stored 30,000 ms ago is
 * not.
 */
const isLive = <Value extends { storedAt: number }>(value: Value | undefined): value is Value =>
  value !== undefined && Date.now() - value.storedAt < CACHE_TIMEOUT;

/**
 * Accepts both spellings of a key. `||` also skips 0 and empty text, so `Id: 0` with `id: 7` gives
 * 7. The dates are read from the capitalised keys alone and stay undefined when absent.
 */
function toFavoriteList(list: FavoriteListAnswer): FavoriteList {
  return {
    id: list.Id || list.id || 0,
    name: list.Name || list.name || '',
    isDefault: Boolean(list.IsDefault || list.isDefault),
    itemIds: list.ItemIds || list.itemIds || [],
    itemCount: list.ItemCount || list.itemCount || 0,
    createDate: list.CreateDate ? formatDate(list.CreateDate) : undefined,
    updateDate: list.UpdateDate ? formatDate(list.UpdateDate) : undefined,
  };
}

/**
 * Returning `[]` inside `flatMap` drops the entry, so null lists and lists without an id vanish. A
 * missing `Result` gives an empty array.
 */
const presentLists = ({ Result }: ListsAnswer) => Result?.flatMap((list) => (list?.Id || list?.id ? list : [])) ?? [];

/**
 * Ids become text before the `Set` removes duplicates, so `[12, '12', null]` gives `['12']`.
 */
const listingIdsOf = ({ Comparables }: FavoriteListAnswer) => [
  ...new Set(Comparables?.flatMap((id) => (id ? String(id) : []))),
];

const emptyCache = (): {
  favoritesList: Cached<FavoriteList[]>;
  favoritesListSummary: Cached<FavoriteListSummary>;
  favoriteComparables: Map<number, Cached<unknown[]>>;
} => ({
  favoritesList: {},
  favoritesListSummary: {},
  favoriteComparables: new Map(),
});

/** The gateway to the user's favourite lists. It never throws. */
class FavoriteService {
  private cache = emptyCache();
  private config: FavoriteServiceConfig = {};

  updateConfig(config: FavoriteServiceConfig): void {
    // Merging keeps an earlier `onError` when the new config leaves it out.
    this.config = { ...this.config, ...config };
  }

  /** A read that is still under way fills the old cache, which is no longer used. */
  clearServiceCache(): void {
    this.cache = emptyCache();
  }

  getFavoriteLists(options?: ReadOptions) {
    return this.read('getFavoriteLists', investment.getFavoriteList, this.cache.favoritesList, options, (answer) =>
      presentLists(answer).map(toFavoriteList),
    );
  }

  getFavoriteListSummary(options?: ReadOptions) {
    return this.read(
      'getFavoriteListSummary',
      investment.getFavoriteListSummary,
      this.cache.favoritesListSummary,
      options,
      (answer) => ({
        Count: answer.Count ?? 0,
        Result: presentLists(answer).map((list) => ({ ...toFavoriteList(list), comparables: listingIdsOf(list) })),
      }),
    );
  }

  /** The entries of one list, as the service sends them. */
  async getFavoriteComparables(favoriteId: number, useCache = false): Promise<FavoriteServiceResult<unknown[]>> {
    // Unlike the other reads, this one skips the cache unless asked to use it, yet it still stores
    // its answer for later calls that do. The holder is registered before the request, so a clear
    // in the meantime detaches it.
    const cached = this.cache.favoriteComparables.get(favoriteId) ?? {};
    this.cache.favoriteComparables.set(favoriteId, cached);
    if (useCache && isLive(cached.value)) return { success: true, data: cached.value.data };
    try {
      const data = await getList(withQuery(investment.getFavoriteComparables, { favoriteId }));
      if (!data) return NO_ANSWER;
      cached.value = { data, storedAt: Date.now() };
      return { success: true, data };
    } catch (error) {
      return this.handleError(error, 'getFavoriteComparables');
    }
  }

  async checkItemInFavorites(
    itemId: number | string,
  ): Promise<FavoriteServiceResult<{ isInList: boolean; lists: FavoriteList[] }>> {
    const summary = await this.getFavoriteListSummary();
    if (!summary.success) return summary;
    // The summary holds ids as text, so a numeric `itemId` such as 42 has to become '42' to match.
    const holding = summary.data.Result.filter(({ comparables }) => comparables.includes(String(itemId)));
    // An item that is in no list is answered here, without the second read.
    if (holding.length === 0) return { success: true, data: { isInList: false, lists: [] } };

    const all = await this.getFavoriteLists();
    if (!all.success) return all;
    const lists = holding.flatMap(({ name }) => all.data.find((list) => list.name === name) ?? []);
    return { success: true, data: { isInList: lists.length > 0, lists } };
  }

  createFavoriteList(Name: string) {
    // The request has already started when `write` receives it. The parameter name doubles as the
    // key in the request body, so renaming it would change what is sent.
    return this.write(
      'createFavoriteList',
      post(investment.createFavoriteList, { Name }),
      'Favori listesi oluşturulamadı',
    );
  }

  deleteFavoriteList(favoriteId: number) {
    return this.write(
      'deleteFavoriteList',
      del(withQuery(investment.deleteFavoriteList, { favoriteId })),
      'Favori listesi silinemedi',
    );
  }

  updateFavoriteListName(favoriteId: number, Name: string) {
    return this.write(
      'updateFavoriteListName',
      put(investment.updateFavoriteListName, { Name, favoriteId }),
      'Favori listesi adı güncellenemedi',
    );
  }

  addToFavorite(FavoriteId: number, TavorinId: string) {
    return this.write(
      'addToFavorite',
      post(investment.addFavorite, { FavoriteId, TavorinId }),
      'İlan favorilere eklenemedi',
    );
  }

  removeFromFavorite(FavoriteId: number, TavorinId: string) {
    return this.write(
      'removeFromFavorite',
      del(investment.deleteFromFavorite, { FavoriteId, TavorinId }),
      'İlan favorilerden çıkarılamadı',
    );
  }

  /** Afterwards the listing is in these lists and in no other. */
  addOrUpdateRange(FavoriteIds: number[], TavorinId: string) {
    return this.write(
      'addOrUpdateRange',
      post(investment.addOrUpdateRange, { FavoriteIds, TavorinId }),
      'Favori listeleri güncellenemedi',
    );
  }

  private async read<Data>(
    operation: string,
    address: string,
    cached: Cached<Data>,
    { useCache = true, silent }: ReadOptions = {},
    convert: (answer: ListsAnswer) => Data,
  ): Promise<FavoriteServiceResult<Data>> {
    if (useCache && isLive(cached.value)) return { success: true, data: cached.value.data };
    try {
      const answer = await get<ListsAnswer>(address, { whenEmpty: {}, silent });
      if (!answer) return NO_ANSWER;
      const data = convert(answer);
      // An answer without `Result` still succeeds, with no lists, but isn't stored, so the next
      // call asks again. An empty array is stored like any other result.
      if (answer.Result) cached.value = { data, storedAt: Date.now() };
      return { success: true, data };
    } catch (error) {
      return this.handleError(error, operation);
    }
  }

  private async write(
    operation: string,
    request: Promise<unknown>,
    noAnswerText: string,
  ): Promise<FavoriteServiceResult> {
    try {
      if (!(await confirmWrite(request))) throw new UnconfirmedWriteError();
      return { success: true, data: undefined };
    } catch (error) {
      // An unconfirmed write gets the operation's own text, while other errors keep their message.
      // The handler, and with it `onError`, runs before the cache is cleared.
      return this.handleError(error instanceof UnconfirmedWriteError ? new Error(noAnswerText) : error, operation);
    } finally {
      // The cache is cleared after a failure too: the service may have made the change without confirming it.
      this.clearServiceCache();
    }
  }

  private handleError(error: unknown, operation: string): { success: false; error: string } {
    // Anything thrown that isn't an `Error`, or has an empty message, gets the general text, so
    // `error` is never empty.
    const text = (error instanceof Error && error.message) || 'Bilinmeyen bir hata oluştu';
    console.error(`[FavoriteService] ${operation} failed:`, text);
    this.config.onError?.(new Error(text), operation);
    return { success: false, error: text };
  }
}

const service = new FavoriteService();

/** Returns the only instance, after adding `config` to its settings. */
export function createFavoriteService(config: FavoriteServiceConfig = {}): FavoriteService {
  service.updateConfig(config);
  return service;
}
