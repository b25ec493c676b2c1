import type { DateTimePickerProps } from './interface';

/**
 * Moves a picked value to within the limits. The system's picker limits only the day, so on the last day the user can
 * choose a time after the limit.
 */
export function withinLimits(value: Date, limits: Pick<DateTimePickerProps, 'minimumDate' | 'maximumDate'>): Date {
  const { minimumDate = value, maximumDate = value } = limits;
  if (value < minimumDate) return minimumDate;
  return value > maximumDate ? maximumDate : value;
}
