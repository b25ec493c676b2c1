import {
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Swipeable, { type SwipeableMethods, SwipeDirection } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { useThemeContext } from '@/contexts';
import type { IconName } from '@/core/icons';
import { Icon } from '../icons/Icon';
import { Text } from '../primitives/Text';
import { TouchableOpacity } from '../primitives/TouchableOpacity';
import { useVerticalDrag } from './useVerticalDrag';

/**
 * How far a finger must move before the card follows it. `toLeftActions` is for a swipe to the right on a card that has
 * left actions, and `otherwise` is for every other swipe.
 */
const SWIPE_START = { toLeftActions: 10, otherwise: 30 };

export interface SwipeAction {
  label: string;
  icon: IconName;
  color: string;
  /** The actions close when this returns, or when the promise that it returns has resolved. */
  onPress: () => unknown;
  /** Called before `onPress`. If it resolves to false, nothing happens and the actions stay open. */
  confirm?: () => Promise<boolean>;
  isDisabled?: boolean;
  /** Shows a spinner in place of the action, which can't be pressed meanwhile. */
  isBusy?: boolean;
  minWidth?: number;
}

export interface SwipeCardHandle {
  openRight(): void;
  close(): void;
}

interface SwipeCardProps {
  /** The card's name for screen readers, which also offer the actions without a swipe. */
  label: string;
  /** What the card shows beside its name: without it, screen readers keep silent about that. */
  valueText: string;
  onPress: () => void;
  /** The card can't be tapped, but still slides. */
  disabled?: boolean;
  /** In reading order. */
  leftActions?: readonly SwipeAction[];
  rightActions?: readonly SwipeAction[];
  /** The id of the record shown. When a recycled row gets another record, its actions are closed. */
  recordId: number | string;
  /** A new value closes the actions. */
  resetToken?: unknown;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  ref?: Ref<SwipeCardHandle>;
  children: ReactNode;
}

/** A card in a list. A tap calls `onPress`, and a swipe slides the card aside to show its actions. */
export function SwipeCard({
  label,
  valueText,
  onPress,
  disabled,
  leftActions = [],
  rightActions = [],
  recordId,
  resetToken,
  style,
  testID,
  ref,
  children,
}: SwipeCardProps) {
  const row = useRef<SwipeableMethods>(null);
  const [isOpen, setIsOpen] = useState(false);
  const [isLeftOpen, setIsLeftOpen] = useState(false);
  const { isVerticalDrag, touchHandlers } = useVerticalDrag();
  const actions = [...leftActions, ...rightActions];
  const markOpen = () => setIsOpen(true);

  useImperativeHandle(
    ref,
    () => ({ openRight: () => row.current?.openRight(), close: () => row.current?.close() }),
    [],
  );

  const close = useEffectEvent((isAtOnce: boolean) => {
    if (!isOpen) return;
    setIsLeftOpen(false);
    if (isAtOnce) row.current?.reset();
    row.current?.close();
  });
  useEffect(() => close(false), [resetToken]);
  useLayoutEffect(() => close(true), [recordId]);

  async function run(action: SwipeAction | undefined) {
    if (!action || action.isBusy || action.isDisabled) return;
    if (action.confirm && !(await action.confirm())) return;
    await action.onPress();
    row.current?.close();
  }

  const buttonsOf = (side: readonly SwipeAction[], isOffered: boolean, style?: ViewStyle) => (
    <View aria-hidden={!isOffered} style={[styles.actions, style]}>
      {side.map((action) => (
        <ActionButton key={action.icon} {...action} onPress={() => run(action)} />
      ))}
    </View>
  );

  function willOpen(direction: SwipeDirection) {
    markOpen();
    setIsLeftOpen(direction === SwipeDirection.RIGHT);
  }

  return (
    <View testID={testID} {...touchHandlers}>
      <Swipeable
        ref={row}
        overshootFriction={8}
        // The library can't be set to give up its gesture on a vertical movement, so the gesture is disabled here.
        enabled={isOpen || !isVerticalDrag}
        dragOffsetFromLeftEdge={leftActions.length > 0 ? SWIPE_START.toLeftActions : SWIPE_START.otherwise}
        dragOffsetFromRightEdge={SWIPE_START.otherwise}
        renderLeftActions={() => buttonsOf(leftActions, false)}
        renderRightActions={() => buttonsOf(rightActions, isOpen)}
        onSwipeableOpenStartDrag={markOpen}
        onSwipeableWillOpen={willOpen}
        onSwipeableWillClose={() => setIsLeftOpen(false)}
        onSwipeableClose={() => setIsOpen(false)}
        containerStyle={styles.row}
      >
        <TouchableOpacity
          aria-label={label}
          aria-valuetext={valueText}
          accessibilityActions={actions.map((action) => ({ name: action.label, label: action.label }))}
          onAccessibilityAction={({ nativeEvent }) =>
            run(actions.find((action) => action.label === nativeEvent.actionName))
          }
          disabled={disabled}
          activeOpacity={1}
          hitSlop={0}
          // Neither the release that ends a swipe nor the tap that closes the row may count as a press.
          onPress={isOpen ? undefined : onPress}
          style={style}
        >
          {children}
        </TouchableOpacity>
      </Swipeable>
      {/* The library's invisible layer for the right actions covers the left ones. So these copies of the left buttons,
          which are almost invisible, take the touches. */}
      {isLeftOpen && buttonsOf(leftActions, true, styles.leftTargets)}
    </View>
  );
}

function ActionButton({ label, icon, color, onPress, isBusy = false, isDisabled, minWidth }: SwipeAction) {
  const { colors } = useThemeContext();

  return (
    <TouchableOpacity
      aria-label={label}
      aria-busy={isBusy}
      disabled={isBusy || isDisabled}
      hitSlop={0}
      onPress={onPress}
      style={[styles.action, { backgroundColor: color, minWidth }]}
    >
      <View style={[styles.face, isBusy && styles.unseen]}>
        <Icon name={icon} size={14} color={colors.alwaysWhite} />
        <Text weight="medium" color={colors.alwaysWhite} numberOfLines={1}>
          {label}
        </Text>
      </View>
      {isBusy && <ActivityIndicator size="small" color={colors.alwaysWhite} style={StyleSheet.absoluteFill} />}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { borderRadius: 12 },
  actions: { flexDirection: 'row' },
  // iOS ignores touches on a view whose opacity is below 0.01.
  leftTargets: { position: 'absolute', top: 0, bottom: 0, left: 0, opacity: 0.02 },
  action: { justifyContent: 'center', paddingHorizontal: 24 },
  face: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  unseen: { opacity: 0 },
});
