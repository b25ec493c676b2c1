/** A piece of state that each sandbox builds for itself, the first time it is asked for. */
export interface Store<State> {
  readonly of: (read: ReadState) => State;
}

export type ReadState = <State>(store: Store<State>) => State;

/** `create` may read other stores. */
export function defineStore<State>(create: (state: ReadState) => State): Store<State> {
  const states = new WeakMap<ReadState, State>();
  return {
    of(read) {
      const state = states.get(read) ?? create(read);
      states.set(read, state);
      return state;
    },
  };
}

/** The reader is the identity of its sandbox: the states go when it goes. */
export function createStateReader(): ReadState {
  const read: ReadState = (store) => store.of(read);
  return read;
}
