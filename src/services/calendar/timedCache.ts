/** Keeps each value for `lifetime` milliseconds. A promise is kept from its start, so overlapping readers share it. */
export function createTimedCache<Value>(lifetime: number) {
  const entries = new Map<string, { value: Value; madeAt: number }>();
  // An entry from the future means that the clock was set back.
  const isFresh = (madeAt: number) => madeAt <= Date.now() && Date.now() - madeAt < lifetime;

  /** Entries stand oldest first. */
  function dropExpired() {
    for (const [key, { madeAt }] of entries) {
      if (isFresh(madeAt)) return;
      entries.delete(key);
    }
  }

  return {
    read(key: string, make: () => Value): Value {
      dropExpired();
      const entry = entries.get(key) ?? { value: make(), madeAt: Date.now() };
      entries.set(key, entry);
      return entry.value;
    },
    /** Whether the key was filled less than `age` milliseconds ago, and is still kept. */
    has(key: string, age = lifetime): boolean {
      const entry = entries.get(key);
      return entry !== undefined && isFresh(entry.madeAt) && Date.now() - entry.madeAt < age;
    },
    size: () => entries.size,
    clear: () => entries.clear(),
  };
}
