/*
 * Builds the actions of the speed dial and adds sharing to them. Sharing makes a web link from the
 * map's place, the tab's choices and the screen's parameters, opens the share sheet, and reports
 * the event only once `shareUrl` has succeeded.
 */
import { AnimatedActionButton, useTabActions } from '@/components';
import { useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { trendTabList } from '@/core/actions';
import { addEventTools, placeParameters } from '@/core/analytics';
import { shareUrl } from '@/core/links';
import { useScreenParams } from '@/core/navigation';
import { useMapPlace } from '../query/mapPlace';
import type { AnalysisChoices } from './choices';
import { analysisLink } from './shareLink';
import type { AnalysisTabValue } from './tabLevels';

interface AnalysisActionsProps {
  /**
   * The comparables tab is left out because `share` looks up its category by tab and has an entry
   * only for the other three.
   */
  tab: Exclude<AnalysisTabValue, 'comparable'>;
  choices: AnalysisChoices;
}

/** The screen's speed dial. */
export function AnalysisActions({ tab, choices: { trend, demography, election } }: AnalysisActionsProps) {
  const { t, language } = useLanguageContext();
  const { colors } = useThemeContext();
  const { isLogin } = useUserContext();
  const tabActions = useTabActions('analysis');
  const params = useScreenParams('Analysis');
  const place = useMapPlace();

  function share() {
    const link = analysisLink(t, language, {
      place,
      tab,
      params,
      trend: { status: trend.selection.status.value, realEstate: trend.realEstate.value },
      hasElection: !!election.selected,
    });
    // No election may be selected, in which case the event carries an empty `filter_category`.
    const category = { trend: trend.realEstate, demography: demography.selected, vote: election.selected }[tab];
    const report = () =>
      addEventTools('share', {
        ...placeParameters(place),
        active_tab: tab,
        filter_category: category?.label ?? '',
        filter_type: tab === 'trend' ? trend.selection.status.label : (params.trendtype ?? ''),
      });
    // If the share sheet fails to open, `shareUrl` logs the error. The user gets no message.
    shareUrl(link, t.locale.investment_region).then(report, () => {});
  }

  // `Share` comes after the spread, so it replaces an action of the same name from `tabActions`.
  const dial = trendTabList(t, colors, { ...tabActions, Share: share }, isLogin);

  return <AnimatedActionButton {...dial} />;
}
