import { useState } from 'react';
import { useLanguageContext } from '@/contexts';
import { optionList } from '@/core/options';
import { selectedResult } from './results';
import type { Valuation } from './useValuation';

export const ValuationDetailMenu = {
  Agent: 1,
  Report: 2,
  Trend: 3,
  EditProperties: 4,
  AnalysisAndComparables: 5,
  Notes: 6,
  Files: 7,
} as const;
export type ValuationDetailMenu = (typeof ValuationDetailMenu)[keyof typeof ValuationDetailMenu];

const { Agent, Report, Trend, EditProperties, AnalysisAndComparables, Notes, Files } = ValuationDetailMenu;

const valuationDetailMenuList = optionList<ValuationDetailMenu>([
  ['agent_s', Agent],
  ['propertyReports', Report],
  ['value_change_trend', Trend],
  ['valuation_tab_houseDetail', EditProperties],
  ['valuation_tab_analysis', AnalysisAndComparables],
  ['valuation_tab_notes', Notes],
  ['valuation_tab_files', Files],
]);

type Subject = Pick<Valuation, 'isOwner' | 'property' | 'results'>;

/** The available tabs, and the first one to show. A valuation that ended without a usable result has no reports. */
function getFilteredList({ isOwner, property, results }: Subject): {
  tabs: ValuationDetailMenu[];
  first: ValuationDetailMenu;
} {
  if (!isOwner) return { tabs: [Trend, EditProperties], first: Trend };

  const tabs = Object.values(ValuationDetailMenu);
  const hasFailed = property?.IsValuated && !selectedResult(results)?.QualityControl;
  return hasFailed ? { tabs: tabs.filter((tab) => tab !== Report), first: Agent } : { tabs, first: Report };
}

/** The available tabs and the chosen one. The user's choice is kept for as long as that tab is available. */
export function useTabs(valuation: Subject) {
  const { t } = useLanguageContext();
  const [chosen, select] = useState<ValuationDetailMenu>();
  const { tabs, first } = getFilteredList(valuation);

  return {
    list: valuationDetailMenuList(t).filter(({ value }) => tabs.includes(value)),
    active: chosen && tabs.includes(chosen) ? chosen : first,
    select,
  };
}
