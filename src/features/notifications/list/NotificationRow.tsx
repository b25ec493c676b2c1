import { StyleSheet } from 'react-native';
import { Icon, Text, TouchableOpacity, View } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { formatTime } from '@/core/format';
import type { IconName } from '@/core/icons';
import { type NotificationRecord, NotificationTypes } from '@/core/records/notification';

const GLYPHS: Partial<Record<number, IconName>> = {
  [NotificationTypes.RealEstateValuesChanged]: 'valuations',
  [NotificationTypes.Alert]: 'alarm',
  [NotificationTypes.Contact]: 'phone-book',
  [NotificationTypes.TavorinProfile]: 'star',
};

export function NotificationRow({ row, onPress }: { row: NotificationRecord; onPress: () => void }) {
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();
  const text = (row.content || row.title || t.locale.notification).replace('🔔 ', '');
  const date = formatTime(language, row.createdDate);

  return (
    <TouchableOpacity
      testID="notification"
      aria-label={text}
      aria-valuetext={date}
      hitSlop={0}
      onPress={onPress}
      backgroundColor={row.isRead ? colors.background : colors.backgroundSecond}
      style={styles.row}
    >
      <View backgroundColor={colors.iconBackground} style={styles.disc}>
        <Icon name={GLYPHS[row.key ?? 0] ?? 'analysis'} />
      </View>
      <View borderColor={row.isRead ? colors.borderLight : 'transparent'} style={styles.texts}>
        {!!date && (
          <Text size={12} color={colors.textLight}>
            {date}
          </Text>
        )}
        <Text numberOfLines={3} weight={row.isRead ? 'regular' : 'medium'}>
          {text}
        </Text>
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingHorizontal: 16 },
  disc: { width: 42, height: 42, borderRadius: 21, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, gap: 4, paddingVertical: 14, borderBottomWidth: 1 },
});
