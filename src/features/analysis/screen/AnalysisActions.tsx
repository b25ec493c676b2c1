import { AnimatedActionButton } from '@/components';
import {
  useCalendarContext,
  useLanguageContext,
  useModalManagerContext,
  useThemeContext,
  useUserContext,
} from '@/contexts';
import { trendTabList } from '@/core/actions';
import { addEventTools, placeParameters } from '@/core/analytics';
import { shareUrl } from '@/core/links';
import { navigate, useScreenParams } from '@/core/navigation';
import { useMapPlace } from '../query/mapPlace';
import type { AnalysisChoices } from './choices';
import { analysisLink } from './shareLink';
import type { AnalysisTabValue } from './tabLevels';

interface AnalysisActionsProps {
  tab: Exclude<AnalysisTabValue, 'comparable'>;
  choices: AnalysisChoices;
}

/** The screen's speed dial. */
export function AnalysisActions({ tab, choices: { trend, demography, election } }: AnalysisActionsProps) {
  const { t, language } = useLanguageContext();
  const { colors } = useThemeContext();
  const { isLogin, location } = useUserContext();
  const { setMarkersForSellerModal, setMarkerForSellerModal, setUrlForSellerModal } = useModalManagerContext();
  const { createEventWithForm } = useCalendarContext();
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
    const category = { trend: trend.realEstate, demography: demography.selected, vote: election.selected }[tab];
    const report = () =>
      addEventTools('share', {
        ...placeParameters(place),
        active_tab: tab,
        filter_category: category?.label ?? '',
        filter_type: tab === 'trend' ? trend.selection.status.label : (params.trendtype ?? ''),
      });
    // A sheet that failed to open has been logged, and there is nothing to tell the user.
    shareUrl(link, t.locale.investment_region).then(report, () => {});
  }

  function findAgent() {
    navigate('Agents');
    setMarkersForSellerModal([]);
    setMarkerForSellerModal(location && { coordinate: location });
    setUrlForSellerModal('mobile_agentList');
  }

  const dial = trendTabList(
    t,
    colors,
    {
      Ilvar: () => navigate('AI', { type: 'analysis', status: 'new' }),
      Valuation: () => navigate('ValuationType', {}),
      Agents: findAgent,
      Alarm: () => navigate('Assistant', { activeTab: 'alert', redirect: 'add' }),
      Event: () => createEventWithForm(null, { onSuccess: () => navigate('Assistant', { activeTab: 'calendar' }) }),
      Share: share,
    },
    isLogin,
  );

  return <AnimatedActionButton {...dial} />;
}
