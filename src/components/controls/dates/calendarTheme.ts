import type { TextStyle } from 'react-native';
import type { Theme } from 'react-native-calendars/src/types';
import type { Colors } from '@/core/theme/palette';
import { fontFamilies, weights } from '../../styles/fonts';

/** The look of every month calendar. A calendar reads it only when it mounts, so its `key` must name the theme. */
export function calendarTheme(colors: Colors) {
  return {
    backgroundColor: colors.background,
    calendarBackground: colors.background,
    dayTextColor: colors.text,
    arrowColor: colors.text,
    monthTextColor: colors.text,
    selectedDayBackgroundColor: colors.tavorinRed,
    selectedDayTextColor: colors.alwaysWhite,
    todayTextColor: colors.tavorinRed,
    todayBackgroundColor: 'transparent',
    textDisabledColor: colors.textDisabled,
    indicatorColor: colors.backgroundSecond,
    dotColor: colors.tavorinRed,
    selectedDotColor: colors.alwaysWhite,
    textDayFontFamily: fontFamilies.regular,
    textDayFontWeight: weights.regular,
    textDayFontSize: 15,
    textMonthFontFamily: fontFamilies.semiBold,
    textMonthFontWeight: weights.semiBold,
    textMonthFontSize: 16,
    // Replaces the library's own style, whose width of 32 points is too narrow for "dom.", the Spanish Sunday.
    'stylesheet.calendar.header': {
      dayHeader: {
        flex: 1,
        marginTop: 2,
        marginBottom: 7,
        textAlign: 'center',
        fontFamily: fontFamilies.semiBold,
        fontWeight: weights.semiBold,
        fontSize: 14,
        color: colors.text,
      },
    },
  } satisfies Theme & { 'stylesheet.calendar.header': { dayHeader: TextStyle } };
}
