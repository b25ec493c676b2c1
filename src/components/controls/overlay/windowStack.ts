/**
 * On iOS, a new window must be presented by the topmost one, and only while no other window is opening or leaving.
 * Otherwise it never shows. So every window queues here for its turn. A window that opens while the system shows one of
 * its own, such as the share sheet, is silently refused and has to try again. A window whose screen is covered is set
 * aside, and queues again when the screen returns. If window A had presented window B, B waits until A shows again,
 * because B is rendered inside A and would lose its state elsewhere.
 */

type Phase = 'aside' | 'refused' | 'waiting' | 'open' | 'exiting' | 'exited' | 'dismissing';

interface Entry {
  readonly id: string;
  phase: Phase;
  /** The window was opened again after its dismissal had begun. */
  reopens: boolean;
  /** The system has reported that the window shows. */
  hasAppeared: boolean;
  /** The window's content has been mounted before, and keeps its state while the window is queued. */
  isKept: boolean;
  /** The window that presented this one when it last showed. */
  presenter?: string;
  timer?: ReturnType<typeof setTimeout>;
}

interface Timeouts {
  /** How long a window may take to appear before it counts as refused. Undefined on a system that refuses no window. */
  appearMs?: number;
  /** How long a dismissal may take before it counts as ended, even if the system has not reported its end. */
  dismissMs: number;
}

const RETRY_AFTER_MS = 500;

const isQueued = ({ phase }: Entry) => phase === 'waiting' || phase === 'refused' || phase === 'aside';

export type WindowStatus = 'absent' | 'kept' | 'shown' | 'dismissing';

export function createWindowStack({ appearMs, dismissMs }: Timeouts) {
  let entries: Entry[] = [];
  let unmountedLeaving = 0;
  let holds = 0;
  const listeners = new Set<() => void>();

  const find = (id: string) => entries.find((entry) => entry.id === id);
  const presented = () => entries.filter((entry) => !isQueued(entry));

  function advance() {
    if (unmountedLeaving === 0) takeNextTurn();
    for (const listener of listeners) listener();
  }

  function takeNextTurn() {
    const top = presented().at(-1);
    if (top?.phase === 'exited') {
      top.phase = 'dismissing';
      top.timer = setTimeout(() => dismissed(top.id), dismissMs);
    } else if (holds === 0 && (!top || (top.phase === 'open' && top.hasAppeared))) {
      const next = entries.find((entry) => entry.phase === 'waiting' && isReady(entry));
      if (!next) return;
      entries = [...entries.filter((entry) => entry !== next), next];
      show(next);
      takeNextTurn();
    }
  }

  function isReady({ presenter }: Entry): boolean {
    return !entries.some((entry) => entry.id === presenter && isQueued(entry));
  }

  function show(entry: Entry) {
    clearTimeout(entry.timer);
    entry.phase = 'open';
    entry.presenter = presenterOf(entry.id);
    if (!entry.hasAppeared) entry.timer = setTimeout(() => refuse(entry), appearMs);
  }

  function refuse(entry: Entry) {
    entry.phase = 'refused';
    entry.isKept = true;
    entry.timer = setTimeout(() => {
      entry.phase = 'waiting';
      advance();
    }, RETRY_AFTER_MS);
    advance();
  }

  function appeared(id: string) {
    const entry = find(id);
    if (!entry || entry.hasAppeared || isQueued(entry)) return;
    entry.hasAppeared = true;
    if (entry.phase === 'open') clearTimeout(entry.timer);
    advance();
  }

  function open(id: string) {
    const entry = find(id);
    if (!entry) {
      entries.push({ id, phase: 'waiting', reopens: false, hasAppeared: appearMs === undefined, isKept: false });
    } else if (entry.phase === 'aside') {
      entry.phase = 'waiting';
    } else if (entry.phase === 'dismissing') {
      entry.reopens = true;
    } else if (!isQueued(entry)) {
      show(entry);
    }
    advance();
  }

  /** The window stays for `exitMs`, while its content animates out, and until the windows above it have gone. */
  function close(id: string, exitMs: number) {
    const entry = find(id);
    if (!entry) return;
    entry.reopens = false;
    if (isQueued(entry)) return remove(id);
    if (entry.phase !== 'open') return;
    clearTimeout(entry.timer);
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

  /** A window that is unmounted while it shows takes `leaveMs` to disappear. The system doesn't report when it has. */
  function awaitLeaving(id: string, leaveMs: number) {
    if (leaveMs === 0 || !presented().some((entry) => entry.id === id)) return;
    unmountedLeaving += 1;
    setTimeout(() => {
      unmountedLeaving -= 1;
      advance();
    }, leaveMs);
  }

  function unmounted(id: string, leaveMs: number) {
    awaitLeaving(id, leaveMs);
    remove(id);
  }

  function setAside(id: string, leaveMs: number) {
    const entry = find(id);
    if (!entry || entry.phase === 'aside') return;
    if (entry.phase !== 'open') return close(id, 0);
    awaitLeaving(id, leaveMs);
    clearTimeout(entry.timer);
    Object.assign(entry, { phase: 'aside', isKept: true, hasAppeared: appearMs === undefined });
    advance();
  }

  function presenterOf(id: string): string | undefined {
    const entry = find(id);
    if (entry && isQueued(entry)) return entries.find((other) => other.id === entry.presenter)?.id;
    const stack = presented();
    return stack[stack.findIndex((other) => other.id === id) - 1]?.id;
  }

  /** Keeps further windows from showing until the returned function is called. Windows that already show may close. */
  function hold() {
    holds += 1;
    return () => {
      holds -= 1;
      advance();
    };
  }

  return {
    hold,
    open,
    appeared,
    close,
    dismissed,
    unmounted,
    setAside,
    statusOf(id: string): WindowStatus {
      const entry = find(id);
      if (!entry) return 'absent';
      if (isQueued(entry)) return entry.isKept ? 'kept' : 'absent';
      return entry.phase === 'dismissing' ? 'dismissing' : 'shown';
    },
    isAnyShown: () => presented().length > 0,
    /** Returns the window that has to present this one, or undefined for the lowest window. */
    presenterOf,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
  };
}
