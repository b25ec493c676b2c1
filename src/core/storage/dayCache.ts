import { keyValueStore } from '@/platform/keyValueStore';
import { isEqualObjects, isObject, parseJson } from '../text/records';
import { removeStorageItem, setStorageItem } from './items';

export interface CacheRequest {
  url: string;
  method: string;
  body?: object;
}

export interface CacheEntry<Response> {
  request: CacheRequest;
  response: Response;
  /** When the entry was stored. Without a date, it never expires. */
  date?: Date | string;
}

interface Slot {
  body: object | undefined;
  expiresAt: number;
  /**
   * The entry as JSON. Every reader thus gets a copy of its own, and the stored list is written by just joining these
   * texts.
   */
  json: string;
}

/** The sizes are in characters of JSON, which are about as many bytes. */
interface CacheLimits {
  inMemory: number;
  /** Writing blocks the script thread, so the stored list holds only the recent entries that fit in this. */
  stored: number;
}

const WRITE_DELAY_MS = 1000;

const keyOf = ({ method, url }: CacheRequest) => `${method} ${url}`;

/** The same clock time on the next day, which is 23 or 25 hours later if the clocks change in between. */
function expiryOf(date: Date | string | undefined): number {
  if (!date) return Number.POSITIVE_INFINITY;
  const expiry = new Date(date);
  return expiry.setDate(expiry.getDate() + 1);
}

/** Answers kept for a day. Look-ups are served from memory, and the list under `storageKey` is written later. */
export class DayCache<Response> {
  /** Grows with every `clear`, so that an answer that was requested before a `clear` can be kept out. */
  generation = 0;

  /** Least recently used first. */
  private readonly slots = new Map<string, Slot>();
  private size = 0;
  private isLoaded = false;
  private writeTimer: ReturnType<typeof setTimeout> | undefined;

  constructor(
    private readonly storageKey: string,
    private readonly limits: CacheLimits,
  ) {}

  get(request: CacheRequest): Response | undefined {
    this.load();
    const key = keyOf(request);
    const slot = this.slots.get(key);
    if (!slot || (request.body && !isEqualObjects(request.body, slot.body))) return undefined;
    if (Date.now() < slot.expiresAt) {
      this.slots.delete(key);
      this.slots.set(key, slot);
      const entry: CacheEntry<Response> = JSON.parse(slot.json);
      return entry.response;
    }
    this.remove(request);
    return undefined;
  }

  set(entry: CacheEntry<Response>): void {
    this.load();
    this.insert(entry);
    this.writeSoon();
  }

  remove(request: CacheRequest): void {
    this.load();
    if (this.drop(keyOf(request))) this.writeSoon();
  }

  /** Removes every entry whose address begins with that of `request`, such as the pages of one list. */
  removeByPrefix(request: CacheRequest): void {
    this.load();
    for (const key of this.slots.keys()) if (key.startsWith(keyOf(request)) && this.drop(key)) this.writeSoon();
  }

  async clear(): Promise<void> {
    this.generation++;
    this.isLoaded = true;
    this.slots.clear();
    this.size = 0;
    clearTimeout(this.writeTimer);
    this.writeTimer = undefined;
    await removeStorageItem(this.storageKey);
  }

  private insert(entry: CacheEntry<unknown>) {
    const key = keyOf(entry.request);
    const json = JSON.stringify(entry);
    this.drop(key);
    if (json.length > this.limits.inMemory) return;
    this.slots.set(key, { body: entry.request.body, expiresAt: expiryOf(entry.date), json });
    this.size += json.length;
    for (const oldest of this.slots.keys()) {
      if (this.size <= this.limits.inMemory) break;
      this.drop(oldest);
    }
  }

  private drop(key: string): boolean {
    this.size -= this.slots.get(key)?.json.length ?? 0;
    return this.slots.delete(key);
  }

  /** If the stored list cannot be read, the cache just starts empty. */
  private load() {
    if (this.isLoaded) return;
    this.isLoaded = true;
    try {
      const list = parseJson(keyValueStore.getItem(this.storageKey));
      for (const entry of Array.isArray(list) ? list : []) {
        if (isObject(entry?.request)) this.insert(entry);
      }
    } catch (error) {
      console.error(`Error getting storage item "${this.storageKey}":`, error);
    }
  }

  private writeSoon() {
    this.writeTimer ??= setTimeout(() => {
      this.writeTimer = undefined;
      // The failure is already logged, and memory still has every entry.
      setStorageItem(this.storageKey, this.storedList()).catch(() => {});
    }, WRITE_DELAY_MS);
  }

  private storedList(): string {
    const kept: string[] = [];
    let room = this.limits.stored;
    for (const { json } of [...this.slots.values()].reverse()) {
      if (json.length > room) continue;
      room -= json.length;
      kept.push(json);
    }
    return `[${kept.reverse().join(',')}]`;
  }
}
