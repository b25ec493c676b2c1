import { StyleSheet } from 'react-native';
import { GradientIcon, Icon, Text, TouchableOpacity, View } from '@/components';
import { useThemeContext } from '@/contexts';
import type { IconName } from '@/core/icons';

interface DrawerItemProps {
  iconName: IconName;
  label: string;
  /** Shown as a badge when above 0. */
  notificationCount?: number;
  onPress: () => void;
}

export function DrawerItem({ iconName, label, notificationCount = 0, onPress }: DrawerItemProps) {
  const { colors } = useThemeContext();
  const hasBadge = notificationCount > 0;

  return (
    <TouchableOpacity
      aria-label={hasBadge ? `${label}, ${notificationCount}` : label}
      hitSlop={5}
      onPress={onPress}
      style={styles.row}
    >
      <View style={styles.iconBox}>
        {iconName === 'spark' ? (
          <GradientIcon name={iconName} size={22} />
        ) : (
          <Icon name={iconName} size={22} color={colors.textLight} />
        )}
        {hasBadge && (
          <View backgroundColor={colors.tavorinRed} style={styles.badge}>
            <Text type="tab" color={colors.alwaysWhite}>
              {notificationCount}
            </Text>
          </View>
        )}
      </View>
      <Text size={17} weight="semiBold" style={styles.label}>
        {label}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 2 },
  iconBox: { width: 50, height: 32, alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    top: 0,
    left: 27,
    minWidth: 16,
    height: 16,
    paddingHorizontal: 4,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { flex: 1 },
});
