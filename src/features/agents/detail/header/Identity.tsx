/*
 * Lays out the large header of the agent's page over the lower edge of the top bar's colour. It
 * also renders while `agent` is undefined, with an empty name and the default photo. Taps on the
 * photo and on the comment count are passed to the callbacks, and `offset` drives the folding of
 * the pictures.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { OfficeLogo, OnLoadImage, StarRating, Text, TouchableOpacity } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { agentName, avatarOrDefault } from '@/core/domain/agents';
import type { AgentRecord } from '@/core/records/agent';
import { Banner } from './Banner';

interface IdentityProps {
  agent: AgentRecord | undefined;
  /**
   * A shared value, so the pictures follow it on the UI thread without a render for each step of
   * the scroll.
   */
  offset: SharedValue<number>;
  onViewPhoto: (url: string, label: string) => void;
  onShowComments: () => void;
}

/** Who the agent is: photo, office, name and rating. */
export function Identity({ agent, offset, onViewPhoto, onShowComments }: IdentityProps) {
  const { colors } = useThemeContext();
  const { labels } = useLanguageContext();
  // The empty object lets the fields be read before the agent has arrived. Without a score, or
  // with a score of 0, the stars are hidden and the link to the comments goes with them.
  const { AvatarUrl, LogoUrl, Slogan, OfficeName, UserScore, UserCommentCount } = agent ?? {};
  const name = agent ? agentName(agent) : '';
  // Squeezes the pictures flat over the first 50 points: an offset of 25 gives a scale of 0.5. The
  // clamp keeps the scale at 1 when the list is pulled below its top, and at 0 beyond 50, where it
  // would otherwise turn negative and mirror them. A transform leaves the layout alone, so the
  // name below does not jump.
  const fold = useAnimatedStyle(() => ({
    transform: [{ scaleY: interpolate(offset.get(), [0, 50], [1, 0], 'clamp') }],
  }));

  return (
    <>
      <Banner />
      <View style={styles.block}>
        <Animated.View style={[styles.pictures, fold]}>
          <TouchableOpacity
            aria-label={labels.photo}
            disabled={!AvatarUrl}
            onPress={() => onViewPhoto(`${AvatarUrl}:avatar`, name)}
            style={[styles.ring, { backgroundColor: colors.background }]}
          >
            <OnLoadImage uri={avatarOrDefault(AvatarUrl)} style={styles.photo} />
          </TouchableOpacity>
          <OfficeLogo uri={LogoUrl} size={45} style={[styles.logo, { borderColor: colors.background }]} />
        </Animated.View>
        <Text role="heading" type="h1">
          {name}
        </Text>
        {Slogan ? (
          <Text size={16} numberOfLines={1}>
            {Slogan}
          </Text>
        ) : null}
        {OfficeName ? (
          <Text color={colors.textLight} numberOfLines={1}>
            {OfficeName}
          </Text>
        ) : null}
        {UserScore ? (
          <StarRating
            rate={UserScore}
            size={15}
            showText
            textSize={15}
            commentCount={UserCommentCount ?? 0}
            commentLabel
            commentTextSize={14}
            commentOnPress={onShowComments}
          />
        ) : null}
      </View>
    </>
  );
}

/**
 * The negative margin lifts the block over the `Banner`, which is 50 high, so the pictures overlap
 * the houses. The ring's radius of 46 is half of the photo's 86 plus 3 of padding on both sides;
 * these three change together.
 */
const styles = StyleSheet.create({
  block: { gap: 4, marginTop: -56, paddingTop: 10, paddingHorizontal: 18 },
  pictures: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  ring: { padding: 3, borderRadius: 46 },
  photo: { width: 86, height: 86, borderRadius: 43 },
  logo: { padding: 3, borderWidth: 2, borderRadius: 12 },
});
