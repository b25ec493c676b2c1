import { AnimatedActionButton, useTabActions } from '@/components';
import { useLanguageContext, useMapContext, useThemeContext, useUserContext } from '@/contexts';
import { agentTabActionList } from '@/core/actions';
import { shareUrl } from '@/core/links';
import { areaLink } from '@/features/analysis';

/** The directory's speed dial. */
export function AgentsActions() {
  const { t, language } = useLanguageContext();
  const { colors } = useThemeContext();
  const { isLogin } = useUserContext();
  const { activeLevel, country, city, county, district, point } = useMapContext();
  const tabActions = useTabActions('agent');

  function share() {
    const link = areaLink(language, { activeLevel, country, city, county, district, point }, ['agents']);
    // `shareUrl` logs a share sheet that failed to open, and there is nothing to tell the user.
    shareUrl(link, t.locale.consultant_agent_h).catch(() => {});
  }

  return <AnimatedActionButton {...agentTabActionList(t, colors, { ...tabActions, Share: share }, isLogin)} />;
}
