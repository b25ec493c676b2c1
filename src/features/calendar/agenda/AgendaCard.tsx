import { StyleSheet } from 'react-native';
import { italicStyle, Text, TouchableOpacity, View, withOpacity } from '@/components';
import { type DayEvent, useLanguageContext, useThemeContext, useTimezoneContext } from '@/contexts';
import { extractUserNotes } from '@/services/calendar';
import { getTimezoneDisplayName } from '@/services/calendar/timezones';
import { agendaTexts } from './agendaTexts';

interface AgendaCardProps {
  event: DayEvent;
  onPress: () => void;
  onLongPress: () => void;
}

export function AgendaCard({ event, onPress, onLongPress }: AgendaCardProps) {
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();
  const { timezoneInfo } = useTimezoneContext();
  const { badge, times, date } = agendaTexts(event, t, language.code);
  const notes = extractUserNotes(event.summary);
  const detail = { size: 13, color: colors.textLight };
  const timezone =
    event.timezone && event.timezone !== timezoneInfo.deviceTimezone
      ? getTimezoneDisplayName(event.timezone, timezoneInfo)
      : '';

  return (
    <TouchableOpacity
      aria-label={[event.title, badge ?? times].filter(Boolean).join(', ')}
      aria-valuetext={[date, timezone, notes, event.location].filter(Boolean).join(', ')}
      hitSlop={0}
      onPress={onPress}
      onLongPress={onLongPress}
      backgroundColor={colors.backgroundSecond}
      borderColor={event.color}
      style={styles.card}
    >
      <Text type="h6" numberOfLines={1}>
        {event.title}
      </Text>
      {!!badge && (
        <View backgroundColor={withOpacity(event.color, 0.2)} style={styles.badge}>
          <Text size={11} weight="semiBold">
            {badge}
          </Text>
        </View>
      )}
      {!!times && <Text size={14}>{times}</Text>}
      {!!date && <Text {...detail}>{date}</Text>}
      {timezone !== '' && (
        <Text {...detail} style={italicStyle}>
          {timezone}
        </Text>
      )}
      {!!notes && (
        <Text {...detail} numberOfLines={1}>
          {notes}
        </Text>
      )}
      {!!event.location && <Text {...detail}>{event.location}</Text>}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { gap: 4, marginBottom: 10, padding: 14, borderLeftWidth: 4, borderRadius: 8 },
  badge: { alignSelf: 'flex-start', paddingHorizontal: 8, paddingVertical: 2, borderRadius: 6 },
});
