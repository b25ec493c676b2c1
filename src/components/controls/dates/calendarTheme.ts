import type { CalendarProps } from 'react-native-calendars';
import type { Colors } from '@/core/theme/palette';
import { fontFamilies, weights } from '../../styles/fonts';

/** The look of every month calendar. The calendar views read it once, so give them the theme's name as their key. */
export function calendarTheme(colors: Colors) {
  return {
    backgroundColor: colors.background,
    calendarBackground: colors.background,
    textSectionTitleColor: colors.text,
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
    textDayHeaderFontFamily: fontFamilies.semiBold,
    textDayHeaderFontWeight: weights.semiBold,
    textDayHeaderFontSize: 14,
  } satisfies CalendarProps['theme'];
}
