/*
 * Fills the common card with what an agent sees: the owner as the other party, the progress, and
 * the moves and buttons that fit the request. All of it is derived from `item` on each render.
 */
import { useLanguageContext, useModalManagerContext } from '@/contexts';
import { leadPageUrl } from '@/core/links';
import { type ConsultancyRequestRecord, consultancyIdOf } from '@/core/records/consultancy';
import { type AgentAction, agentActions, agentProgress } from './agentSide';
import { ConsultancyCard } from './ConsultancyCard';
import { type CardButton, useContactButtons } from './cardButtons';
import { Party } from './Party';
import { useAgentMoves } from './useAgentMoves';

interface AgentConsultancyCardProps {
  item: ConsultancyRequestRecord;
  /** Opens the closure sheet. */
  setSelectedConsultancy: (request: ConsultancyRequestRecord) => void;
}

/** A request that the service has assigned to the user as an agent. */
export function AgentConsultancyCard({ item, setSelectedConsultancy }: AgentConsultancyCardProps) {
  const { t, language, labels } = useLanguageContext();
  const { showWebView } = useModalManagerContext();
  const { owner } = item;
  const moves = useAgentMoves(item, () => setSelectedConsultancy(item));
  const contactButtons = useContactButtons(owner?.phoneNumber);
  const progress = agentProgress(item);

  // The record type demands a button for every `AgentAction`, so a new action without one does not
  // compile. All are built, and `agentActions` decides which appear and in what order.
  const buttons: Record<AgentAction, CardButton> = {
    ...contactButtons,
    leadPage: {
      label: labels.view,
      icon: 'detail',
      color: 'warningPrimary',
      onPress: () => showWebView(leadPageUrl(language.code, consultancyIdOf(item) ?? '')),
    },
  };

  // `join` turns a missing name into empty text and `trim` drops the space left over, so a surname
  // alone has no gap before it.
  return (
    <ConsultancyCard
      request={item}
      progress={progress}
      moves={moves}
      buttons={agentActions(item).map((action) => buttons[action])}
    >
      <Party
        title={[owner?.name, owner?.surname].join(' ').trim()}
        subtitle={t.locale.property_owner}
        progress={progress}
      />
    </ConsultancyCard>
  );
}
