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

/** The tabs on offer, and the one to begin with. No report is made of a valuation without a usable result. */
function getFilteredList({ isOwner, property, results }: Subject): {
  tabs: ValuationDetailMenu[];
  active: ValuationDetailMenu;
} {
  if (!isOwner) return { tabs: [Trend, EditProperties], active: Trend };

  const tabs = Object.values(ValuationDetailMenu);
  const hasFailed = property?.IsValuated && !selectedResult(results)?.QualityControl;
  return hasFailed ? { tabs: tabs.filter((tab) => tab !== Report), active: Agent } : { tabs, active: Report };
}

/** The tabs are settled when ownership or the language changes. New results don't move them under the user. */
export function useTabs(valuation: Subject) {
  const { t, language } = useLanguageContext();
  const settledFor = `${valuation.isOwner} ${language.value}`;
  const [stored, setState] = useState(() => ({ settledFor, ...getFilteredList(valuation) }));

  const state = stored.settledFor === settledFor ? stored : { settledFor, ...getFilteredList(valuation) };
  if (state !== stored) setState(state);

  return {
    list: valuationDetailMenuList(t).filter(({ value }) => state.tabs.includes(value)),
    active: state.active,
    select: (active: ValuationDetailMenu) => setState({ ...state, active }),
  };
}
