import { StyleSheet } from 'react-native';
import { Icon, Text, View } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { formatDate, formatDateString } from '@/core/format';

export function EditDate({ date, size }: { date: string | null | undefined; size: number }) {
  const { colors } = useThemeContext();
  const { language } = useLanguageContext();

  const text = formatDateString(formatDate(date), language);
  if (!text) return null;
  return (
    <View style={styles.line}>
      <Icon name="calendar" size={size} color={colors.textLight} />
      <Text size={size} color={colors.textLight}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ line: { flexDirection: 'row', alignItems: 'center', gap: 7 } });
