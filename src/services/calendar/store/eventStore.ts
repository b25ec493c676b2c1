import { withDeadline } from '@/core/http';
import { isObject, parseJson } from '@/core/text';
import { keyValueStore } from '@/platform/keyValueStore';
import { createTaskQueue } from '@/platform/taskQueue';
import { DEFAULT_CATEGORY, isCalendarCategory } from '../categories';
import type { StoredCalendarEvent } from './records';

const STORE_KEY = 'tavorinCalendarEvents';

type Copies = readonly StoredCalendarEvent[];

const isCopy = (value: unknown): value is StoredCalendarEvent =>
  isObject(value) && [value.eventId, value.startDate, value.endDate].every(Boolean);

const completeCopy = (copy: StoredCalendarEvent): StoredCalendarEvent => ({
  ...copy,
  title: copy.title ?? '',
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

/**
 * The store's text when it was last read or written, and the events in it. The text can be megabytes, so it is parsed
 * only when it has changed.
 */
let parsed: { text: string | null; copies: Copies } = { text: null, copies: [] };

/**
 * Throws if the store cannot be read. With `getStorageItem` it would look empty, and the next write would erase all
 * events.
 */
export function getStorageEvents(): Copies {
  const text = keyValueStore.getItem(STORE_KEY);
  if (text !== parsed.text) parsed = { text, copies: parseStore(text) };
  return parsed.copies;
}

/**
 * Maps each old id that an event has had since the launch to its present id. An open form or viewer may still use an
 * old one.
 */
const laterIds = new Map<string, string>();

export function rename(id: string, newId: string) {
  if (id === newId) return;
  for (const [earlier, later] of laterIds) if (later === id) laterIds.set(earlier, newId);
  laterIds.set(id, newId);
}

function saveStorageEvents(copies: Copies) {
  const text = JSON.stringify(copies);
  keyValueStore.setItem(STORE_KEY, text);
  parsed = { text, copies };
  // Android may have given an event's old id to a new event. From then on, the id stands for the new event.
  for (const { eventId } of copies) laterIds.delete(eventId);
}

export type SaveCopies = typeof saveStorageEvents;

const inTurn = createTaskQueue();

/** How long one change of the store may take. The first sync of a full calendar is slow, as it writes to each event. */
const LONGEST_CHANGE_MS = 60_000;

/**
 * The only way to change the store. Changes run one at a time, and none starts on a store that cannot be read. If the
 * device does not answer, the change is given up after a while, and can then save nothing more.
 */
export function changeStore<Result>(change: (save: SaveCopies, copies: Copies) => Promise<Result>): Promise<Result> {
  return inTurn(() => {
    let save: SaveCopies = saveStorageEvents;
    const work = change((copies) => save(copies), getStorageEvents());
    return withDeadline(work, LONGEST_CHANGE_MS).finally(() => {
      save = () => {
        throw new Error('This change of the events has been given up');
      };
    });
  });
}

export function findCopy(eventId: string): StoredCalendarEvent | undefined {
  const copies = getStorageEvents();
  const withId = (id?: string) => copies.find((copy) => copy.eventId === id);
  return withId(eventId) ?? withId(laterIds.get(eventId));
}
