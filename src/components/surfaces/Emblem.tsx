import { StyleSheet } from 'react-native';
import Animated, { type CSSAnimationKeyframes } from 'react-native-reanimated';
import { useThemeContext } from '@/contexts';
import type { IconName } from '@/core/icons';
import { Icon } from '../icons/Icon';
import { View } from '../primitives/View';
import { withOpacity } from '../styles/colors';

const BADGE_SHARE = 2 / 3;
const ICON_SHARE = 0.31;
const RIPPLE_MS = 2000;
const RIPPLE_DELAYS = [0, RIPPLE_MS / 2];

const ripple: CSSAnimationKeyframes = {
  from: { opacity: 0.7, transform: [{ scale: BADGE_SHARE }] },
  to: { opacity: 0, transform: [{ scale: 1.3 }] },
};

const disc = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });

export interface EmblemProps {
  icon: IconName;
  color: string;
  size?: number;
  /** Repeats the ripples. By default, they run once. */
  isLooping?: boolean;
}

/** A glyph on a disc with ripples, for use above a message that fills a screen. */
export function Emblem({ icon, color, size = 168, isLooping }: EmblemProps) {
  const { colors } = useThemeContext();

  return (
    <View backgroundColor={withOpacity(color, 0.1)} style={[disc(size), styles.centred]}>
      {RIPPLE_DELAYS.map((delay) => (
        <Animated.View
          key={delay}
          style={[
            disc(size),
            styles.ripple,
            {
              borderColor: color,
              animationName: ripple,
              animationDuration: RIPPLE_MS,
              animationDelay: delay,
              animationTimingFunction: 'ease-out',
              animationIterationCount: isLooping ? 'infinite' : 1,
            },
          ]}
        />
      ))}
      <View backgroundColor={color} style={[disc(size * BADGE_SHARE), styles.centred]}>
        <Icon name={icon} size={size * ICON_SHARE} color={colors.alwaysWhite} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  ripple: { position: 'absolute', borderWidth: 2, opacity: 0 },
});
