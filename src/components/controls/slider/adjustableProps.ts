import type { ViewProps } from 'react-native';
import { system } from '@/platform/system';

/** Lets a screen reader's swipe up or down move a value by one step. */
export const adjustableProps = (onStep: (direction: 1 | -1) => void): ViewProps => ({
  accessible: true,
  // iOS knows no other name for a slider.
  accessibilityRole: 'adjustable',
  // iOS needs none for the swipe, and would also offer these two in English.
  accessibilityActions: system.isIOS ? undefined : [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent }) => onStep(nativeEvent.actionName === 'increment' ? 1 : -1),
});
