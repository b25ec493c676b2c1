export type Unsubscribe = () => void;

export function createListeners<Event>() {
  const listeners = new Set<(event: Event) => void>();
  return {
    add(listener: (event: Event) => void): Unsubscribe {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    emit(event: Event) {
      for (const listener of [...listeners]) listener(event);
    },
  };
}
