import { StyleSheet, View } from 'react-native';
import { Divider, Icon, sharedStyles, Text } from '@/components';
import { useThemeContext } from '@/contexts';

const tableStatusIconList = {
  increase: { name: 'arrow-up', color: 'green' },
  equal: { name: 'minus-small-2', color: 'textLight' },
  decrease: { name: 'arrow-down', color: 'red' },
} as const;

interface ChangeRowProps {
  label: string;
  value: string;
  status?: keyof typeof tableStatusIconList;
}

export function ChangeRow({ label, value, status }: ChangeRowProps) {
  const { colors } = useThemeContext();
  const icon = status && tableStatusIconList[status];

  return (
    <>
      <Divider />
      <View role="listitem" style={styles.row}>
        <Text color={colors.textLight} style={sharedStyles.flex1}>
          {label}
        </Text>
        {icon && <Icon name={icon.name} size={18} color={colors[icon.color]} />}
        <Text weight="bold">{value}</Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 4 } });
