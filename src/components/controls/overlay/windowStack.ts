/**
 * iOS presents one window at a time, and only from the topmost one: a second window that opens beside the first, or
 * while the first is still leaving, never shows. Every window therefore queues here for its turn.
 */

type Phase = 'waiting' | 'open' | 'exiting' | 'exited' | 'dismissing';

interface Entry {
  readonly id: string;
  phase: Phase;
  /** Asked for again after its dismissal had begun. */
  reopens: boolean;
  timer?: ReturnType<typeof setTimeout>;
}

export type WindowStatus = 'absent' | 'shown' | 'dismissing';

/** @param dismissTimeoutMs How long a dismissal may take when the system doesn't report its end. */
export function createWindowStack(dismissTimeoutMs: number) {
  let entries: Entry[] = [];
  let unmountedLeaving = 0;
  const listeners = new Set<() => void>();

  const find = (id: string) => entries.find((entry) => entry.id === id);
  const presented = () => entries.filter((entry) => entry.phase !== 'waiting');

  function advance() {
    if (unmountedLeaving === 0) takeNextTurn();
    for (const listener of listeners) listener();
  }

  function takeNextTurn() {
    const top = presented().at(-1);
    if (top?.phase === 'exited') {
      top.phase = 'dismissing';
      top.timer = setTimeout(() => dismissed(top.id), dismissTimeoutMs);
    } else if (!top || top.phase === 'open') {
      for (const entry of entries) if (entry.phase === 'waiting') entry.phase = 'open';
    }
  }

  function open(id: string) {
    const entry = find(id);
    if (!entry) {
      entries.push({ id, phase: 'waiting', reopens: false });
    } else if (entry.phase === 'dismissing') {
      entry.reopens = true;
    } else if (entry.phase !== 'waiting') {
      clearTimeout(entry.timer);
      entry.phase = 'open';
    }
    advance();
  }

  /** The window stays for `exitMs`, while its content animates out, and until those above it have gone. */
  function close(id: string, exitMs: number) {
    const entry = find(id);
    if (!entry) return;
    entry.reopens = false;
    if (entry.phase === 'waiting') return remove(id);
    if (entry.phase !== 'open') return;
    entry.phase = 'exiting';
    entry.timer = setTimeout(() => {
      entry.phase = 'exited';
      advance();
    }, exitMs);
  }

  function dismissed(id: string) {
    const entry = find(id);
    if (entry?.phase !== 'dismissing') return;
    remove(id);
    if (entry.reopens) open(id);
  }

  function remove(id: string) {
    const entry = find(id);
    if (!entry) return;
    clearTimeout(entry.timer);
    entries = entries.filter((other) => other !== entry);
    advance();
  }

  /** A window that is unmounted while it shows still takes `leaveMs` to go, and nothing reports the end of that. */
  function unmounted(id: string, leaveMs: number) {
    if (leaveMs > 0 && presented().some((entry) => entry.id === id)) {
      unmountedLeaving += 1;
      setTimeout(() => {
        unmountedLeaving -= 1;
        advance();
      }, leaveMs);
    }
    remove(id);
  }

  return {
    open,
    close,
    dismissed,
    unmounted,
    statusOf(id: string): WindowStatus {
      const phase = find(id)?.phase ?? 'waiting';
      if (phase === 'waiting') return 'absent';
      return phase === 'dismissing' ? 'dismissing' : 'shown';
    },
    /** The window that has to present this one; none for the lowest. */
    presenterOf(id: string): string | undefined {
      const stack = presented();
      return stack[stack.findIndex((entry) => entry.id === id) - 1]?.id;
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
  };
}
