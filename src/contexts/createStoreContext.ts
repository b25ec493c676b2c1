import { type Context, useState, useSyncExternalStore } from 'react';
import { createRequiredContext } from './createRequiredContext';
import type { Store } from './createStore';

type ReadableStore<State> = Pick<Store<State>, 'get' | 'subscribe'>;

/** One reader's view of a store. It takes a new identity only when a member that this reader has read changes. */
function createViewReader<State extends object>(store: ReadableStore<State>): () => State {
  const readKeys = new Set<PropertyKey>();
  const createView = () =>
    new Proxy(store.get(), {
      get(_, key) {
        readKeys.add(key);
        return Reflect.get(store.get(), key);
      },
    });

  let seen = store.get();
  let view = createView();

  return () => {
    const state = store.get();
    if (state === seen) return view;

    if ([...readKeys].some((key) => !Object.is(Reflect.get(state, key), Reflect.get(seen, key)))) view = createView();
    seen = state;
    return view;
  };
}

/** The store's state. The component renders again only when a member it has read changes. */
export function useStore<State extends object>(store: ReadableStore<State>): State {
  const [readView] = useState(() => createViewReader(store));
  return useSyncExternalStore(store.subscribe, readView);
}

/**
 * A context for many unrelated values with many readers: a card that reads the currency rates is left alone when a
 * trend arrives. The provider passes one store for its whole life; the hook reads like any other context's.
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
