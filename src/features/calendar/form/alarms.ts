import type { SelectOption } from '@/core/options';
import type { LanguageFile } from '@/locales';

// An event's alarms are minutes before its start, nearest first. The form edits only the second.

const OFF = -1;

const alarmOptionList = ({ locale }: LanguageFile): SelectOption<number>[] => [
  { value: OFF, label: locale.off },
  { value: 0, label: locale.at_time_of_event },
  { value: 5, label: locale.five_minutes_before },
  { value: 10, label: locale.ten_minutes_before },
  { value: 15, label: locale.fifteen_minutes_before },
  { value: 30, label: locale.thirty_minutes_before },
  { value: 60, label: locale.one_hour_before },
  { value: 120, label: locale.two_hours_before },
  { value: 1440, label: locale.one_day_before },
];

export const orderedAlarms = (alarms: readonly number[]) => [...new Set(alarms)].sort((a, b) => a - b);

export const secondAlarmOptions = (alarms: readonly number[], t: LanguageFile) =>
  alarmOptionList(t).filter(({ value }) => value !== (alarms[0] ?? OFF));

export function withSecondAlarm(alarms: readonly number[], minutes: number): number[] {
  const others = alarms.filter((_, index) => index !== 1);
  return orderedAlarms(minutes === OFF ? others : [...others, minutes]);
}
