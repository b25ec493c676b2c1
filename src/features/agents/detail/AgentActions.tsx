import { AnimatedActionButton, BottomActionButton, useEdgeClearance } from '@/components';
import { useLanguageContext, useModalManagerContext, useThemeContext, useUserContext } from '@/contexts';
import { agentDetailListForAgent, agentDetailListForUser } from '@/core/actions';
import { agentName, agentPathWords, agentProfileLink } from '@/core/domain/agents';
import { shareUrl } from '@/core/links';
import { navigate } from '@/core/navigation';
import type { AgentDetailTab } from '@/core/options';
import { leadCoordinate } from './regions';
import type { AgentProfileState } from './useAgentProfile';
import { usePhoneAction } from './usePhoneAction';

function logShareFailure(error: unknown) {
  if (!String(error).includes('AbortError')) console.error('Share error:', error);
}

/**
 * The floating button of an agent's page. Visitors can request advice. Signed-in users can call the agent, if the agent
 * shares a number.
 */
export function AgentActions({ profile, tab }: { profile: AgentProfileState; tab: AgentDetailTab }) {
  const { detail, agent, isOwn, regions, saleMedian } = profile;
  const { t, language } = useLanguageContext();
  const { colors } = useThemeContext();
  const { isLogin } = useUserContext();
  const { showSellerLead } = useModalManagerContext();
  const bottom = useEdgeClearance();
  const phone = usePhoneAction(agent);

  const callbacks = {
    Phone: phone.call,

    Comment() {
      if (detail && agent) navigate('AgentDetailComment', { agent: detail });
    },

    SellerLead() {
      if (!agent) return;
      const coordinate = leadCoordinate(regions, saleMedian);
      const agents = coordinate ? [{ coordinate, item: agent }] : [];
      showSellerLead({ source: 'mobile_agents', agents, agentId: agent.Id });
    },

    Share() {
      if (!agent) return console.warn('Agent details not available for sharing.');
      const link = agentProfileLink(agent, language.value, agentPathWords[language.code]);
      const [message, title] = isOwn
        ? [t.locale.share_profile_rating_message, t.locale.share_profile_rating_title]
        : [agentName(agent), t.locale.agent_count];
      shareUrl(link, message, title).catch(logShareFailure);
    },
  };

  if (isLogin && !(phone.text && agent?.SharePhone)) {
    return (
      <BottomActionButton icon="share" onPress={callbacks.Share}>
        {t.locale.detial_share}
      </BottomActionButton>
    );
  }

  const dial = isLogin
    ? agentDetailListForAgent(t, callbacks, colors, tab, phone.text)
    : agentDetailListForUser(t, callbacks, colors, tab);
  return <AnimatedActionButton {...dial} isLoading={phone.isBusy} bottom={bottom} />;
}
