import { ActivityIndicator, StyleSheet } from 'react-native';
import { Icon, Note, Text, TouchableOpacity, View } from '@/components';
import { useThemeContext } from '@/contexts';
import type { IconName } from '@/core/icons';

export interface SettingRowProps {
  name: string;
  /** A second line under the name. */
  description?: string;
  value?: string;
  /**
   * The icon at the end of the row, or `null` for none. The default is a chevron, which means that the row opens a
   * screen.
   */
  icon?: IconName | null;
  /** Shows a spinner in place of the value and the icon, and ignores taps. */
  isBusy?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

export function SettingRow({
  name,
  description,
  value,
  icon = 'chevron-right',
  isBusy = false,
  disabled = false,
  onPress,
}: SettingRowProps) {
  const { colors } = useThemeContext();

  return (
    <TouchableOpacity
      aria-label={name}
      aria-valuetext={[description, !isBusy && value].filter(Boolean).join(', ')}
      aria-busy={isBusy}
      disabled={disabled || isBusy}
      onPress={onPress}
      style={[styles.row, (disabled || isBusy) && styles.dimmed]}
    >
      <View style={styles.texts}>
        <Text type="label">{name}</Text>
        {description ? <Note>{description}</Note> : null}
      </View>
      {isBusy && <ActivityIndicator size="small" color={colors.textLight} />}
      {!isBusy && !!value && (
        <Text color={colors.textLight} numberOfLines={1} style={styles.value}>
          {value}
        </Text>
      )}
      {!isBusy && icon && <Icon name={icon} color={colors.textLight} />}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 28, flexDirection: 'row', alignItems: 'center', gap: 8 },
  dimmed: { opacity: 0.6 },
  texts: { flex: 1, gap: 2 },
  value: { maxWidth: 150 },
});
