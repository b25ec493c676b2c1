import { StyleSheet } from 'react-native';
import { Icon, Text, TouchableOpacity, View } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';

interface AIItemProps {
  title: string;
  onPress: () => void;
  onDelete: () => void;
}

export function AIItem({ title, onPress, onDelete }: AIItemProps) {
  const { t } = useLanguageContext();
  const { colors } = useThemeContext();

  return (
    <View style={styles.row}>
      <TouchableOpacity aria-label={title} hitSlop={5} onPress={onPress} style={styles.title}>
        <Text numberOfLines={1} color={colors.textLight}>
          {title}
        </Text>
      </TouchableOpacity>
      <TouchableOpacity
        aria-label={`${t.locale.delete}: ${title}`}
        backgroundColor={colors.iconBackground}
        onPress={onDelete}
        style={styles.close}
      >
        <Icon name="close" size={14} color={colors.textLight} />
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingLeft: 50, paddingRight: 8 },
  title: { flex: 1, paddingVertical: 4 },
  close: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
});
