import dayjs from 'dayjs';
import { StyleSheet } from 'react-native';
// The package's index would also import its other views, and with them moment and all of lodash.
import Calendar, { type CalendarProps } from 'react-native-calendars/src/calendar';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useThemeContext } from '@/contexts';
import { useToday } from '@/core/device';
import type { Colors } from '@/core/theme/palette';
import { View } from '../../primitives/View';
import { SheetList } from '../sheet/SheetList';
import { calendarTheme } from './calendarTheme';
import { type DateRangeValue, dayOf, daysOfMonth } from './dateRange';

/** The height of a month with six weeks. All months have it, so that the list can open at any of them. */
const MONTH_HEIGHT = 376;

export type DayMarking = NonNullable<CalendarProps['markedDates']>[string];

export interface MonthListProps {
  /** How many months are shown before and after the current one. */
  pastMonths: number;
  futureMonths: number;
  /** The first and the last day that can be tapped. */
  minDate?: string;
  maxDate?: string;
  firstDay: 0 | 1;
  /** Called only for the days of the months on screen. */
  markingOf: (day: string) => DayMarking | undefined;
  onDayPress: (day: string) => void;
  showsScrollIndicator?: boolean;
  /** Draws each day, in place of the calendar's own day component. */
  dayComponent?: CalendarProps['dayComponent'];
}

/** Scrolling months for choosing a range of days, inside a sheet. It opens at the current month. */
export function MonthList({ pastMonths, futureMonths, showsScrollIndicator = true, ...month }: MonthListProps) {
  const { colors } = useThemeContext();
  const insets = useSafeAreaInsets();
  const current = dayjs(useToday()).startOf('month');
  const months = Array.from({ length: pastMonths + 1 + futureMonths }, (_, index) =>
    dayOf(current.add(index - pastMonths, 'month')),
  );

  return (
    <View backgroundColor={colors.background} style={styles.fill}>
      <SheetList
        data={months}
        keyExtractor={(start) => start}
        initialScrollIndex={pastMonths}
        showsVerticalScrollIndicator={showsScrollIndicator}
        contentContainerStyle={{ paddingBottom: insets.bottom }}
        renderItem={({ item }) => <Month start={item} {...month} />}
      />
    </View>
  );
}

function Month({
  start,
  markingOf,
  onDayPress,
  ...limits
}: Omit<MonthListProps, 'pastMonths' | 'futureMonths'> & { start: string }) {
  const { colors, theme } = useThemeContext();
  const markedDates: Record<string, DayMarking> = {};
  for (const day of daysOfMonth(start)) {
    const marking = markingOf(day);
    if (marking) markedDates[day] = marking;
  }

  return (
    <Calendar
      // The calendar reads its month and theme only when it mounts, so a change of either needs a new key.
      key={`${start} ${theme}`}
      {...limits}
      testID="month"
      current={start}
      theme={calendarTheme(colors)}
      markingType="period"
      markedDates={markedDates}
      hideArrows
      hideExtraDays
      disableMonthChange
      disableAllTouchEventsForDisabledDays
      onDayPress={({ dateString }) => onDayPress(dateString)}
      style={styles.month}
    />
  );
}

/** How a day looks as part of a chosen range. */
export function periodMarking(
  day: string,
  { startDate, endDate }: DateRangeValue,
  colors: Colors,
): DayMarking | undefined {
  if (day < startDate || day > endDate) return undefined;
  const [startingDay, endingDay] = [day === startDate, day === endDate];
  if (startingDay || endingDay) return { startingDay, endingDay, color: colors.tavorinBlue, textColor: colors.white };
  return { color: `${colors.tavorinBlue}30`, textColor: colors.text };
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  month: { height: MONTH_HEIGHT, paddingLeft: 15, paddingRight: 15 },
});
