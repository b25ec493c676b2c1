import type { DateTimePickerProps } from './interface';

/** A picker that limits days still lets any time of the last day through. */
export function withinLimits(value: Date, limits: Pick<DateTimePickerProps, 'minimumDate' | 'maximumDate'>): Date {
  const { minimumDate = value, maximumDate = value } = limits;
  if (value < minimumDate) return minimumDate;
  return value > maximumDate ? maximumDate : value;
}
