import type { ReactNode } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { Icon, Text, TouchableOpacity } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';

interface PickerCardProps {
  label: string;
  /** What the card shows, for screen readers. */
  valueText: string;
  onPress: () => void;
  children: ReactNode;
}

/** The card that shows a picker's value and, when pressed, opens the picker's sheet. */
export function PickerCard({ label, valueText, onPress, children }: PickerCardProps) {
  const { colors } = useThemeContext();

  function open() {
    Keyboard.dismiss();
    onPress();
  }

  return (
    <TouchableOpacity
      aria-label={label}
      aria-valuetext={valueText}
      hitSlop={0}
      onPress={open}
      backgroundColor={colors.inputBackground}
      borderColor={colors.borderSecond}
      style={styles.card}
    >
      {children}
      <Icon name="chevron-down" size={16} color={colors.inputIcon} style={styles.chevron} />
    </TouchableOpacity>
  );
}

export function Caption({ children }: { children: string }) {
  const { colors } = useThemeContext();
  const { language } = useLanguageContext();

  return (
    <Text size={11} weight="semiBold" color={colors.textLight}>
      {children.toLocaleUpperCase(language.code)}
    </Text>
  );
}

export function Remark({ children }: { children: string }) {
  const { colors } = useThemeContext();

  return (
    <Text size={13} color={colors.textLight}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10, padding: 16, borderRadius: 12, borderWidth: 0.6 },
  chevron: { position: 'absolute', top: 12, right: 12 },
});
