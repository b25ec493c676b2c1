import { ReadFailure, ShimmerPlaceholder, sharedStyles, View } from '@/components';
import { useThemeContext } from '@/contexts';
import { useScreenParams } from '@/core/navigation';
import { AgentPage } from './AgentPage';
import { BackButton } from './header/TopBar';
import { useAgentProfile } from './useAgentProfile';

/** The public page of one agent. */
export function AgentDetail() {
  const { item, language, commentId } = useScreenParams('AgentDetail');

  // A link or a push message can lead the open screen to another agent.
  return <LoadedAgent key={`${item} ${commentId}`} id={item} language={language} opensOnComments={!!commentId} />;
}

interface LoadedAgentProps {
  id: string;
  /** The language in the path of the link that opened this page. */
  language: string | undefined;
  opensOnComments: boolean;
}

function LoadedAgent({ id, language, opensOnComments }: LoadedAgentProps) {
  const { colors } = useThemeContext();
  const profile = useAgentProfile(id, language);

  return (
    <View testID="agent-detail" backgroundColor={colors.background} style={sharedStyles.flex1}>
      {profile.isLoading && <ShimmerPlaceholder theme="agentPage" />}
      {profile.detail && <AgentPage profile={profile} firstTab={opensOnComments ? 'comment' : 'map'} />}
      {profile.hasFailed && !profile.detail && <ReadFailure onRetry={profile.reload} />}
      <BackButton />
    </View>
  );
}
