import { type ComparableChoices, useComparableChoices } from '../comparables/useComparableChoices';
import { type DemographyChoice, useDemographyChoice } from '../demography/useDemographyChoice';
import { type ElectionChoice, useElectionChoice } from '../election/useElectionChoice';
import { type TrendChoices, useTrendChoices } from '../trend/useTrendChoices';
import type { AnalysisTabValue } from './tabLevels';

/**
 * What the user has chosen for each tab. Every tab's content and header rows get all of it as their props. The screen
 * holds it, so it outlasts a change of tab.
 */
export interface AnalysisChoices {
  trend: TrendChoices;
  demography: DemographyChoice;
  election: ElectionChoice;
  comparables: ComparableChoices;
}

export function useAnalysisChoices(activeTab: AnalysisTabValue): AnalysisChoices {
  return {
    trend: useTrendChoices(activeTab === 'trend'),
    demography: useDemographyChoice(),
    election: useElectionChoice(activeTab === 'vote'),
    comparables: useComparableChoices(activeTab === 'comparable'),
  };
}
