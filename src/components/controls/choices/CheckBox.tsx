import { Keyboard, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { useThemeContext } from '@/contexts';
import { Icon } from '../../icons/Icon';
import { Text } from '../../primitives/Text';
import { TouchableOpacity } from '../../primitives/TouchableOpacity';
import { View } from '../../primitives/View';
import { REQUIRED_MARK } from '../fields/FieldLabel';

export interface CheckBoxDescriptor {
  label?: string;
  /** A heading above the row. */
  head?: string;
  /** An underlined link before `label`. End it with a space when a label follows. */
  labelExtra?: string;
  labelExtraFunc?: () => void;
  state?: boolean;
  stateFunc?: (isTicked: boolean) => void;
  /** Runs after `stateFunc`. */
  onPressAfter?: (isTicked: boolean) => void;
  disabled?: boolean;
  isRequired?: boolean;
  iconColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** Style of the text line. */
  style?: StyleProp<TextStyle>;
  /** For screen readers, when there is no text beside the box. */
  'aria-label'?: string;
}

export function CheckBox({
  label,
  head,
  labelExtra,
  labelExtraFunc,
  state = false,
  stateFunc,
  onPressAfter,
  disabled = false,
  isRequired = false,
  iconColor,
  containerStyle,
  style,
  'aria-label': ariaLabel,
}: CheckBoxDescriptor) {
  const { colors } = useThemeContext();

  function toggle() {
    Keyboard.dismiss();
    if (disabled) return;
    stateFunc?.(!state);
    onPressAfter?.(!state);
  }

  return (
    <TouchableOpacity
      role="checkbox"
      aria-label={ariaLabel ?? ([labelExtra, label].join('') || head)}
      aria-checked={state}
      aria-disabled={disabled}
      // A phone's screen reader can't reach the link inside the row, so the row offers it as an action.
      accessibilityActions={labelExtra ? [{ name: 'openLink', label: labelExtra }] : undefined}
      onAccessibilityAction={labelExtraFunc}
      onPress={toggle}
      style={[styles.column, containerStyle]}
    >
      {!!head && <Text weight="semiBold">{head}</Text>}
      <View style={styles.row}>
        <View
          backgroundColor={disabled ? colors.inputDisabled : colors.inputBackground}
          borderColor={isRequired && !state ? colors.red : colors.borderSecond}
          style={styles.box}
        >
          {state && (
            <Icon name="check" size={13} color={disabled ? colors.textDisabled : (iconColor ?? colors.tavorinRed)} />
          )}
        </View>
        <Text color={disabled ? colors.textLight : colors.text} style={[styles.text, style]}>
          {isRequired && <Text size={8} color={colors.textDark}>{`${REQUIRED_MARK}  `}</Text>}
          {!!labelExtra && (
            <Text role="link" onPress={labelExtraFunc} style={styles.link}>
              {labelExtra}
            </Text>
          )}
          {label}
        </Text>
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  column: { gap: 5, flexGrow: 1, flexShrink: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 22 },
  box: { width: 25, height: 25, borderRadius: 3, borderWidth: 0.6, alignItems: 'center', justifyContent: 'center' },
  text: { flex: 1 },
  link: { textDecorationLine: 'underline' },
});
