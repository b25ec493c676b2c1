import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { type CSSAnimationKeyframes } from 'react-native-reanimated';
import { Icon, Text, View, withOpacity } from '@/components';
import { useThemeContext } from '@/contexts';
import type { IconName } from '@/core/icons';

const BADGE = 112;
const HALO = 168;
const RIPPLE_MS = 2000;
const RIPPLE_DELAYS = [0, RIPPLE_MS / 2];

const ripple: CSSAnimationKeyframes = {
  from: { opacity: 0.7, transform: [{ scale: BADGE / HALO }] },
  to: { opacity: 0, transform: [{ scale: 1.3 }] },
};

interface NoticeProps {
  icon: IconName;
  color: string;
  /** Otherwise the ripples run once. */
  isLooping?: boolean;
  message: string;
}

/** A whole screen that stops the app: an animated emblem, a message and what the user can do about it. */
export function Notice({ icon, color, isLooping, message, children }: PropsWithChildren<NoticeProps>) {
  const { colors } = useThemeContext();

  return (
    <View backgroundColor={colors.background} style={styles.screen}>
      <View backgroundColor={withOpacity(color, 0.1)} style={[styles.halo, styles.centred]}>
        {RIPPLE_DELAYS.map((delay) => (
          <Animated.View
            key={delay}
            style={[
              styles.halo,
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
        <View backgroundColor={color} style={[styles.badge, styles.centred]}>
          <Icon name={icon} size={52} color={colors.alwaysWhite} />
        </View>
      </View>
      <Text role="heading" size={18} weight="semiBold" style={styles.message}>
        {message}
      </Text>
      {children && <View style={styles.actions}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 32, padding: 32 },
  centred: { alignItems: 'center', justifyContent: 'center' },
  halo: { width: HALO, height: HALO, borderRadius: HALO / 2 },
  ripple: { position: 'absolute', borderWidth: 2, opacity: 0 },
  badge: { width: BADGE, height: BADGE, borderRadius: BADGE / 2 },
  message: { maxWidth: 420, textAlign: 'center', lineHeight: 26 },
  actions: { width: '100%', maxWidth: 320 },
});
