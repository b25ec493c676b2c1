import { ActivityIndicator, StyleSheet } from 'react-native';
import { HapticTouchable, Icon, Text, View } from '@/components';
import { useThemeContext } from '@/contexts';
import type { Stat } from './sections';

export function StatCard({
  title,
  value,
  icon,
  color,
  isLoading,
  onPress,
}: Stat & { isLoading: boolean; onPress: () => void }) {
  const { colors } = useThemeContext();

  return (
    <HapticTouchable
      aria-label={isLoading ? title : `${title}: ${value}`}
      aria-busy={isLoading}
      activeOpacity={0.7}
      onPress={onPress}
      backgroundColor={colors.backgroundSecond}
      borderColor={colors.borderLight}
      style={styles.card}
    >
      <View backgroundColor={`${colors[color]}20`} style={styles.badge}>
        <Icon name={icon} size={22} color={colors[color]} />
      </View>
      <View style={styles.value}>
        {isLoading ? (
          <ActivityIndicator size="small" color={colors[color]} />
        ) : (
          <Text size={20} weight="bold" numberOfLines={1} adjustsFontSizeToFit>
            {value}
          </Text>
        )}
      </View>
      <Text size={14} color={colors.textLight}>
        {title}
      </Text>
    </HapticTouchable>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, flexBasis: '47%', alignItems: 'flex-start', padding: 12, borderRadius: 12, borderWidth: 0.5 },
  badge: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 20 },
  value: { height: 30, justifyContent: 'center', marginTop: 6 },
});
