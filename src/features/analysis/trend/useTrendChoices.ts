import { useState } from 'react';
import { useLanguageContext, useMapContext, useUserContext } from '@/contexts';
import { Countries, Levels } from '@/core/reference';
import { useStateAbout } from '@/core/useStateAbout';
import { getFilter, selectionOf, type TrendFilter } from './trendFilter';
import {
  createTrendTypeList,
  isLand,
  optionOf,
  RealEstate,
  type TrendStatus,
  type TrendSubTabValue,
  trendRealEstateList,
  trendStatusTypeList,
} from './trendOptions';

export type TrendChoices = ReturnType<typeof useTrendChoices>;

/**
 * The chosen sub-tab, which stays when the map moves. But when the map goes to a country from another level, or to a
 * place without this sub-tab, the first sub-tab is chosen instead.
 */
function useSubTab() {
  const { t } = useLanguageContext();
  const { activeLevel, country } = useMapContext();
  const subTabs = createTrendTypeList(activeLevel, t, country?.id);
  const [chosen, setSubTab] = useState<TrendSubTabValue>('trend');

  const [lastLevel, setLastLevel] = useState(activeLevel);
  if (activeLevel !== lastLevel) setLastLevel(activeLevel);

  const isOffered = subTabs.some(({ value }) => value === chosen);
  const hasReachedCountry = activeLevel === Levels.Country && activeLevel !== lastLevel;
  const subTab = isOffered && !hasReachedCountry ? chosen : (subTabs[0]?.value ?? chosen);
  if (subTab !== chosen) setSubTab(subTab);

  return { subTabs, subTab, setSubTab };
}

/**
 * The applied filter. It starts afresh when the kind, status, level, country, currency or language changes, and when
 * the user leaves the trend tab.
 */
function useFilter(isActive: boolean, kind: RealEstate, status: TrendStatus) {
  const { t, language } = useLanguageContext();
  const { currency } = useUserContext();
  const { activeLevel, country } = useMapContext();
  const freshFilter = getFilter(t, { kind, status, countryId: country?.id, currency });

  const scope = [isActive, kind, status, activeLevel, country?.id, currency?.value, language.value].join();
  const [{ filter, confirmations }, setApplied] = useStateAbout(scope, () => ({
    filter: freshFilter,
    confirmations: 0,
  }));

  return {
    freshFilter,
    filter,
    /** Changes whenever the filter is confirmed or starts afresh. */
    filterRevision: `${scope}/${confirmations}`,
    setFilter: (next: TrendFilter) => setApplied({ filter: next, confirmations: confirmations + 1 }),
  };
}

export function useTrendChoices(isActive: boolean) {
  const { t } = useLanguageContext();
  const { activeLevel, country } = useMapContext();
  const { subTabs, subTab, setSubTab } = useSubTab();
  const [chosenKind, setRealEstate] = useState<RealEstate>(RealEstate.Housing);
  const [status, setStatus] = useState<TrendStatus>('sale');
  const [isFilterOpen, setIsFilterOpen] = useState(false);

  // Outside Turkey the service has only housing, so a kind that was chosen in Turkey does not apply there.
  const hasKindRow = activeLevel !== Levels.World && country?.id === Countries.Turkey;
  const kind = hasKindRow ? chosenKind : RealEstate.Housing;
  const realEstate = optionOf(trendRealEstateList(t), kind);

  const isSaleOnly = hasKindRow && (isLand(kind) || subTab === 'investment' || subTab === 'realizedTrans');
  if (isSaleOnly && status !== 'sale') setStatus('sale');

  // Outside Turkey the status is chosen in the filter. It stays when the rest of the filter starts afresh.
  const applied = useFilter(isActive, kind, hasKindRow ? status : 'sale');
  const ownStatus = { ...applied.filter.status, selected: optionOf(trendStatusTypeList(t), status) };
  const filter: TrendFilter = { ...applied.filter, status: ownStatus };

  return {
    hasKindRow,
    realEstate,
    setRealEstate,
    statusOptions: trendStatusTypeList(t).slice(0, isSaleOnly ? 1 : undefined),
    status,
    setStatus,
    subTabs,
    subTab,
    setSubTab,
    isFilterOpen,
    setIsFilterOpen,
    ...applied,
    filter,
    filterRevision: `${status}/${applied.filterRevision}`,
    setFilter(next: TrendFilter) {
      setStatus(next.status.selected.value);
      applied.setFilter(next);
    },
    selection: selectionOf(realEstate, filter),
  };
}
