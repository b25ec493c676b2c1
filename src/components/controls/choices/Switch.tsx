import { useEffect } from 'react';
import {
  ActivityIndicator,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, { interpolateColor, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useThemeContext } from '@/contexts';
import { haptics } from '@/platform/haptics';
import { Text } from '../../primitives/Text';
import { TouchableOpacity } from '../../primitives/TouchableOpacity';
import type { FontWeightName } from '../../styles/fonts';

const TRACK = { width: 43, height: 26, padding: 2 };
const THUMB_SIZE = TRACK.height - 2 * TRACK.padding;
const TRAVEL = TRACK.width - TRACK.height;

export interface SwitchProps {
  value?: boolean;
  onValueChange: (value: boolean) => void;
  label?: string;
  labelSize?: number;
  labelWeight?: FontWeightName;
  labelColor?: string;
  description?: string;
  descriptionSize?: number;
  descriptionWeight?: FontWeightName;
  descriptionColor?: string;
  descriptionStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** The switch is busy: it is dimmed, can't be pressed, and has a spinner in the thumb. */
  disabled?: boolean;
  /** The switch can't be used for a lasting reason. It is dimmed, but has no spinner. */
  isUnavailable?: boolean;
  /** Duration of the animations, in milliseconds. */
  duration?: number;
  /** For screen readers, when there is no `label`. */
  'aria-label'?: string;
}

export function Switch({
  value = false,
  onValueChange,
  label,
  labelSize = 16,
  labelWeight = 'semiBold',
  labelColor,
  description,
  descriptionSize = 14,
  descriptionWeight = 'regular',
  descriptionColor,
  descriptionStyle,
  containerStyle,
  disabled = false,
  isUnavailable = false,
  duration = 300,
  'aria-label': ariaLabel,
}: SwitchProps) {
  const { colors } = useThemeContext();
  const toggle = () => onValueChange(!value);

  return (
    <View style={[styles.row, containerStyle]}>
      {!!(label || description) && (
        <TouchableOpacity
          role="none"
          accessible={false}
          focusable={false}
          disabled={disabled || isUnavailable}
          onPress={toggle}
          style={styles.texts}
        >
          {!!label && (
            <Text size={labelSize} weight={labelWeight} color={labelColor}>
              {label}
            </Text>
          )}
          {!!description && (
            <Text
              size={descriptionSize}
              weight={descriptionWeight}
              color={descriptionColor ?? colors.textLight}
              style={descriptionStyle}
            >
              {description}
            </Text>
          )}
        </TouchableOpacity>
      )}
      <Pressable
        role="switch"
        aria-label={ariaLabel ?? label}
        aria-checked={value}
        disabled={disabled || isUnavailable}
        hitSlop={8}
        onPress={() => {
          haptics.trigger('impactLight');
          toggle();
        }}
      >
        <SwitchAnimated value={value} disabled={disabled} isUnavailable={isUnavailable} duration={duration} />
      </Pressable>
    </View>
  );
}

function SwitchAnimated({
  value,
  disabled,
  isUnavailable,
  duration,
}: Required<Pick<SwitchProps, 'value' | 'disabled' | 'isUnavailable' | 'duration'>>) {
  const { colors } = useThemeContext();
  const { green100: on, textDisabled: off } = colors;
  const position = useTimed(value ? 1 : 0, duration);
  const opacity = useTimed(disabled || isUnavailable ? 0.5 : 1, duration);

  const track = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    backgroundColor: interpolateColor(position.get(), [0, 1], [off, on]),
  }));
  const thumb = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateX: position.get() * TRAVEL }],
  }));

  return (
    <Animated.View style={[styles.track, track]}>
      <Animated.View style={[styles.thumb, { backgroundColor: colors.alwaysWhite }, thumb]} />
      {disabled && <ActivityIndicator color={colors.alwaysWhite} style={[styles.spinner, value && styles.spinnerOn]} />}
    </Animated.View>
  );
}

/** Returns an animated value that starts at `target`, and moves to each later `target`. */
function useTimed(target: number, duration: number) {
  const current = useSharedValue(target);
  useEffect(() => current.set(withTiming(target, { duration })), [current, target, duration]);
  return current;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  texts: { flex: 1, gap: 5, marginRight: 10 },
  track: { ...TRACK, borderRadius: TRACK.height / 2 },
  thumb: { width: THUMB_SIZE, height: THUMB_SIZE, borderRadius: THUMB_SIZE / 2 },
  spinner: {
    position: 'absolute',
    left: 0,
    top: 0,
    width: TRACK.height,
    height: TRACK.height,
    transform: [{ scale: 0.7 }],
  },
  spinnerOn: { left: TRAVEL },
});
