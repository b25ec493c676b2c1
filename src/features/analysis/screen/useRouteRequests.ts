import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useLanguageContext, useMapContext, useMapNavigation, useUserContext } from '@/contexts';
import { showMessage } from '@/core/messages';
import { useScreenParams, useSetScreenParams } from '@/core/navigation';
import { useStableHandler } from '@/core/requests';
import type { AnalysisChoices } from './choices';
import { getInitialRealEstateSelection, namesDemography, statusOfTrendType } from './routeWords';
import type { AnalysisTabValue } from './tabLevels';

type SelectTab = (tab: AnalysisTabValue) => void;

/** Carries out what links and other screens ask for in the route parameters, and clears each one that is done. */
export function useRouteRequests(selectTab: SelectTab, choices: AnalysisChoices): void {
  const params = useScreenParams('Analysis');
  const setParams = useSetScreenParams('Analysis');

  useChoiceRequests(selectTab, choices);
  useComparableRequest(selectTab);

  const forgetVisit = useStableHandler(() => {
    const ofThisVisit = ['activeTab', 'homeRadius', 'homeListingActive', 'homeStartDate'] as const;
    const given = ofThisVisit.filter((name) => params[name] !== undefined);
    if (given.length > 0) setParams(Object.fromEntries(given.map((name) => [name, undefined])));
  });
  useFocusEffect(useStableHandler(() => forgetVisit));
}

function useChoiceRequests(selectTab: SelectTab, { trend, comparables }: AnalysisChoices) {
  const { t } = useLanguageContext();
  const {
    realEstateType,
    trendcategory,
    trendtype,
    indexparam,
    sortType,
    activeTab: askedTab,
  } = useScreenParams('Analysis');
  const setParams = useSetScreenParams('Analysis');

  const takeKind = useEffectEvent(() => {
    trend.setRealEstate(getInitialRealEstateSelection(t, { realEstateType, trendcategory }));
    if (!namesDemography(indexparam)) selectTab('trend');
    setParams({ realEstateType: undefined, trendcategory: undefined });
  });
  useEffect(() => {
    if (realEstateType || trendcategory) takeKind();
  }, [realEstateType, trendcategory]);

  // If the parameters name a kind of property too, the kind is applied first. The status ("sale" or "rent") then waits
  // until `statusOptions` has it: for land, for instance, there is only "sale".
  const askedStatus = trendtype && !realEstateType && !trendcategory ? statusOfTrendType(trendtype) : undefined;
  const status = trend.statusOptions.find(({ value }) => value === askedStatus)?.value;
  const takeStatus = useEffectEvent(() => {
    if (status) trend.setStatus(status);
    setParams({ trendtype: undefined });
  });
  useEffect(() => {
    if (status) takeStatus();
  }, [status]);

  const takeTab = useEffectEvent((tab: AnalysisTabValue) => {
    selectTab(tab);
    setParams(askedTab ? { activeTab: undefined } : { indexparam: undefined });
  });
  useEffect(() => {
    const tab = askedTab ?? (namesDemography(indexparam) ? 'demography' : undefined);
    // `useComparableRequest` opens the comparables.
    if (tab && tab !== 'comparable') takeTab(tab);
  }, [askedTab, indexparam]);

  const takeSource = useEffectEvent((source: number) => {
    comparables.setSource(source);
    setParams({ sortType: undefined });
  });
  useEffect(() => {
    if (sortType !== undefined) takeSource(sortType);
  }, [sortType]);
}

/**
 * Opens the comparables if the route asks for them. They exist only around a point, so if the map has none, it first
 * goes to the user's position.
 */
function useComparableRequest(selectTab: SelectTab) {
  const { t } = useLanguageContext();
  const { location } = useUserContext();
  const { point } = useMapContext();
  const { goToPoint, moveForUser } = useMapNavigation();
  const setParams = useSetScreenParams('Analysis');
  const isFocused = useIsFocused();
  const isAsked = useScreenParams('Analysis').activeTab === 'comparable' && isFocused;

  const reachPoint = useEffectEvent(async () => {
    if (point) return true;
    if (location) return (await moveForUser(() => goToPoint(location))) === 'arrived';
    showMessage({ message: t.locale.location_not_defined_comparable, type: 'default' });
    return false;
  });
  const finish = useEffectEvent((isAtPoint: boolean) => {
    if (isAtPoint) selectTab('comparable');
    setParams({ activeTab: undefined });
  });

  useEffect(() => {
    if (!isAsked) return;
    let isWanted = true;
    void reachPoint().then((isAtPoint) => isWanted && finish(isAtPoint));
    return () => {
      isWanted = false;
    };
  }, [isAsked]);
}
