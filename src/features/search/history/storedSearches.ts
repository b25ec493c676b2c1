/*
 * Names the storage keys of the searches in one list, so that `forgetSearches` removes them
 * together and `HistoryKey` admits no key that it would miss.
 */
import { removeStorageItem } from '@/core/storage';

const HISTORY_KEYS = [
  'addressSearchLogs',
  'citySearchLogs',
  'coordinateSearchLogs',
  'investNoSearchLogs',
  'parcelSearchLogs',
  'peerSearchLogs',
  'uavtSearchLogs',
] as const;

export type HistoryKey = (typeof HISTORY_KEYS)[number];

export const LAST_PARCEL_KEY = 'lastParcel';

export const forgetSearches = () => Promise.all([...HISTORY_KEYS, LAST_PARCEL_KEY].map(removeStorageItem));
