import type { CalendarCategory, CategoryCalendarMap } from '@/core/records/calendarEvent';
import { attempt } from '@/core/requests';
import { getStorageItem, setStorageItem } from '@/core/storage';
import { isObject } from '@/core/text';
import type { LanguageFile } from '@/locales';
import { discoverAppCalendars, LIST_KEY, UNKNOWN_COLOR } from './appCalendars';
import {
  CALENDAR_CATEGORIES,
  DEFAULT_CATEGORY,
  getCalendarCategoryByColor,
  getCalendarTitleByCategory,
  isCalendarCategory,
  PRODUCT_WORD,
} from './categories';
import { calculateCalendarScore, detectCalendarCategory } from './detection';
import { orElse } from './orElse';
import { hasPermission } from './permission';

// The list of the app's calendars as it was last stored. An id in it may belong to another calendar by now. So before
// the app writes an event, it asks the device for the calendars instead. The exported functions never throw.

export interface StoredCalendar {
  id: string;
  title: string;
  type?: CalendarCategory;
  color: string;
}

function toEntry(value: unknown): StoredCalendar[] {
  if (!isObject(value) || !value.id) return [];
  const { id, title, type, color } = value;
  const texts = { id: String(id), title: String(title ?? ''), color: String(color ?? UNKNOWN_COLOR) };
  return [{ ...value, ...texts, type: isCalendarCategory(type) ? type : undefined }];
}

async function readList(): Promise<StoredCalendar[]> {
  const stored: unknown = JSON.parse((await getStorageItem(LIST_KEY)) ?? '[]');
  if (Array.isArray(stored)) return stored.flatMap(toEntry);
  if (!isObject(stored)) throw new Error('The stored calendars are no list');
  // The older form is a record from category to id.
  return Object.entries(stored).flatMap(([type, id]) => toEntry({ id, type, title: `${PRODUCT_WORD} ${type}` }));
}

const writeList = (entries: StoredCalendar[]) => setStorageItem(LIST_KEY, JSON.stringify(entries));

/**
 * Returns the app's calendars on the device, and stores their list. Without the permission, returns the stored list.
 */
export const getCalendarsFromStorage = () =>
  orElse<StoredCalendar[]>([], 'Error getting calendars from storage:', async () =>
    (await hasPermission()) ? discoverAppCalendars() : readList(),
  );

/** Stores an entry in place of the one with the same category, or at the end. */
export const saveCalendarToStorage = (entry: StoredCalendar) =>
  orElse(undefined, 'Error saving calendar to storage:', async () => {
    const entries = await readList();
    const replaced = entries.find(({ type }) => type === entry.type);
    await writeList(replaced ? entries.map((each) => (each === replaced ? entry : each)) : [...entries, entry]);
  });

export function saveCalendarMapToStorage(
  map: CategoryCalendarMap,
  colorOf: (category: CalendarCategory) => string,
  t: LanguageFile,
) {
  const entries = CALENDAR_CATEGORIES.flatMap((type) =>
    toEntry({ id: map[type], type, title: getCalendarTitleByCategory(type, t), color: colorOf(type) }),
  );
  return orElse(undefined, 'Error saving calendar map to storage:', () => writeList(entries));
}

/**
 * Returns the best-scoring calendar of each category. If no entry has a category, the calendars' colours tell their
 * categories, and the last calendar of each category is returned.
 */
export async function getCalendarMapFromStorage(): Promise<CategoryCalendarMap> {
  const entries = await getCalendarsFromStorage();
  const bestLast = entries
    .filter(({ type }) => type)
    .sort((a, b) => calculateCalendarScore(a) - calculateCalendarScore(b) || b.id.localeCompare(a.id));
  return Object.fromEntries(
    bestLast.length > 0
      ? bestLast.map(({ type, id }) => [type, id])
      : entries.map(({ color, id }) => [getCalendarCategoryByColor(color) ?? DEFAULT_CATEGORY, id]),
  );
}

export const forceRefreshCalendarData = () =>
  orElse(undefined, 'Error force refreshing calendar data:', async () => {
    await writeList([]);
    await getCalendarsFromStorage();
  });

/**
 * Gives each stored entry the category that its title names, as `discoverAppCalendars` does for the calendars on the
 * device.
 */
export async function validateAndFixCalendarStorage(): Promise<{ fixed: number; total: number; errors: string[] }> {
  const failure = 'Error validating calendar storage:';
  async function correctTypes() {
    const entries = await readList();
    const corrected = entries.map((entry) => ({ ...entry, type: detectCalendarCategory(entry.title) ?? entry.type }));
    const fixed = corrected.filter(({ type }, index) => type !== entries[index]?.type).length;
    if (fixed > 0) await writeList(corrected);
    return { fixed, total: entries.length, errors: [] };
  }
  const outcome = await attempt(correctTypes, { logLine: `❌ ${failure}` });
  return outcome.isDone ? outcome.answer : { fixed: 0, total: 0, errors: [`${failure} ${outcome.error}`] };
}

/** As `validateAndFixCalendarStorage`, for a caller that wants no count. */
export const fixCalendarStorageTypes = async () => void (await validateAndFixCalendarStorage());
