import { StyleSheet } from 'react-native';
import {
  AdvisorCard,
  AgentFigureRows,
  Divider,
  NoData,
  OnLoadImage,
  openAgent,
  Panel,
  ShimmerBar,
  ShimmerPlaceholder,
  StarRating,
  sharedStyles,
  Text,
  TouchableOpacity,
  useSpokenAgent,
  View,
} from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { agentName, avatarOrDefault } from '@/core/domain/agents';
import type { AgentRecord } from '@/core/records/agent';

interface AgentsProps {
  /** The best first. */
  agents: readonly AgentRecord[];
  isLoading: boolean;
  /** The `ValuationType` whose market figures are shown. */
  propertyType: number;
}

/** The agents whom the service suggests for the property. */
export function Agents({ agents, isLoading, propertyType }: AgentsProps) {
  const { t } = useLanguageContext();
  const [best, ...others] = agents;

  if (isLoading) return <Placeholders />;
  if (!best) return <NoData icon="star" text={t.locale.valuation_slider3} />;
  return (
    <View style={sharedStyles.gap15}>
      <Text type="h3" role="heading">
        {t.locale.we_found_best_agent}
      </Text>
      <BestAgent agent={best} propertyType={propertyType} />
      {others.length > 0 && (
        <>
          <Divider />
          <Text type="h3" role="heading">
            {t.locale.other_agents_in_region}
          </Text>
          {others.map((agent) => (
            <AdvisorCard key={agent.Id} item={agent} propertyType={propertyType} />
          ))}
        </>
      )}
    </View>
  );
}

function BestAgent({ agent, propertyType }: { agent: AgentRecord; propertyType: number }) {
  const { colors } = useThemeContext();
  const { AvatarUrl, LogoUrl, OfficeName, UserScore, UserCommentCount } = agent;
  const figures = useSpokenAgent({ item: agent, propertyType });

  return (
    <TouchableOpacity
      testID="best-agent"
      aria-label={agentName(agent)}
      aria-valuetext={[OfficeName, figures].filter(Boolean).join(', ')}
      hitSlop={0}
      onPress={() => openAgent(agent)}
    >
      <Panel>
        <View style={styles.identity}>
          <OnLoadImage uri={avatarOrDefault(AvatarUrl)} style={styles.avatar} />
          <Text type="h3" numberOfLines={1}>
            {agentName(agent)}
          </Text>
          {!!OfficeName && (
            <Text color={colors.textLight} numberOfLines={1}>
              {OfficeName}
            </Text>
          )}
          {!!UserScore && <StarRating rate={UserScore} commentCount={UserCommentCount ?? 0} size={14} showText />}
        </View>
        <Divider />
        <AgentFigureRows item={agent} propertyType={propertyType} />
        {!!LogoUrl && (
          <View backgroundColor={colors.alwaysWhite} style={styles.logoGround}>
            <OnLoadImage uri={LogoUrl} resizeMode="contain" defaultTheme="light" style={styles.logo} />
          </View>
        )}
      </Panel>
    </TouchableOpacity>
  );
}

function Placeholders() {
  return (
    <View style={sharedStyles.gap15}>
      <ShimmerBar width="70%" height={22} radius={6} />
      <ShimmerPlaceholder theme="agentCard" length={1} />
      <Divider />
      <ShimmerBar width="70%" height={22} radius={6} />
      <ShimmerPlaceholder theme="agentCard" length={6} />
    </View>
  );
}

const styles = StyleSheet.create({
  identity: { alignItems: 'center', gap: 6 },
  avatar: { width: 96, height: 96, borderRadius: 48, overflow: 'hidden' },
  logoGround: { position: 'absolute', top: 15, right: 15, padding: 4, borderRadius: 8 },
  logo: { width: 48, height: 48 },
});
