import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useThemeContext } from '@/contexts';
import type { IconName } from '@/core/icons';
import { haptics } from '@/platform/haptics';
import { Icon } from '../../icons/Icon';
import { TouchableOpacity } from '../../primitives/TouchableOpacity';
import { FIELD_HEIGHT } from '../fields/fieldStyles';

const REPEAT_MS = 100;

interface StepperProps {
  label: string;
  icon: IconName;
  disabled?: boolean;
  onStep: () => void;
}

/** A plus or minus button. It steps once on a tap, and repeatedly while it is held. */
export function Stepper({ label, icon, disabled, onStep }: StepperProps) {
  const { colors } = useThemeContext();
  const [isHeld, setIsHeld] = useState(false);
  const repeat = useEffectEvent(onStep);

  useEffect(() => {
    if (!isHeld || disabled) return;
    const timer = setInterval(() => repeat(), REPEAT_MS);
    return () => clearInterval(timer);
  }, [isHeld, disabled]);

  return (
    <TouchableOpacity
      aria-label={label}
      disabled={disabled}
      hitSlop={0}
      onPress={() => onStep()}
      onLongPress={() => {
        haptics.trigger('impactMedium');
        setIsHeld(true);
      }}
      onPressOut={() => setIsHeld(false)}
      backgroundColor={colors.backgroundSecond}
      style={styles.button}
    >
      <Icon name={icon} size={18} color={colors.inputIcon} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({ button: { width: FIELD_HEIGHT, alignItems: 'center', justifyContent: 'center' } });
