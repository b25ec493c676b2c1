import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Icon, Text, type TextInputProps, TouchableOpacity, useSpoken, View } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import type { Colors } from '@/core/theme/palette';
import type { Channel } from '../code/channels';
import { CodeCheckSheet } from './CodeCheckSheet';
import { useCodeCheck } from './useCodeCheck';
import type { VerifiedField } from './useVerifiedField';

/** What the e-mail and the phone input have in common. Further props go to the text field. */
export interface VerifiedInputProps extends Omit<TextInputProps, 'value' | 'onChangeText'> {
  /**
   * Receives whether the value counts as verified. Without this function the field neither looks a new value up among
   * the accounts nor offers to verify it by a code.
   */
  onVerified?: (isVerified: boolean) => void;
  /** If false, the field still checks and reports its value, but draws no required mark, red border or warning. */
  showValidationWarning?: boolean;
  innerReturnKeyType?: TextInputProps['returnKeyType'];
  innerSubmitEditing?: () => void;
}

export function borderColorOf(field: VerifiedField, showsWarning: boolean, colors: Colors): string {
  if (field.offersCode) return colors.yellow;
  return field.warning && showsWarning ? colors.red : colors.borderSecond;
}

/** Keeps a field's text from running under the Verify pill, which lies over the field's right end. */
export const besidePill = { paddingRight: 0, marginRight: 82 } as const;

interface FrameProps {
  field: VerifiedField;
  channel: Channel;
  /** The address or number that the code is sent to. `text` is how the field shows it. */
  value: string;
  text: string;
  showsWarning: boolean;
  editable: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Lays the Verify pill and the warning over a field, and hosts the sheet that the pill opens. */
export function VerifiedFieldFrame({ field, channel, value, text, showsWarning, editable, ...props }: FrameProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const codeCheck = useCodeCheck(channel, value, field.markVerified);
  const warning = field.warning && showsWarning && text !== '' ? t.locale[field.warning] : undefined;
  useSpoken(warning);

  return (
    <View style={props.style}>
      {props.children}
      {field.offersCode && (
        <TouchableOpacity
          aria-label={t.locale[channel.title]}
          backgroundColor={colors.yellow}
          disabled={!editable}
          onPress={codeCheck.open}
          style={styles.pill}
        >
          <Icon name="shield-check" size={12} color={colors.alwaysBlack} />
          <Text size={11} weight="semiBold" color={colors.alwaysBlack}>
            {t.locale.verify_phone_short}
          </Text>
        </TouchableOpacity>
      )}
      {warning && (
        <View role="alert" backgroundColor={colors.red} style={styles.bubble}>
          <Text size={10} weight="semiBold" color={colors.alwaysWhite}>
            {warning}
          </Text>
        </View>
      )}
      <CodeCheckSheet codeCheck={codeCheck} address={text} />
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    right: 5,
    bottom: 10,
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingHorizontal: 6,
    borderRadius: 8,
  },
  bubble: {
    position: 'absolute',
    right: 12,
    bottom: -4,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 8,
    pointerEvents: 'none',
  },
});
