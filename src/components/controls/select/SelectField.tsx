import type { Ref } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { Icon } from '../../icons/Icon';
import { Text } from '../../primitives/Text';
import { TouchableOpacity, type TouchableOpacityProps } from '../../primitives/TouchableOpacity';
import { type AnyOption, dotColorOf } from '../choices/options';
import { FieldNote, REQUIRED_MARK } from '../fields/FieldLabel';
import { fieldStyles } from '../fields/fieldStyles';

const CHEVRON_SIZE = 16;
const CLEAR_WIDTH = 24;
const GAP = 8;
const PADDING = 16;

export interface SelectFieldProps {
  /** Shown while a single choice is empty. */
  placeholder?: string;
  /** Shown while a multiple choice is empty. @default "All" */
  defaultValueText?: string;
  isDisable?: boolean;
  isLoading?: boolean;
  /** Called by the clear button, which shows while something is chosen. The caller has to clear the choice. */
  onClearButton?: () => void;
  /** Shows the chevron. @default true */
  isIconVisible?: boolean;
  /** Colour of the placeholder and of the rows that aren't chosen. */
  textColor?: string;
}

interface Props extends SelectFieldProps {
  trigger: TouchableOpacityProps & { innerRef: Ref<View> };
  chosen: readonly AnyOption[];
  isMultiple: boolean;
  showsRequiredMark: boolean;
  size: number;
  style: StyleProp<ViewStyle>;
}

/** The closed box of a select. */
export function SelectField({ trigger, chosen, isMultiple, showsRequiredMark, size, style, ...props }: Props) {
  const { isDisable, isLoading, onClearButton, isIconVisible = true } = props;
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const isEmpty = chosen.length === 0;
  const canClear = !!onClearButton && !isEmpty && !isLoading;

  const emptyText = isMultiple ? (props.defaultValueText ?? t.locale.any) : props.placeholder;
  const text = isEmpty ? emptyText : chosen.map(({ label }) => label ?? '').join(', ');
  const enabledColor = isEmpty && !isMultiple ? (props.textColor ?? colors.textDark) : colors.text;
  // A choice that cannot be changed must still be readable.
  const disabledColor = isEmpty ? colors.textDisabled : colors.textLight;
  const color = isDisable ? disabledColor : enabledColor;

  return (
    <View>
      <TouchableOpacity
        {...trigger}
        aria-valuetext={text}
        style={[fieldStyles.box, styles.box, isMultiple && !isEmpty && styles.tall, style]}
      >
        {chosen.some(dotColorOf) ? (
          <DottedLabels options={chosen} size={size} dotSize={isMultiple ? 12 : 14} color={color} />
        ) : (
          <Text size={size} color={color} numberOfLines={1} style={styles.text}>
            {text}
          </Text>
        )}
        {showsRequiredMark && <FieldNote>{`${REQUIRED_MARK}   `}</FieldNote>}
        {canClear && <View style={styles.clearSpace} />}
        {isLoading && <ActivityIndicator color={colors.inputIcon} />}
        {isIconVisible && !isLoading && (
          <Icon name="chevron-down" size={CHEVRON_SIZE} color={isDisable ? colors.textDisabled : colors.inputIcon} />
        )}
      </TouchableOpacity>
      {/* Lies over the box and not inside it: a screen reader can't reach a button inside another. */}
      {canClear && (
        <TouchableOpacity
          aria-label={t.locale.clear}
          disabled={isDisable}
          hitSlop={GAP / 2}
          onPress={() => onClearButton()}
          style={[styles.clear, { right: PADDING + (isIconVisible ? CHEVRON_SIZE + GAP : 0) }]}
        >
          <Icon name="close" size={11} color={colors.inputIcon} />
        </TouchableOpacity>
      )}
    </View>
  );
}

function DottedLabels({
  options,
  size,
  dotSize,
  color,
}: {
  options: readonly AnyOption[];
  size: number;
  dotSize: number;
  color: string;
}) {
  return (
    <View style={styles.dotted}>
      {options.map((option, index) => (
        <View key={String(option.value)} style={styles.dottedLabel}>
          {!!dotColorOf(option) && <Icon name="circle-fill" size={dotSize} color={option.color} />}
          <Text size={size} color={color} numberOfLines={1} style={styles.shrink}>
            {option.label}
            {index < options.length - 1 && ', '}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: GAP, paddingHorizontal: PADDING },
  tall: { minHeight: 56 },
  text: { flexGrow: 1, flexShrink: 1 },
  shrink: { flexShrink: 1 },
  clearSpace: { width: CLEAR_WIDTH },
  clear: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: CLEAR_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dotted: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: 6,
    rowGap: 2,
    paddingVertical: 8,
  },
  dottedLabel: { flexDirection: 'row', alignItems: 'center', gap: 6, maxWidth: '100%' },
});
