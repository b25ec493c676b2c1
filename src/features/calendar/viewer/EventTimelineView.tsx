/*
 * Draws the card that sums up when an event takes place. The texts and icons come ready from
 * `timelineFacts`, and this code only arranges them: status badges on top, then one row per fact.
 * The status also decides the colour of the whole card. Time is measured against the `now` that
 * the caller passes, so the card does not advance by itself.
 */
import { StyleSheet } from 'react-native';
import { Icon, sharedStyles, Text, View, withOpacity } from '@/components';
import { useLanguageContext, useThemeContext, useTimezoneContext } from '@/contexts';
import type { CalendarEventItem } from '@/core/records/calendarEvent';
import { alarmFacts, dateFact, type Fact, statusOf, zoneFacts } from './timelineFacts';

/** Where an event stands in time: its status, its date, its zones and its alarms. */
export function EventTimelineView({ event, now }: { event: CalendarEventItem; now: Date }) {
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();
  const { timezoneInfo } = useTimezoneContext();
  const wording = { t, code: language.code };
  const status = statusOf(event, now, wording);
  // The status names a colour of the theme rather than a value. The border, the badges and the
  // icons of the facts share it.
  const color = colors[status.color];
  // The date must stay first, because the row at index 0 is the one drawn in semi-bold. The zones
  // give one or two rows, and the alarms may give none.
  const facts = [dateFact(event, wording), ...zoneFacts(event, timezoneInfo, t), ...alarmFacts(event, wording)];

  return (
    <View backgroundColor={colors.backgroundSecond} borderColor={color} style={styles.card}>
      <View style={styles.badges}>
        <Badge {...status.badge} color={color} />
        {status.time && <Badge {...status.time} color={color} />}
      </View>
      {facts.map(({ icon, text, detail }, index) => (
        <View key={index} style={styles.fact}>
          <Icon name={icon} size={16} color={color} />
          <View style={sharedStyles.flex1}>
            <Text size={14} weight={index === 0 ? 'semiBold' : 'regular'}>
              {text}
            </Text>
            {!!detail && (
              <Text size={13} color={colors.textLight}>
                {detail}
              </Text>
            )}
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * The background is the text's own colour at 15 percent opacity, so one colour is enough for each
 * status.
 */
function Badge({ icon, text, color }: Fact & { color: string }) {
  return (
    <View backgroundColor={withOpacity(color, 0.15)} style={styles.badge}>
      <Icon name={icon} size={13} color={color} />
      <Text size={13} weight="semiBold" color={color}>
        {text}
      </Text>
    </View>
  );
}

/**
 * A badge's radius is half its height, 13 of 26, which makes its ends round.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderRadius: 12, borderLeftWidth: 4 },
  badges: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
  badge: { flexDirection: 'row', alignItems: 'center', gap: 5, height: 26, paddingHorizontal: 10, borderRadius: 13 },
  fact: { flexDirection: 'row', gap: 10 },
});
