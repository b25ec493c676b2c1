import { StyleSheet } from 'react-native';
import { Icon, Text, View } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { formatDate, formatDateString } from '@/core/format';
import type { Article } from './api';

export function useEditDate({ lastEditDate }: Article): string {
  const { language } = useLanguageContext();
  return formatDateString(formatDate(lastEditDate), language);
}

export function EditDate({ article, size }: { article: Article; size: number }) {
  const { colors } = useThemeContext();
  const text = useEditDate(article);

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
