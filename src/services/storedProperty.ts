import { endpoints } from '@/core/endpoints';
import { get, withQuery } from '@/core/http';
import type { PropertyRecord } from '@/core/records/property';
import { createListeners } from '@/platform/listeners';
import { createTaskQueue } from '@/platform/taskQueue';

/*
 * Tells screens which changes to a property were stored. A write may end after its screen has closed. A screen that was
 * opened meanwhile must then show what was written, and an older answer that arrives later must not replace it. Some
 * writes send the whole record or a whole list, so they take turns: what a write sends is put together only when
 * the one before it has ended.
 */

/** An id that comes from a link or a push message is a text. */
export type PropertyId = number | string;

type Changes = Partial<PropertyRecord>;

const stored = createListeners<{ id: string; changes: Changes }>();

export const announceStored = (id: PropertyId, changes: Changes) => stored.emit({ id: String(id), changes });

export const onStored = (id: PropertyId, listener: (changes: Changes) => void) =>
  stored.add((change) => change.id === String(id) && listener(change.changes));

const newValues = createListeners<string>();

/**
 * Call this when the service has valued a property again. A screen that shows the property then reads everything anew.
 */
export const announceNewValue = (id: PropertyId) => newValues.emit(String(id));

export const onNewValue = (id: PropertyId, listener: () => void) =>
  newValues.add((valuedId) => valuedId === String(id) && listener());

const turns = new Map<string, ReturnType<typeof createTaskQueue>>();

/**
 * Runs a write once the property's earlier writes have ended. If `write` needs the property's data, read the data
 * inside `write` and not before, because the earlier writes may still change it.
 */
export function inTurn<Result>(id: PropertyId, write: () => Promise<Result>): Promise<Result> {
  const run = turns.get(String(id)) ?? createTaskQueue();
  turns.set(String(id), run);
  return run(write);
}

/** Stores a change in its turn, and tells whoever shows the property. `write` returns what it has stored. */
export const storeProperty = (id: PropertyId, write: () => Promise<Changes>): Promise<void> =>
  inTurn(id, async () => announceStored(id, await write()));

/** Returns the answer of a read, and what has been stored since the read began. */
async function withChanges<Answer>(id: PropertyId, read: Promise<Answer>): Promise<[Answer, Changes]> {
  const changes: Changes = {};
  const stop = onStored(id, (latest) => Object.assign(changes, latest));
  try {
    return [await read, changes];
  } finally {
    stop();
  }
}

export async function fetchProperty(propertyId: PropertyId, signal?: AbortSignal) {
  const property = await get<PropertyRecord>(withQuery(endpoints.immovable.detail, { propertyId }), {
    signal,
    silent: true,
  });
  return property && { ...property, Id: property.Id ?? Number(propertyId) };
}

/** Reads a property from the service, and adds the changes that were stored while the read was under way. */
export async function fetchLatestProperty(id: PropertyId, signal?: AbortSignal) {
  const [property, changes] = await withChanges(id, fetchProperty(id, signal));
  return property && { ...property, ...changes };
}
