import type { ComponentType } from 'react';
import { Comparable } from '../comparables/Comparable';
import { Demography } from '../demography/Demography';
import { Vote } from '../election/Vote';
import { ComparableRows } from '../header/ComparableRows';
import { DemographyRow, ElectionRow } from '../header/SingleRows';
import { TrendRows } from '../header/TrendRows';
import { Trend } from '../trend/Trend';
import type { AnalysisChoices } from './choices';
import type { AnalysisTabValue } from './tabLevels';

interface TabViews {
  /** Mounted only while its tab is active. It scrolls in an `AnalysisPage` or an `AnalysisList`. */
  Content: ComponentType<AnalysisChoices>;
  /** The tab's choices, under the tab row. */
  Rows: ComponentType<AnalysisChoices>;
}

export const tabRegistry: Record<AnalysisTabValue, TabViews> = {
  trend: { Content: Trend, Rows: TrendRows },
  demography: { Content: Demography, Rows: DemographyRow },
  vote: { Content: Vote, Rows: ElectionRow },
  comparable: { Content: Comparable, Rows: ComparableRows },
};
