import { StyleSheet, View } from 'react-native';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { agentName, agentProfileLink, agentRegionName, avatarOrDefault } from '@/core/domain/agents';
import { shareUrl } from '@/core/links';
import { navigate } from '@/core/navigation';
import type { AgentRecord } from '@/core/records/agent';
import { StarRating } from '../../controls/indicators/StarRating';
import { Text } from '../../primitives/Text';
import { TouchableOpacity } from '../../primitives/TouchableOpacity';
import { OnLoadImage } from '../../surfaces/OnLoadImage';
import { OfficeLogo } from '../OfficeLogo';
import { SwipeCard } from '../SwipeCard';
import { AgentFigureRows, useSpokenAgent } from './AgentFigureRows';
import { RocketBadge } from './RocketBadge';

interface AdvisorCardProps {
  item: AgentRecord;
  /** The card fills a map marker's callout, and doesn't show the rating. */
  inCallout?: boolean;
  /** The `ValuationType` whose figures the card shows. Without it, the figures are those of all kinds together. */
  propertyType?: number;
}

/** Exported for the map callout, which handles taps itself because its card can't. */
export function openAgent({ Id }: AgentRecord): void {
  navigate('AgentDetail', { item: Id });
}

/** The card of an agent, used everywhere. It has no outer margin. */
export function AdvisorCard(props: AdvisorCardProps) {
  const { item, inCallout } = props;
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();
  const name = agentName(item);
  const label = name || item.OfficeName || t.locale.agent_count;
  const valueText = [agentRegionName(item), useSpokenAgent(props)].filter(Boolean).join(', ');

  if (inCallout) {
    return (
      <TouchableOpacity
        testID="agent-card"
        aria-label={label}
        aria-valuetext={valueText}
        hitSlop={0}
        onPress={() => openAgent(item)}
      >
        <Face {...props} />
      </TouchableOpacity>
    );
  }

  // A failure has already been logged, and there is nothing to undo.
  const share = () => shareUrl(agentProfileLink(item, language.value), name, t.locale.agent_count).catch(() => {});

  return (
    <SwipeCard
      testID="agent-card"
      label={label}
      valueText={valueText}
      recordId={item.Id}
      onPress={() => openAgent(item)}
      rightActions={[{ label: t.locale.detial_share, icon: 'share', color: colors.tavorinBlue, onPress: share }]}
    >
      <Face {...props} />
    </SwipeCard>
  );
}

function Face({ item, inCallout, propertyType }: AdvisorCardProps) {
  const { colors } = useThemeContext();
  const besideLogo = item.LogoUrl ? styles.besideLogo : undefined;

  return (
    <View style={[styles.card, { backgroundColor: colors.backgroundSecond }]}>
      <OnLoadImage uri={avatarOrDefault(item.AvatarUrl)} inCallout={inCallout} style={styles.photo} />
      <View style={styles.column}>
        <Text weight="semiBold" size={16} numberOfLines={1} style={besideLogo}>
          {agentName(item)}
        </Text>
        <Text size={13} color={colors.textLight} numberOfLines={1} style={besideLogo}>
          {agentRegionName(item)}
        </Text>
        {item.UserScore && !inCallout ? (
          <StarRating rate={item.UserScore} commentCount={item.UserCommentCount ?? 0} showText />
        ) : null}
        <AgentFigureRows item={item} propertyType={propertyType} />
      </View>
      <OfficeLogo uri={item.LogoUrl} size={32} inCallout={inCallout} style={styles.logo} />
      {item.HasListingRocket ? <RocketBadge inCallout={inCallout} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 116,
    paddingVertical: 8,
    paddingHorizontal: 10,
    borderRadius: 12,
    overflow: 'hidden',
  },
  photo: { width: 85, height: 85, borderRadius: 42.5 },
  column: { flex: 1, gap: 3 },
  besideLogo: { marginRight: 40 },
  logo: { position: 'absolute', top: 9, right: 9 },
});
