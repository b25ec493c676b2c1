import { Fragment, type ReactNode, useSyncExternalStore } from 'react';
import { createListeners } from './listeners';

const changes = createListeners<void>();
let queue: { key: number; content: ReactNode }[] = [];
let lastKey = 0;

function setQueue(next: typeof queue) {
  queue = next;
  changes.emit();
}

/** Shows the content in `PlatformHost` until it calls `finish`. First waits until earlier content has finished. */
export function present<Result>(draw: (finish: (result: Result) => void) => ReactNode): Promise<Result> {
  return new Promise((resolve) => {
    const key = ++lastKey;
    const content = draw((result) => {
      setQueue(queue.filter((entry) => entry.key !== key));
      resolve(result);
    });
    setQueue([...queue, { key, content }]);
  });
}

/**
 * Draws the text prompt, Apple's sign-in and the page that clears web storage. Only Android needs this: iOS has its own
 * means. Mount it once, at the root.
 */
export function PlatformHost() {
  const first = useSyncExternalStore(changes.add, () => queue[0]);
  return first ? <Fragment key={first.key}>{first.content}</Fragment> : null;
}
