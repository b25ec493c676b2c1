import { StyleSheet } from 'react-native';
import { useThemeContext } from '@/contexts';
import type { IconName } from '@/core/icons';
import { RoundButton, type RoundButtonProps } from '../../buttons/RoundButton';
import { useIconLabel } from '../../buttons/useIconLabel';

const TOUCH_MARGIN = 5;

export interface SheetButtonProps
  extends Partial<
    Pick<RoundButtonProps, 'label' | 'iconColor' | 'backgroundColor' | 'isLoading' | 'disabled' | 'style'>
  > {
  iconName: IconName;
  onPress?: () => void;
}

/** The round button of a sheet's header. */
export function SheetButton({ label, iconColor, backgroundColor, onPress, style, ...props }: SheetButtonProps) {
  const { colors } = useThemeContext();
  const labelOf = useIconLabel();

  return (
    <RoundButton
      {...props}
      label={labelOf(props.iconName, label)}
      diameter={37}
      iconSize={16}
      iconColor={iconColor ?? colors.filterHeader}
      backgroundColor={backgroundColor ?? colors.iconBackground}
      hitSlop={TOUCH_MARGIN}
      onPress={() => onPress?.()}
      style={[styles.button, style]}
    />
  );
}

const styles = StyleSheet.create({ button: { margin: TOUCH_MARGIN } });
