/*
 * Shows a screen's main action at the lower right, as a plain button if it is the only one and
 * otherwise as a dial. The dial keeps one state, whether its menu is open, and swaps the pill for
 * a circle, a label, a veil and the other actions accordingly. Actions chosen in the dial go
 * through `run`, which closes the menu before it calls them.
 */
import { useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLanguageContext, useThemeContext } from '@/contexts';
import type { ActionButtonItem, ActionButtonList } from '@/core/actions';
import { ABOVE_TAB_BAR, ActionButton } from '../buttons/ActionButton';
import { HapticTouchable } from '../buttons/HapticTouchable';
import { StableBlurView } from '../surfaces/StableBlurView';
import { AnimatedItem } from './AnimatedItem';
import { DialLabel } from './DialLabel';
import { DialPill, OpenDialButton } from './DialPill';

export interface AnimatedActionButtonProps {
  list?: ActionButtonList | null;
  /** Colour of the pill and of the glyphs of the other actions. */
  color?: string;
  /** Distance above the safe area. By default, the pill stands just above the bottom tab bar. */
  bottom?: number;
  /** The main action is busy. */
  isLoading?: boolean;
  /** Keeps the pill narrow, with only its glyph and the chevron. Otherwise, it narrows as the screen scrolls down. */
  initiallyShrinked?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A screen's main action as a floating pill. The chevron opens a menu with the screen's other actions. */
export function AnimatedActionButton({ list, ...props }: AnimatedActionButtonProps) {
  // Returning early is fine here because this component calls no hooks. They are in `SpeedDial`,
  // which must keep calling them in the same order.
  if (!list) return null;

  const { mainAction, otherActions = [] } = list;
  // Without other actions there is no menu to open. The props that style or shrink the pill apply
  // only to the dial.
  if (otherActions.length === 0) {
    return <ActionButton type={mainAction.type} label={mainAction.text} onPress={mainAction.callback} />;
  }
  return <SpeedDial {...props} mainAction={mainAction} otherActions={otherActions} />;
}

function SpeedDial({
  mainAction,
  otherActions,
  color: ownColor,
  bottom = ABOVE_TAB_BAR,
  isLoading = false,
  initiallyShrinked = false,
  containerStyle,
}: Omit<AnimatedActionButtonProps, 'list'> & Required<ActionButtonList>) {
  const { colors, windowHeight } = useThemeContext();
  const { t } = useLanguageContext();
  const insets = useSafeAreaInsets();
  const [isOpened, setIsOpened] = useState(false);
  const color = ownColor ?? colors.tavorinBlue;
  // The row and the rising items share this edge, so that the items start behind the main button.
  // An inset of 34 and a `bottom` of 20 give 54.
  const rowBottom = insets.bottom + bottom;

  function run(action: ActionButtonItem) {
    // Closing is requested first, so the menu still closes if the callback throws.
    setIsOpened(false);
    action.callback();
  }

  const main = { action: mainAction, color, isLoading, onRun: () => run(mainAction) };

  // Later siblings are painted on top: the veil covers the screen, the items lie above it, and the
  // main button hides the items as they start. An action's text is its key, so texts must differ
  // within a list. The visible label is hidden from screen readers because the circle already
  // carries the same text.
  return (
    <View style={[styles.holder, { height: windowHeight }, containerStyle]}>
      {isOpened && (
        <Pressable role="button" aria-label={t.locale.close} onPress={() => setIsOpened(false)} style={styles.veil}>
          <StableBlurView style={StyleSheet.absoluteFill} />
        </Pressable>
      )}
      {isOpened &&
        otherActions.map((action, index) => (
          <AnimatedItem
            key={action.text}
            action={action}
            index={index}
            color={color}
            bottom={rowBottom}
            onPress={() => run(action)}
          />
        ))}
      <View style={[styles.row, { bottom: rowBottom }]}>
        {isOpened && (
          <Animated.View entering={FadeIn.duration(200)} aria-hidden>
            <HapticTouchable focusable={false} disabled={isLoading} onPress={main.onRun}>
              <DialLabel isDimmed={isLoading}>{mainAction.text}</DialLabel>
            </HapticTouchable>
          </Animated.View>
        )}
        {isOpened ? (
          <OpenDialButton {...main} />
        ) : (
          <DialPill {...main} isShrunk={initiallyShrinked} onOpen={() => setIsOpened(true)} />
        )}
      </View>
    </View>
  );
}

/**
 * The holder is as tall as the window. With `box-none` it takes no touches itself, otherwise it
 * would block the screen below even while the menu is closed. The item style in `AnimatedItem`
 * repeats the 16 points on the right, so change both together.
 */
const styles = StyleSheet.create({
  holder: { position: 'absolute', left: 0, bottom: 0, width: '100%', zIndex: 99, pointerEvents: 'box-none' },
  veil: { position: 'absolute', inset: 0, cursor: 'auto' },
  row: { position: 'absolute', right: 16, flexDirection: 'row', alignItems: 'center', gap: 10 },
});
