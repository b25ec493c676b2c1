import { StyleSheet, View } from 'react-native';
import { Divider, Icon, Text } from '@/components';
import { useLanguageContext, useThemeContext, useTimezoneContext } from '@/contexts';
import { useToday } from '@/core/device';
import { getTimezoneAbbreviation, toInstant } from '@/services/calendar/timezones';
import { clockOf, type EventTimeRange, isMultiDay } from '../dayMinutes';
import { foreignTimes, formatIn } from '../timeTexts';
import { Caption, Remark } from './PickerCard';
import { exactDuration, formatDateForDisplay } from './rangeTexts';

/** The range's dates and times and, below them, the same times in the event's own zone. */
export function TimeSummary({ range, timezone }: { range: EventTimeRange; timezone: string }) {
  const { t } = useLanguageContext();
  const { deviceTimezone } = useTimezoneContext().timezoneInfo;
  const foreign = foreignTimes(range, timezone, deviceTimezone);

  return (
    <>
      {isMultiDay(range) ? <SeveralDays range={range} /> : <OneDay range={range} />}
      {foreign && (
        <>
          <Divider />
          <View style={styles.columns}>
            <View style={styles.column}>
              <Caption>{t.locale.editing_in}</Caption>
              <Text size={13}>{getTimezoneAbbreviation(deviceTimezone, toInstant(range.start))}</Text>
            </View>
            <View style={styles.column}>
              <Caption>{foreign.label}</Caption>
              <Text size={13}>{foreign.times}</Text>
            </View>
          </View>
        </>
      )}
    </>
  );
}

function OneDay({ range }: { range: EventTimeRange }) {
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();
  const texts = formatDateForDisplay(range, useToday(), t, language.code);

  return (
    <View style={styles.columns}>
      <View style={styles.column}>
        <Caption>{t.locale.p_date}</Caption>
        <Text type="h6">{texts.mainDate}</Text>
        <Remark>{texts.relativeTime}</Remark>
      </View>
      <View style={styles.column}>
        <Caption>{t.locale.time}</Caption>
        <View style={styles.times}>
          <Text type="h6">{texts.startTime}</Text>
          <Icon name="arrow-right" size={13} color={colors.textLight} />
          <Text type="h6">{texts.endTime}</Text>
        </View>
        <Remark>{`${t.locale.duration}: ${texts.durationText}`}</Remark>
      </View>
    </View>
  );
}

function SeveralDays({ range }: { range: EventTimeRange }) {
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();

  const date = (time: string) => (
    <View>
      <Text type="h6">{formatIn(language.code, time, 'DD.MM.YYYY')}</Text>
      <Remark>{formatIn(language.code, time, 'dddd')}</Remark>
    </View>
  );
  const clock = (caption: string, time: string) => (
    <View>
      <Remark>{caption}</Remark>
      <Text type="h6">{clockOf(time)}</Text>
    </View>
  );

  return (
    <View style={styles.columns}>
      <View style={styles.column}>
        <Caption>{t.locale.p_date}</Caption>
        {date(range.start)}
        <Icon name="arrow-down" size={13} color={colors.textLight} />
        {date(range.end)}
      </View>
      <View style={styles.column}>
        <Caption>{t.locale.time}</Caption>
        {clock(t.locale.starts, range.start)}
        <Icon name="chevron-down" size={13} color={colors.textLight} />
        {clock(t.locale.ends, range.end)}
        <Remark>{`${t.locale.duration}: ${exactDuration(range, t)}`}</Remark>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: 12 },
  column: { flex: 1, gap: 4, alignItems: 'flex-start' },
  times: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
