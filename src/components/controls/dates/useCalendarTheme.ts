import type { Theme } from 'react-native-calendars/src/types';
import { useThemeContext } from '@/contexts';
import { fontFamilies, weights } from '../../styles/fonts';
import { calendarTheme } from './calendarTheme';

/** Returns the themes of the library's calendar views: the months, the day timeline and the expandable strip. */
export function useCalendarTheme() {
  const { colors } = useThemeContext();
  const months: Theme = calendarTheme(colors);
  const { backgroundSecond, borderSecond, tavorinRed, text } = colors;

  const timelineTheme: Theme = {
    ...months,
    timelineContainer: { backgroundColor: backgroundSecond },
    contentStyle: { backgroundColor: backgroundSecond },
    nowIndicatorLine: { backgroundColor: tavorinRed },
    nowIndicatorKnob: { backgroundColor: tavorinRed },
    timeLabel: { color: text, fontFamily: fontFamilies.regular, fontWeight: weights.regular },
    line: { backgroundColor: borderSecond },
    verticalLine: { backgroundColor: borderSecond },
    event: { borderWidth: 0, borderRadius: 8 },
  };

  return {
    calendarTheme: months,
    timelineTheme,
    expandableTheme: { ...months, backgroundColor: backgroundSecond, calendarBackground: backgroundSecond },
    expandableThemeWithKnob: months,
    dateRangeTheme: months,
  };
}
