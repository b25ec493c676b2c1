import { isObject, parseJson } from '@/core/text';
import { keyValueStore } from '@/platform/keyValueStore';
import { createTaskQueue } from '@/platform/taskQueue';
import { DEFAULT_CATEGORY, isCalendarCategory } from '../categories';
import type { StoredCalendarEvent } from './records';

const STORE_KEY = 'tavorinCalendarEvents';

type Copies = readonly StoredCalendarEvent[];

const isCopy = (value: unknown): value is StoredCalendarEvent =>
  isObject(value) && [value.eventId, value.title, value.startDate, value.endDate].every(Boolean);

const completeCopy = (copy: StoredCalendarEvent): StoredCalendarEvent => ({
  ...copy,
  notes: copy.notes ?? '',
  location: copy.location ?? '',
  url: copy.url ?? '',
  alarms: copy.alarms ?? [],
  calendarCategory: isCalendarCategory(copy.calendarCategory) ? copy.calendarCategory : DEFAULT_CATEGORY,
});

function parseStore(text: string | null): Copies {
  const list = text ? parseJson(text) : [];
  if (!Array.isArray(list)) throw new Error('The event store is unreadable');
  return list.filter(isCopy).map(completeCopy);
}

/** Thousands of copies are megabytes of text, so each text is parsed once. */
let parsed: { text: string | null; copies: Copies } = { text: null, copies: [] };

/** Throws for a store that cannot be read. `getStorageItem` would call it empty, and the next write would erase it. */
export function getStorageEvents(): Copies {
  const text = keyValueStore.getItem(STORE_KEY);
  if (text !== parsed.text) parsed = { text, copies: parseStore(text) };
  return parsed.copies;
}

function saveStorageEvents(copies: Copies) {
  const text = JSON.stringify(copies);
  keyValueStore.setItem(STORE_KEY, text);
  parsed = { text, copies };
}

export type SaveCopies = typeof saveStorageEvents;

const inTurn = createTaskQueue();

/** The only way to change the store. Changes run one at a time, and none starts on a store that cannot be read. */
export function changeStore<Result>(change: (copies: Copies, save: SaveCopies) => Promise<Result>): Promise<Result> {
  return inTurn(() => change(getStorageEvents(), saveStorageEvents));
}
