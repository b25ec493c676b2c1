import { endpoints } from '@/core/endpoints';
import { formatDate } from '@/core/format';
import { del, get, post, put, withQuery } from '@/core/http';
import type { FavoriteList, FavoriteListAnswer, FavoriteListSummary } from '@/core/records/favorite';

const CACHE_TIMEOUT = 30_000;
const { investment } = endpoints;

export type FavoriteServiceResult<Data = undefined> = { success: true; data: Data } | { success: false; error: string };

export interface FavoriteServiceConfig {
  onError?: (error: Error, operationName: string) => void;
}

interface ListsAnswer {
  Count?: number;
  Result?: FavoriteListAnswer[] | null;
}

interface Cached<Data> {
  value?: { data: Data; storedAt: number };
}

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

const emptyCache = (): {
  favoritesList: Cached<FavoriteList[]>;
  favoritesListSummary: Cached<FavoriteListSummary>;
} => ({
  favoritesList: {},
  favoritesListSummary: {},
});

/** The gateway to the user's favourite lists. It never throws. */
class FavoriteService {
  private cache = emptyCache();
  private config: FavoriteServiceConfig = {};

  updateConfig(config: FavoriteServiceConfig): void {
    this.config = { ...this.config, ...config };
  }

  /** A read that is still under way fills the cache that it started with, which nobody asks any more. */
  clearServiceCache(): void {
    this.cache = emptyCache();
  }

  getFavoriteLists() {
    return this.read('getFavoriteLists', investment.getFavoriteList, this.cache.favoritesList, ({ Result }) =>
      (Result ?? []).map(toFavoriteList),
    );
  }

  getFavoriteListSummary() {
    return this.read(
      'getFavoriteListSummary',
      investment.getFavoriteListSummary,
      this.cache.favoritesListSummary,
      ({ Count = 0, Result }) => {
        if (!Result) throw new Error();
        return {
          Count,
          Result: Result.map((list) => ({
            ...toFavoriteList(list),
            comparables: (list.Comparables ?? []).map(String),
          })),
        };
      },
    );
  }

  createFavoriteList(Name: string) {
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
    convert: (answer: ListsAnswer) => Data,
  ): Promise<FavoriteServiceResult<Data>> {
    if (cached.value && Date.now() - cached.value.storedAt < CACHE_TIMEOUT)
      return { success: true, data: cached.value.data };
    try {
      const answer = await get<ListsAnswer>(address);
      if (!answer) return { success: false, error: 'The service gave no answer.' };
      const data = convert(answer);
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
      if (!(await request)) throw new Error(noAnswerText);
      this.clearServiceCache();
      return { success: true, data: undefined };
    } catch (error) {
      return this.handleError(error, operation);
    }
  }

  private handleError(error: unknown, operation: string): { success: false; error: string } {
    const text = (error instanceof Error && error.message) || 'Bilinmeyen bir hata oluştu';
    console.error(`[FavoriteService] ${operation} failed:`, text);
    this.config.onError?.(new Error(text), operation);
    return { success: false, error: text };
  }
}

const service = new FavoriteService();

/** The one instance, with these settings laid over its present ones. */
export function createFavoriteService(config: FavoriteServiceConfig = {}): FavoriteService {
  service.updateConfig(config);
  return service;
}
