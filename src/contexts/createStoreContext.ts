import { type Context, useMemo, useSyncExternalStore } from 'react';
import { createRequiredContext } from './createRequiredContext';
import type { Store } from './createStore';

type ReadableStore<State> = Pick<Store<State>, 'get' | 'subscribe'>;

/** One reader's view of a store. It takes a new identity only after a change to a member that this reader has read. */
function createViewReader<State extends object>(store: ReadableStore<State>): () => State {
  const readKeys = new Set<PropertyKey>();
  let hasListedKeys = false;

  function read(key: PropertyKey): unknown {
    readKeys.add(key);
    return Reflect.get(store.get(), key);
  }

  // Every trap reads from the store, because the proxy's target is the state at the time the view was made.
  const createView = () =>
    new Proxy(store.get(), {
      get: (_, key) => read(key),
      has(_, key) {
        readKeys.add(key);
        return key in store.get();
      },
      ownKeys() {
        hasListedKeys = true;
        return Reflect.ownKeys(store.get());
      },
      getOwnPropertyDescriptor: (_, key) => Reflect.getOwnPropertyDescriptor(store.get(), key),
    });

  let seen = store.get();
  let view = createView();

  return () => {
    const state = store.get();
    if (state === seen) return view;

    if (hasListedKeys) for (const key of Object.keys(state)) readKeys.add(key);
    if ([...readKeys].some((key) => !Object.is(Reflect.get(state, key), Reflect.get(seen, key)))) view = createView();
    seen = state;
    return view;
  };
}

/** The store's state. The component renders again only after a change to a member that it has read. */
export function useStore<State extends object>(store: ReadableStore<State>): State {
  const readView = useMemo(() => createViewReader(store), [store]);
  return useSyncExternalStore(store.subscribe, readView);
}

/**
 * A context for many unrelated values with many readers. For example, a card that reads the currency rates does not
 * render again when a trend arrives. The provider passes one store for its whole life, and the hook is used like any
 * other context's.
 */
export function createStoreContext<State extends object>(
  hookName: string,
  providerName: string,
): [Context<Store<State> | undefined>, () => State] {
  const [StoreContext, useProvidedStore] = createRequiredContext<Store<State>>(hookName, providerName);

  function useStoreContext() {
    return useStore(useProvidedStore());
  }

  return [StoreContext, useStoreContext];
}
