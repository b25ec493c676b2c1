import { Fragment, type ReactNode, useId, useLayoutEffect, useSyncExternalStore } from 'react';

interface Guest {
  id: string;
  windowId: string;
  content: ReactNode;
}

let guests: readonly Guest[] = [];
const listeners = new Set<() => void>();

function publish(next: readonly Guest[]) {
  guests = next;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Draws its children at the root of an open window. They read that window's contexts, which include the app's. */
export function Teleport({ windowId, children }: { windowId: string; children: ReactNode }) {
  const id = useId();

  useLayoutEffect(() => {
    publish([...guests.filter((guest) => guest.id !== id), { id, windowId, content: children }]);
  }, [id, windowId, children]);
  useLayoutEffect(() => () => publish(guests.filter((guest) => guest.id !== id)), [id]);

  return null;
}

export function TeleportOutlet({ windowId }: { windowId: string }) {
  return useSyncExternalStore(subscribe, () => guests)
    .filter((guest) => guest.windowId === windowId)
    .map((guest) => <Fragment key={guest.id}>{guest.content}</Fragment>);
}
