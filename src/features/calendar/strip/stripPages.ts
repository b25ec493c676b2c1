import dayjs from 'dayjs';
import { toDayText } from '@/services/calendar';
import { dayAt, dayNumberOf } from '../dayMinutes';

/** Every month is drawn with six weeks, so that the strip keeps its height from page to page. */
export const MONTH_WEEKS = 6;

/**
 * The number of days from the start of a week to its Thursday. Day 0, 1 January 1970, was a Thursday, so adding this
 * number to a day's makes every week begin at a multiple of 7.
 */
const weekShift = (firstDayOfWeek: number) => 4 - firstDayOfWeek;

// Weeks and months get consecutive numbers, which the pager uses as page numbers.

export const weekNumberOf = (day: string, firstDayOfWeek: number) =>
  Math.floor((dayNumberOf(day) + weekShift(firstDayOfWeek)) / 7);

export const monthNumberOf = (day: string) => Number(day.slice(0, 4)) * 12 + Number(day.slice(5, 7)) - 1;

export const daysOfWeek = (week: number, firstDayOfWeek: number) =>
  Array.from({ length: 7 }, (_, index) => dayAt(week * 7 - weekShift(firstDayOfWeek) + index));

export const firstWeekOf = (month: number, firstDayOfWeek: number) =>
  weekNumberOf(toDayText(new Date(Math.floor(month / 12), month % 12)), firstDayOfWeek);

/** The same weekday of the next or previous week, or the same day of the next or previous month. */
export const turnedDay = (day: string, unit: 'week' | 'month', direction: 1 | -1) =>
  toDayText(dayjs(day).add(direction, unit));
