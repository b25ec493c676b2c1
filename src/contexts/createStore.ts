/** State kept outside React, so that each reader can subscribe to just the members it shows. */
export interface Store<State> {
  get: () => State;
  set: (changes: Partial<State>) => void;
  /** Returns a function that sets one member. Keep that function: each call of `setter` returns a new one. */
  setter: <Key extends keyof State>(key: Key) => (value: State[Key]) => void;
  subscribe: (listener: () => void) => () => void;
}

export function createStore<State extends object>(initialState: (store: Store<State>) => State): Store<State> {
  const listeners = new Set<() => void>();
  let state: State;

  function replace(next: State) {
    state = next;
    for (const listener of listeners) listener();
  }

  const store: Store<State> = {
    get: () => state,
    set: (changes) => replace({ ...state, ...changes }),
    setter: (key) => (value) => replace({ ...state, [key]: value }),
    subscribe(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };

  state = initialState(store);
  return store;
}

/** The members of `State`, each with its setter: `radius` and `setRadius`. */
export type WithSetters<State> = State & {
  [Key in keyof State & string as `set${Capitalize<Key>}`]: (value: State[Key]) => void;
};
