import { useEffect, useState } from 'react';
import { type PlacePageRequest, usePlaceList } from '@/components';
import { useDataContext, useLanguageContext, useMapContext, useUserContext } from '@/contexts';
import { addEventTools, placeParameters } from '@/core/analytics';
import { listingMarkers } from '@/core/domain/listings';
import { multiSelectBind } from '@/core/filters';
import { convertCurrency } from '@/core/format';
import type { InvestmentQuery } from '@/core/records/investmentQuery';
import { searchInvestments } from './api';
import { type InvestmentFilter, orderOptions } from './investmentFilter';
import { hasPriceBound, investmentQuery } from './investmentQuery';

export function useInvestments(filter: InvestmentFilter, sort: number) {
  const { t } = useLanguageContext();
  const { user, isAdmin, currency } = useUserContext();
  const { currencies, setInvestmentData } = useDataContext();
  const { country, city, county, district, point, activeTab } = useMapContext();
  // Only an answer tells in which currency the service compares prices.
  const [searchCurrency, setSearchCurrency] = useState<number | undefined>(currency?.value);
  const [lastQuery, setLastQuery] = useState<InvestmentQuery>();
  const userId = user?.information.id.value;

  // While this tab is selected, the map is coloured by this tab's search. Home puts its own search into
  // `investmentData`, so this one is put back whenever the tab is selected again.
  const isInFront = activeTab.value === 'investment';
  useEffect(() => {
    if (isInFront && lastQuery) setInvestmentData(lastQuery);
  }, [isInFront, lastQuery, setInvestmentData]);

  async function search({ signal, clearCache, silent, ...page }: PlacePageRequest, boundsCurrency: number | undefined) {
    const toSearchCurrency = (amount: number) => convertCurrency(amount, currency?.value, boundsCurrency, currencies);
    const query = investmentQuery({ filter, sort, adminId: isAdmin ? userId : undefined, toSearchCurrency }, page);
    setLastQuery(query);

    const answer = await searchInvestments(query, { signal, clearCache, silent });
    return answer && { ...answer, rows: answer.total > 0 ? answer.rows : [], isBounded: hasPriceBound(query) };
  }

  /** The service reads price bounds in the place's currency. If they were sent in another, the search is repeated. */
  async function getInvestments(request: PlacePageRequest) {
    const answer = await search(request, searchCurrency);
    const wasMisread = answer?.isBounded && answer.currencyId && answer.currencyId !== searchCurrency;
    return wasMisread && request.page === 1 ? search(request, answer.currencyId ?? undefined) : answer;
  }

  return usePlaceList({
    tab: 'investment',
    key: [filter, sort],
    loadPage: getInvestments,
    idOf: ({ TavorinId }) => TavorinId,
    markersOf: (rows) => ({ group: 'investment', markers: listingMarkers(rows) }),
    onLoaded({ rows, currencyId }) {
      if (currencyId) setSearchCurrency(currencyId);
      if (rows.length === 0) return;

      void addEventTools('investment_tab', {
        ...placeParameters({ country, city, county, district, point }),
        room_count: multiSelectBind(filter.room),
        category: filter.category.selected?.label,
        sorting_type: orderOptions(t).find(({ value }) => value === sort)?.label,
        user_id: userId ?? '',
      });
    },
  });
}
