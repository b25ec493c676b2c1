import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';
import { useThemeContext } from '@/contexts';
import { withOpacity } from '../styles/colors';
import { TutorialCard, type TutorialCardProps } from './TutorialCard';
import { frameOf, type Size } from './tutorialStep';

/** The space above and below the card. */
const CARD_MARGIN = 20;

interface TutorialOverlayProps extends TutorialCardProps {
  /** Size of the parent, all of which the overlay covers. */
  size: Size;
  /** The position of the box that holds the card and its margin. */
  cardPosition: { top: number } | { bottom: number };
}

/** A guided tour. It dims its parent, takes every touch, and frames and explains one control after the other. */
export function TutorialOverlay({ size, cardPosition, ...card }: TutorialOverlayProps) {
  const { colors } = useThemeContext();
  const opacity = useSharedValue(0);
  const scale = useSharedValue(1);
  const step = card.steps[card.index];
  const area = step?.highlightArea;

  useEffect(() => {
    opacity.set(withTiming(1, { duration: 300 }));
    scale.set(withRepeat(withTiming(1.2, { duration: 1000 }), -1, true));
  }, [opacity, scale]);

  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const pulse = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));

  return (
    <Animated.View
      role="dialog"
      // `aria-modal` works in browsers, `accessibilityViewIsModal` on iOS.
      aria-modal
      accessibilityViewIsModal
      aria-label={step?.title}
      testID="tutorial"
      onStartShouldSetResponder={() => true}
      style={[styles.overlay, { backgroundColor: withOpacity(colors.realBlack, 0.5) }, fade]}
    >
      {area && (
        <Animated.View
          style={[
            styles.frame,
            frameOf(area, size),
            { borderColor: colors.tavorinRed, borderRadius: area.borderRadius ?? 12 },
            pulse,
          ]}
        />
      )}
      <View style={[styles.cardHolder, cardPosition]}>
        <TutorialCard {...card} />
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  overlay: { position: 'absolute', inset: 0, zIndex: 10_000, overflow: 'hidden' },
  frame: { position: 'absolute', borderWidth: 3 },
  cardHolder: { position: 'absolute', left: 0, right: 0, alignItems: 'center', paddingVertical: CARD_MARGIN },
});
