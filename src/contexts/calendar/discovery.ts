import { isEqualObjects } from '@/core/text';
import type { Environment } from './calendarState';

const DISCOVERY_GAP = 30_000;

/** Keeps `tavorinCalendars` up to date. */
export function createDiscovery({ get, set, calendarAPI }: Pick<Environment, 'get' | 'set' | 'calendarAPI'>) {
  let lastStart = 0;

  async function forceDiscoverTavorinCalendars() {
    lastStart = Date.now();
    const found = await calendarAPI.getTavorinCalendars();
    // An empty answer may mean a failure, so it doesn't replace the known calendars.
    const isNews = Object.keys(found).length > 0 && !isEqualObjects(found, get().tavorinCalendars);
    if (isNews) set({ tavorinCalendars: found });
  }

  /** Looks for the calendars only while none is known, and not too often. */
  async function discoverTavorinCalendars() {
    const { isAuthorized, tavorinCalendars } = get();
    const isDue = Object.keys(tavorinCalendars).length === 0 && Date.now() - lastStart >= DISCOVERY_GAP;
    if (isAuthorized && isDue) await forceDiscoverTavorinCalendars();
  }

  return { discoverTavorinCalendars, forceDiscoverTavorinCalendars };
}
