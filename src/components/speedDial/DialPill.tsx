/*
 * Draws the main action in two forms, a pill while the menu is closed and a circle while it is
 * open, with a common glyph and common styles. The pill's width follows from two shared values:
 * the resting width, which the label's layout reports, and the degree of narrowing, which comes
 * from scrolling or is fixed. Both are read in animated styles, so scrolling needs no new render.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, useDerivedValue, useSharedValue } from 'react-native-reanimated';
import { useLanguageContext, useThemeContext } from '@/contexts';
import type { ActionButtonItem } from '@/core/actions';
import { HapticTouchable } from '../buttons/HapticTouchable';
import { PILL_HEIGHT, PillSeparator } from '../buttons/Pill';
import { useCollapse } from '../controls/scroll/useCollapse';
import { Icon } from '../icons/Icon';
import { dropShadow } from '../styles/colors';
import { DialLabel } from './DialLabel';

/** The pill's width when it shows only the glyph and the chevron. */
const SCROLLED_WIDTH = 104;
/**
 * Covers the 53 points left of the label, the 52 of the chevron and a gap of 15. A label of 100
 * points thus makes the pill 220 wide.
 */
const WIDTH_BESIDE_LABEL = 120;
/**
 * Holds until the label's first layout. The measured width then replaces it at once, without
 * animation.
 */
const UNMEASURED_WIDTH = 200;
/**
 * Leaves 15 points after the glyph, which ends at 18 + 20 = 38. The narrowed pill has 104 - 52 =
 * 52 points for this part, so the label then starts just outside it and is clipped.
 */
const LABEL_LEFT = 53;
const CHEVRON_WIDTH = 52;

interface MainActionProps {
  action: ActionButtonItem;
  color: string;
  isLoading: boolean;
  onRun: () => void;
}

/**
 * The label has an absolute position, so swapping the icon for the spinner doesn't move it.
 */
function MainGlyph({ action, isLoading }: Pick<MainActionProps, 'action' | 'isLoading'>) {
  const { colors } = useThemeContext();
  return isLoading ? (
    <ActivityIndicator color={colors.white} />
  ) : (
    <Icon name={action.icon} size={20} color={colors.white} />
  );
}

/** The pill while the menu is closed. It narrows and its label fades as the screen's list scrolls down. */
export function DialPill({
  action,
  color,
  isLoading,
  isShrunk,
  onRun,
  onOpen,
}: MainActionProps & { isShrunk: boolean; onOpen: () => void }) {
  const { colors, windowWidth } = useThemeContext();
  const { labels } = useLanguageContext();
  const collapse = useCollapse();
  const restingWidth = useSharedValue(UNMEASURED_WIDTH);

  // From 0, at full width, to 1, fully narrowed. A pill that is always narrow ignores the scroll
  // position.
  const narrowing = useDerivedValue(() => (isShrunk ? 1 : collapse.get()));
  // With a resting width of 220, a value of 0.5 gives 162. `interpolate` goes on beyond its range
  // by default, so the input has to stay between 0 and 1.
  const pillWidth = useAnimatedStyle(() => ({
    width: interpolate(narrowing.get(), [0, 1], [restingWidth.get(), SCROLLED_WIDTH]),
  }));
  const labelOpacity = useAnimatedStyle(() => ({ opacity: 1 - narrowing.get() }));

  // The label's box also limits long texts. In a window of 390 points it is 238 wide, so the pill
  // grows to at most 358 and leaves 32 points of the window free.
  return (
    <Animated.View
      testID="speed-dial"
      style={[
        styles.pill,
        { backgroundColor: color },
        dropShadow(colors.shadow, { opacity: 0.2, radius: 3, offset: 6 }),
        pillWidth,
      ]}
    >
      <HapticTouchable
        aria-label={action.text}
        aria-busy={isLoading}
        disabled={isLoading}
        onPress={onRun}
        style={styles.main}
      >
        <MainGlyph action={action} isLoading={isLoading} />
        {/* This view is wider than the pill, so that the label keeps its full width while the pill narrows. */}
        <Animated.View style={[styles.label, { width: windowWidth - WIDTH_BESIDE_LABEL - 32 }, labelOpacity]}>
          <DialLabel
            color={colors.white}
            isDimmed={isLoading}
            onLayout={({ nativeEvent }) => restingWidth.set(nativeEvent.layout.width + WIDTH_BESIDE_LABEL)}
          >
            {action.text}
          </DialLabel>
        </Animated.View>
      </HapticTouchable>
      <HapticTouchable
        aria-label={labels.moreActions}
        aria-expanded={false}
        hitSlop={0}
        onPress={onOpen}
        style={styles.chevron}
      >
        <PillSeparator color={colors.white} style={styles.separator} />
        <Icon name="chevron-up-br" size={24} color={colors.white} />
      </HapticTouchable>
    </Animated.View>
  );
}

/** While the menu is open, this circle replaces the pill. A press on it runs the main action. */
export function OpenDialButton({ action, color, isLoading, onRun }: MainActionProps) {
  // The circle has no text of its own, so `aria-label` names the action.
  return (
    <View style={[styles.pill, styles.circle, { backgroundColor: color }]}>
      <HapticTouchable
        aria-label={action.text}
        aria-busy={isLoading}
        disabled={isLoading}
        onPress={onRun}
        style={styles.centre}
      >
        <MainGlyph action={action} isLoading={isLoading} />
      </HapticTouchable>
    </View>
  );
}

/**
 * `label` is a row so that the text is only as wide as its content. In a column it would stretch,
 * and `onLayout` would report the width of the box instead.
 */
const styles = StyleSheet.create({
  pill: { height: PILL_HEIGHT, borderRadius: PILL_HEIGHT / 2, flexDirection: 'row' },
  circle: { width: PILL_HEIGHT },
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  main: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingLeft: 18, overflow: 'hidden' },
  label: { position: 'absolute', left: LABEL_LEFT, flexDirection: 'row' },
  chevron: { width: CHEVRON_WIDTH, paddingRight: 5, alignItems: 'center', justifyContent: 'center' },
  separator: { position: 'absolute', left: 0, top: 4, marginHorizontal: 0 },
});
