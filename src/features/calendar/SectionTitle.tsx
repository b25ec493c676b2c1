import { StyleSheet, View } from 'react-native';
import { Icon, Text } from '@/components';
import { useThemeContext } from '@/contexts';
import type { IconName } from '@/core/icons';

export function SectionTitle({ title, icon }: { title: string; icon: IconName }) {
  const { colors } = useThemeContext();

  return (
    <View style={styles.row}>
      <Icon name={icon} size={18} color={colors.tavorinBlue} />
      <Text role="heading" type="h3" style={styles.title}>
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flexShrink: 1 },
});
