import type { CalendarCategory, CategoryCalendarMap } from '@/core/records/calendarEvent';
import { settings } from '@/core/settings';
import { getStorageItem, setStorageItem } from '@/core/storage';
import type { LanguageFile } from '@/locales';
import { calendars } from '@/platform/calendars';
import {
  CALENDAR_CATEGORIES,
  CALENDAR_TYPES,
  DEFAULT_CATEGORY,
  getCalendarCategoryByColor,
  getCalendarTitleByCategory,
  PRODUCT_WORD,
} from './categories';
import { calculateCalendarScore, detectCalendarCategory } from './detection';

export const LIST_KEY = 'tavorin_calendars';
export const UNKNOWN_COLOR = '#FF5A5F';

/** One of the app's device calendars. A category can have several, for instance from two phones of one account. */
export interface AppCalendarEntry {
  id: string;
  title: string;
  type: CalendarCategory;
  color: string;
  isHidden: boolean;
}

async function storeList(entries: AppCalendarEntry[]) {
  const text = JSON.stringify(entries.map(({ id, title, type, color }) => ({ id, title, type, color })));
  if (entries.length === 0 || text === (await getStorageItem(LIST_KEY))) return;
  // `setStorageItem` logs a failure, and the list can always be read from the device again.
  await setStorageItem(LIST_KEY, text).catch(() => {});
}

const detectCalendarType = (title: string, color?: string) =>
  detectCalendarCategory(title) ?? getCalendarCategoryByColor(color) ?? DEFAULT_CATEGORY;

/** Throws when the device cannot be read: an empty list would mean that the app has no calendars. */
export async function discoverAppCalendars(): Promise<AppCalendarEntry[]> {
  const entries = (await calendars.list())
    .filter(({ title, isWritable }) => isWritable && title.includes(PRODUCT_WORD))
    .map(({ id, title, color, isHidden }) => ({
      id,
      title,
      type: detectCalendarType(title, color),
      color: color ?? UNKNOWN_COLOR,
      isHidden,
    }));
  await storeList(entries);
  return entries;
}

/** Chooses the same calendar in whatever order the device lists them. */
function getBestCalendarForCategory(entries: readonly AppCalendarEntry[], category: CalendarCategory) {
  return entries
    .filter(({ type }) => type === category)
    .sort(
      (a, b) =>
        calculateCalendarScore(b) - calculateCalendarScore(a) ||
        a.title.localeCompare(b.title) ||
        a.id.localeCompare(b.id),
    )[0];
}

export function convertCalendarsToMap(entries: readonly AppCalendarEntry[]): CategoryCalendarMap {
  const pairs = CALENDAR_CATEGORIES.flatMap((category) => {
    const best = getBestCalendarForCategory(entries, category);
    return best ? [[category, best.id]] : [];
  });
  return Object.fromEntries(pairs);
}

async function getConsistentCalendarForCategory(category: CalendarCategory): Promise<string | undefined> {
  return getBestCalendarForCategory(await discoverAppCalendars(), category)?.id;
}

/** Call this only inside `changeStore`: two callers at once could both find no calendar and create one each. */
export async function findOrCreateCalendar(category: CalendarCategory, t: LanguageFile): Promise<string> {
  const title = getCalendarTitleByCategory(category, t);
  const calendar = { title, color: CALENDAR_TYPES[category].color, account: settings.calendarAccount };
  return (await getConsistentCalendarForCategory(category)) ?? calendars.create(calendar);
}
