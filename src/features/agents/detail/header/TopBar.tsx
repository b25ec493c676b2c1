/*
 * Draws the coloured bar at the top of the agent's page, and the back button as a separate
 * component that lies over it. Both take their distance from the top from `useBarTop`, which keeps
 * them aligned. The bar's title follows the same kind of scroll offset as the folding pictures in
 * `Identity`, so the small photo appears after the large one has gone.
 */
import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackArrow, CurrencyButton, OnLoadImage, Text } from '@/components';
import { useThemeContext } from '@/contexts';
import { agentName, avatarOrDefault } from '@/core/domain/agents';
import type { AgentRecord } from '@/core/records/agent';
import { system } from '@/platform/system';

const BUTTON = 44;
const MARGIN = 11;

/**
 * Adds a small gap to the safe area: an inset of 24 on Android gives 30.
 */
const useBarTop = () => useSafeAreaInsets().top + (system.isAndroid ? 6 : 5);

/** The button lies over the top bar and, while the agent is loading, over the placeholder. */
export function BackButton() {
  const top = useBarTop();
  return <BackArrow containerStyle={[styles.back, { top }]} />;
}

/** The agent's photo and name rise into the bar as the large ones scroll away. */
export function TopBar({ agent, offset }: { agent: AgentRecord | undefined; offset: SharedValue<number> }) {
  const { colors } = useThemeContext();
  const paddingTop = useBarTop();
  // A screen can stay mounted beneath the one opened from it. Rendering `StatusBar` only in focus
  // keeps the light style from being applied to other screens.
  const isFocused = useIsFocused();
  // The title slides up by one point per point scrolled and is in place at 125. It is invisible
  // until 105, about 44 % opaque at 125 and solid from 150.
  const rise = useAnimatedStyle(() => ({
    opacity: interpolate(offset.get(), [105, 150], [0, 1], 'clamp'),
    transform: [{ translateY: interpolate(offset.get(), [0, 125], [125, 0], 'clamp') }],
  }));

  return (
    <View style={[styles.bar, { paddingTop, backgroundColor: colors.tavorinRed }]}>
      {isFocused && <StatusBar style="light" />}
      <Animated.View testID="agent-title" aria-hidden style={[styles.title, rise]}>
        <OnLoadImage uri={avatarOrDefault(agent?.AvatarUrl)} style={styles.photo} />
        <View style={styles.texts}>
          <Text type="h2" color={colors.alwaysWhite} numberOfLines={1}>
            {agent && agentName(agent)}
          </Text>
          <Text size={14} color={colors.alwaysWhite} numberOfLines={1}>
            {agent?.Slogan || agent?.OfficeName}
          </Text>
        </View>
      </Animated.View>
      <CurrencyButton />
    </View>
  );
}

/**
 * The left padding, 11 + 44 + 8 = 63, keeps the title clear of the back button, which is
 * positioned absolutely and takes no space in the row. `overflow` clips the title while it is
 * still below the bar, and `pointerEvents` lets touches pass through it even when it is
 * transparent.
 */
const styles = StyleSheet.create({
  back: { position: 'absolute', left: MARGIN, zIndex: 1 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingLeft: MARGIN + BUTTON + 8,
    paddingRight: MARGIN,
    paddingBottom: 6,
    overflow: 'hidden',
  },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, pointerEvents: 'none' },
  photo: { width: BUTTON, height: BUTTON, borderRadius: BUTTON / 2 },
  texts: { flex: 1 },
});
