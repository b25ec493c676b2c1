import dayjs from 'dayjs';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import PeriodDay from 'react-native-calendars/src/calendar/day/period';
import type { DateData } from 'react-native-calendars/src/types';
import { type DateRangeValue, type DayMarking, MonthList, periodMarking, useCalendarLocale } from '@/components';
import { useCalendarContext, useCalendarEvents, useThemeContext } from '@/contexts';
import { useToday } from '@/core/device';
import { toDayText } from '@/services/calendar';
import { dotColorsOf, EventDots } from '../EventDots';

/** The months around today, with the range filled in and the busy days dotted. */
export function RangeMonths({ range, onDayPress }: { range: DateRangeValue; onDayPress: (day: string) => void }) {
  const { colors } = useThemeContext();
  const { currentDate } = useCalendarContext();
  const { markedDates } = useCalendarEvents({ currentDate, mode: 'calendar' });
  const today = useToday();
  useCalendarLocale();

  function markingOf(day: string): DayMarking | undefined {
    const period = periodMarking(day, range, colors);
    const isFilled = period?.startingDay || period?.endingDay;
    const dots = dotColorsOf(markedDates[day], colors).map((color) => ({
      color: isFilled ? colors.alwaysWhite : color,
    }));
    return dots.length > 0 ? { ...period, dots } : period;
  }

  return (
    <MonthList
      pastMonths={12}
      futureMonths={24}
      minDate={toDayText(dayjs(today).subtract(1, 'year'))}
      maxDate={toDayText(dayjs(today).add(5, 'year'))}
      firstDay={1}
      showsScrollIndicator={false}
      dayComponent={DottedDay}
      markingOf={markingOf}
      onDayPress={onDayPress}
    />
  );
}

/** The calendar library can draw only one dot on a day of a range, so the dots are drawn here. */
function DottedDay({ date, ...day }: Omit<ComponentProps<typeof PeriodDay>, 'date'> & { date?: DateData }) {
  return (
    <View style={styles.day}>
      <PeriodDay {...day} date={date?.dateString} />
      <EventDots dotColors={day.marking?.dots?.map(({ color }) => color) ?? []} style={styles.dots} />
    </View>
  );
}

const styles = StyleSheet.create({
  day: { alignSelf: 'stretch' },
  dots: { bottom: 3 },
});
