import type { PropertyRecord } from '@/core/records/property';
import { createListeners } from '@/platform/listeners';
import type { PropertyId } from './api';

/*
 * What has been stored of a property. A write outlasts the screen that began it, so a screen that is opened meanwhile has
 * to hear of it, and an answer that was asked for earlier must not undo it.
 */

type Changes = Partial<PropertyRecord>;

const stored = createListeners<{ id: string; changes: Changes }>();

export const announceStored = (id: PropertyId, changes: Changes) => stored.emit({ id: String(id), changes });

export const onStored = (id: PropertyId, listener: (changes: Changes) => void) =>
  stored.add((change) => change.id === String(id) && listener(change.changes));

/** Runs a read, and gives with its answer what has been stored since it began. */
export async function withChanges<Answer>(id: PropertyId, read: Promise<Answer>): Promise<[Answer, Changes]> {
  const changes: Changes = {};
  const stop = onStored(id, (latest) => Object.assign(changes, latest));
  try {
    return [await read, changes];
  } finally {
    stop();
  }
}
