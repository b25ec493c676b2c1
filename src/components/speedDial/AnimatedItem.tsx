/*
 * Draws a menu action as a label beside a round button and animates it once on mount. The effect
 * starts two timings on shared values, and the animated style reads them on the UI thread, without
 * rendering again. There is no closing animation: the item vanishes when its parent stops
 * rendering it.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useThemeContext } from '@/contexts';
import type { ActionButtonItem } from '@/core/actions';
import { HapticTouchable } from '../buttons/HapticTouchable';
import { PILL_HEIGHT } from '../buttons/Pill';
import { GradientIcon } from '../icons/GradientIcon';
import { Icon } from '../icons/Icon';
import { dropShadow } from '../styles/colors';
import { standardEasing } from '../styles/motion';
import { DialLabel } from './DialLabel';

const BUTTON_SIZE = 40;
/**
 * Distance between neighbouring items. Buttons of 40 points leave a gap of 10.
 */
const SPACING = 50;
/** An item's button starts behind the main action's larger button. This is the margin that centres it there. */
const INSET = (PILL_HEIGHT - BUTTON_SIZE) / 2;

interface AnimatedItemProps {
  action: ActionButtonItem;
  /**
   * Counts from 0, the item nearest to the main button.
   */
  index: number;
  color: string;
  /** The position of the dial's lower edge. */
  bottom: number;
  onPress: () => void;
}

/** One action of the open menu. It rises out of the dial as it appears. */
export function AnimatedItem({ action, index, color, bottom, onPress }: AnimatedItemProps) {
  const { colors } = useThemeContext();
  const lift = useSharedValue(0);
  const opacity = useSharedValue(0);

  useEffect(() => {
    // Items 0, 1 and 2 rise by 60, 110 and 160 points. The additional 0.2 gives the first one more
    // room above the larger main button. The duration is the same for all of them, so they arrive
    // together.
    lift.set(withTiming(SPACING * (index + 1.2), { duration: 125, easing: standardEasing }));
    opacity.set(withTiming(1, { duration: 200 }));
  }, [index, lift, opacity]);

  // A negative `translateY` moves the item up without a new layout.
  const rise = useAnimatedStyle(() => ({ opacity: opacity.get(), transform: [{ translateY: -lift.get() }] }));

  return (
    <Animated.View style={[styles.item, { bottom: bottom + INSET }, rise]}>
      <HapticTouchable role="menuitem" aria-label={action.text} hitSlop={5} onPress={onPress} style={styles.row}>
        <DialLabel>{action.text}</DialLabel>
        <View
          style={[
            styles.button,
            { backgroundColor: colors.white },
            dropShadow(colors.realBlack, { opacity: 0.3, radius: 3 }),
          ]}
        >
          {action.gradient ? <GradientIcon name={action.icon} /> : <Icon name={action.icon} size={20} color={color} />}
        </View>
      </HapticTouchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  item: { position: 'absolute', right: 16 + INSET },
  row: { flexDirection: 'row', alignItems: 'center', gap: 15 },
  button: {
    width: BUTTON_SIZE,
    height: BUTTON_SIZE,
    borderRadius: BUTTON_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
