import dayjs from 'dayjs';
import localeData from 'dayjs/plugin/localeData';
import { useLayoutEffect } from 'react';
import { getLocale } from 'react-native-calendars/src/dateutils';
import { useLanguageContext } from '@/contexts';
import { dayjsIn } from '@/core/format';

dayjs.extend(localeData);

const namesIn = (code: string) => dayjsIn(code).localeData();

/** Makes dayjs and all calendar views use the app's language. Returns the first day of the week, where 0 is Sunday. */
export function useCalendarLocale(): 0 | 1 {
  const { language, t } = useLanguageContext();
  const { code } = language;
  const today = t.locale.value_today;

  useLayoutEffect(() => {
    const names = namesIn(code);
    dayjs.locale(code);
    // The month view takes its names from this table.
    Object.assign(getLocale(), {
      monthNames: names.months(),
      monthNamesShort: names.monthsShort(),
      dayNames: names.weekdays(),
      dayNamesShort: names.weekdaysShort(),
      today,
    });
  }, [code, today]);

  return namesIn(code).firstDayOfWeek() === 0 ? 0 : 1;
}
