import { haptics } from '@/platform/haptics';
import { TouchableOpacity, type TouchableOpacityProps } from '../primitives/TouchableOpacity';

/** A touchable that makes the phone vibrate lightly when pressed, as floating buttons do. */
export function HapticTouchable({ onPress, ...props }: TouchableOpacityProps) {
  return (
    <TouchableOpacity
      {...props}
      onPress={(event) => {
        haptics.trigger('impactLight');
        onPress?.(event);
      }}
    />
  );
}
