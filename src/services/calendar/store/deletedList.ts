import { getStorageJson, setStorageItem } from '@/core/storage';

// The ids of events that were deleted in the app or on the device, or that a save has replaced with a new event. A sync
// does not create these events on the device again.

const DELETED_KEY = 'tavorinDeletedEvents';
const LONGEST = 100;
const KEPT = 50;

const isIdList = (value: unknown): value is string[] => Array.isArray(value);

export const getDeletedEventIds = async () => (await getStorageJson(DELETED_KEY, isIdList)) ?? [];

function write(ids: readonly string[], failureLine: string) {
  return setStorageItem(DELETED_KEY, JSON.stringify(ids)).catch((error) => console.error(failureLine, error));
}

export async function addToDeletedList(ids: readonly string[]): Promise<void> {
  if (ids.length === 0) return;
  await write([...new Set([...(await getDeletedEventIds()), ...ids])], 'Error adding to deleted list:');
}

export async function cleanupDeletedList(): Promise<void> {
  const ids = await getDeletedEventIds();
  if (ids.length > LONGEST) await write(ids.slice(-KEPT), 'Error cleaning deleted list:');
}
