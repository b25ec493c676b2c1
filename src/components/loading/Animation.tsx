import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { useLanguageContext, useThemeContext } from '@/contexts';
import type { IconName } from '@/core/icons';
import { Icon } from '../icons/Icon';
import { Text } from '../primitives/Text';
import { withOpacity } from '../styles/colors';
import { sharedStyles } from '../styles/sharedStyles';
import type { StageKind } from './stages';
import { useEndlessTurn } from './useEndlessTurn';
import { FILL_DELAY_MS, FILL_MS, useStages } from './useStages';

const TURN = { duration: 2000, easing: Easing.linear };
const STAGE_TEXT_COLOR = '#a6a6a6';

interface AnimationProps {
  title?: string;
  type?: StageKind;
  /** The time until the last stage is reached, in milliseconds. By default, two seconds times the number of stages. */
  loadingDuration?: number;
  /** Called when the last stage's bar has filled. */
  endLoading?: () => void;
  /** The colour of the surface behind the animation. */
  backgroundColor?: string;
}

/** Shows the stages of the work during a long wait. They are timed, and don't follow the real progress. */
export function Animation({ title, type = 'trend', loadingDuration, endLoading, backgroundColor }: AnimationProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const stage = useStages(type, loadingDuration, endLoading);

  return (
    <View style={styles.column}>
      <Text size={18} style={sharedStyles.textAlignCenter}>
        {title}
      </Text>
      <SweptTile icon={stage.icon} backgroundColor={backgroundColor ?? colors.backgroundSecond} />
      <Text size={16} color={STAGE_TEXT_COLOR} style={sharedStyles.textAlignCenter}>
        {t.locale[stage.text]}
        <PointAnimation key={stage.index} />
      </Text>
      <StageBar percent={stage.fill} label={title} />
    </View>
  );
}

/** A tile with a gradient turning behind it, which shows as a coloured edge that sweeps around the tile. */
function SweptTile({ icon, backgroundColor }: { icon: IconName; backgroundColor: string }) {
  const { tavorinRed: red, tavorinBlue: blue } = useThemeContext().colors;
  const angle = useEndlessTurn(TURN);
  const rotation = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.get()}deg` }] }));
  const clear = withOpacity(blue, 0);

  return (
    <View style={styles.window}>
      <Animated.View style={[styles.sweep, rotation]}>
        <LinearGradient
          colors={[red, red, red, blue, clear, clear, clear, clear]}
          start={[1, 0]}
          end={[0, 1]}
          style={sharedStyles.flex1}
        />
      </Animated.View>
      <View style={[styles.tile, { backgroundColor }]}>
        <Icon name={icon} size={48} color={red} />
      </View>
    </View>
  );
}

/** Animated dots after a sentence. Hidden dots take up room too, so that the centred sentence stands still. */
function PointAnimation() {
  const [count, setCount] = useState(0);

  useEffect(() => {
    const timer = setInterval(() => setCount((shown) => (shown + 1) % 4), 500);
    return () => clearInterval(timer);
  }, []);

  return (
    <>
      {'.'.repeat(count)}
      <Text size={16} color="transparent">
        {'.'.repeat(3 - count)}
      </Text>
    </>
  );
}

function StageBar({ percent, label }: { percent: number; label?: string }) {
  const { colors } = useThemeContext();
  const fill = useSharedValue(0);

  useEffect(() => {
    fill.set(withDelay(FILL_DELAY_MS, withTiming(percent, { duration: FILL_MS })));
  }, [fill, percent]);

  const width = useAnimatedStyle(() => ({ width: `${fill.get()}%` }));

  return (
    <View
      role="progressbar"
      aria-label={label}
      aria-valuenow={percent}
      aria-busy
      style={[styles.track, { backgroundColor: colors.iconBackground }]}
    >
      <Animated.View style={[styles.fill, { backgroundColor: colors.tavorinRed }, width]} />
    </View>
  );
}

const centred = { borderRadius: 5, alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  column: { width: '80%', alignSelf: 'center', paddingTop: 45, paddingBottom: 50, paddingHorizontal: 10, gap: 20 },
  window: { ...centred, width: 100, height: 100, alignSelf: 'center', overflow: 'hidden' },
  sweep: { position: 'absolute', left: -60, top: -60, width: 220, height: 220 },
  tile: { ...centred, width: 90, height: 90 },
  track: { height: 9, borderRadius: 4.5, overflow: 'hidden' },
  fill: { height: 9 },
});
