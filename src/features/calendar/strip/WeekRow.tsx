import { StyleSheet, View } from 'react-native';
import { Text, TouchableOpacity } from '@/components';
import { type DayMarks, type MarkedDates, useLanguageContext, useThemeContext } from '@/contexts';
import { useToday } from '@/core/device';
import { dotColorsOf, EventDots } from '../EventDots';
import { formatIn } from '../timeTexts';
import { SIDE_PADDING, WEEK_HEIGHT } from './sizes';
import { monthNumberOf } from './stripPages';

interface DayHandlers {
  isInert: boolean;
  onDayPress: (day: string) => void;
  onDayLongPress?: (day: string) => void;
}

interface WeekRowProps extends DayHandlers {
  days: readonly string[];
  markedDates: MarkedDates;
  /** The month that is shown. The days of other months are dimmed. */
  month?: number;
}

export function WeekRow({ days, markedDates, month, ...handlers }: WeekRowProps) {
  const today = useToday();

  return (
    <View style={styles.week}>
      {days.map((day) => (
        <Day
          key={day}
          {...handlers}
          day={day}
          marks={markedDates[day]}
          isToday={day === today}
          isDimmed={month !== undefined && monthNumberOf(day) !== month}
        />
      ))}
    </View>
  );
}

interface DayProps extends DayHandlers {
  day: string;
  marks?: DayMarks;
  isToday: boolean;
  isDimmed: boolean;
}

function Day({ day, marks, isToday, isDimmed, isInert, onDayPress, onDayLongPress }: DayProps) {
  const { colors } = useThemeContext();
  const { language } = useLanguageContext();
  const isSelected = marks?.selected ?? false;
  const plainColor = isDimmed ? colors.textDisabled : colors.text;
  const numberColor = isToday ? colors.tavorinRed : plainColor;
  // A red dot could not be seen on the red disc of the selected day.
  const dotColors = dotColorsOf(marks, colors).map((color) =>
    isSelected && color === colors.calendarOfficial ? colors.alwaysWhite : color,
  );

  return (
    <TouchableOpacity
      aria-label={formatIn(language.code, day, 'dddd, LL')}
      aria-selected={isSelected}
      disabled={isInert}
      hitSlop={0}
      onPress={() => onDayPress(day)}
      onLongPress={onDayLongPress && (() => onDayLongPress(day))}
      style={styles.day}
    >
      <View style={[styles.disc, isSelected && { backgroundColor: colors.tavorinRed }]}>
        <Text color={isSelected ? colors.alwaysWhite : numberColor}>{Number(day.slice(8))}</Text>
        <EventDots dotColors={dotColors} style={styles.dots} />
      </View>
    </TouchableOpacity>
  );
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  week: { height: WEEK_HEIGHT, flexDirection: 'row', paddingHorizontal: SIDE_PADDING },
  day: { ...centred, flex: 1 },
  disc: { ...centred, width: 38, height: 38, borderRadius: 19 },
  dots: { bottom: 5 },
});
