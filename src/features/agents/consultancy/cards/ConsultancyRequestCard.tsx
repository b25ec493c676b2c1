import { useLanguageContext } from '@/contexts';
import { agentName, avatarOrDefault } from '@/core/domain/agents';
import { navigateOverWizard } from '@/core/navigation';
import type { ConsultancyRequestRecord } from '@/core/records/consultancy';
import { ConsultancyCard } from './ConsultancyCard';
import { ownerProgress, textsWithoutAgent } from './ownerSide';
import { Party } from './Party';
import { useOwnerButtons } from './useOwnerButtons';

/** A request that the user has sent as an owner. */
export function ConsultancyRequestCard({ item }: { item: ConsultancyRequestRecord }) {
  const { t } = useLanguageContext();
  const buttons = useOwnerButtons(item);
  const progress = ownerProgress(item);
  const agentId = item.agent?.userId;
  const profile = item.agentInformation?.Results?.[0];
  const [title, subtitle] = textsWithoutAgent(item);

  return (
    <ConsultancyCard request={item} progress={progress} buttons={buttons}>
      {agentId && profile ? (
        <Party
          title={agentName(profile)}
          subtitle={t.locale.assigned_agent}
          avatarUrl={avatarOrDefault(profile.AvatarUrl)}
          progress={progress}
          onPress={() => navigateOverWizard('AgentDetail', { item: agentId })}
        />
      ) : (
        <Party title={t.locale[title]} subtitle={t.locale[subtitle]} />
      )}
    </ConsultancyCard>
  );
}
