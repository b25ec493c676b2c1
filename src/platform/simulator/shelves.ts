const browserStorage = typeof document === 'undefined' ? undefined : localStorage;

/**
 * Stores texts that are kept when the page reloads. Without `localStorage`, or once it is full, they last as long as
 * the page.
 */
function createShelf(name: string) {
  const prefix = `${name}:`;
  const entries = new Map(
    Object.entries<string>(browserStorage ?? {})
      .filter(([key]) => key.startsWith(prefix))
      .map(([key, value]) => [key.slice(prefix.length), value]),
  );
  const keys = () => [...entries.keys()];

  function remove(key: string) {
    entries.delete(key);
    browserStorage?.removeItem(prefix + key);
  }

  return {
    keys,
    remove,
    get: (key: string) => entries.get(key) ?? null,
    set(key: string, value: string) {
      entries.set(key, value);
      try {
        browserStorage?.setItem(prefix + key, value);
      } catch {
        browserStorage?.removeItem(prefix + key);
      }
    },
    clear: () => keys().forEach(remove),
  };
}

export const shelves = {
  /** The app's key-value store. */
  store: createShelf('store'),
  /** The app's secure store. */
  secure: createShelf('secure'),
  /**
   * The simulated device's state has slices, such as "camera". For each slice, this holds the fields that were changed
   * from the slice's sample values, as JSON.
   */
  slice: createShelf('slice'),
};
