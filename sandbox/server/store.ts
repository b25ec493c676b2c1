import type { AppSettings } from './bases';

/** A piece of state that each sandbox builds for itself, the first time it is asked for. */
export interface Store<State> {
  readonly of: (read: ReadState, settings: AppSettings) => State;
}

export type ReadState = <State>(store: Store<State>) => State;

/** `create` may read other stores, and the sandbox's addresses for links in sample records. */
export function defineStore<State>(create: (state: ReadState, settings: AppSettings) => State): Store<State> {
  const states = new WeakMap<ReadState, State>();
  return {
    of(read, settings) {
      const state = states.get(read) ?? create(read, settings);
      states.set(read, state);
      return state;
    },
  };
}

/** The reader is the identity of its sandbox: the states go when it goes. */
export function createStateReader(settings: AppSettings): ReadState {
  const read: ReadState = (store) => store.of(read, settings);
  return read;
}
