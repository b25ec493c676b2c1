import { useEffect, useState } from 'react';
import { watchSignIn } from '../http';
import { watchFront } from '../navigation/navigate';
import { attempt, type FailureReport, type Outcome, type Step } from './attempt';

/** What a second call does while the first is under way. */
type SecondCall =
  /** Nothing: a double tap sends once. */
  | 'ignored'
  /** It runs, and the first one's signal is aborted and its handlers are dropped. */
  | 'supersedes'
  /** Both run and both call their handlers. A second call with the same `name`, such as a list row's id, is ignored. */
  | 'runsAlongside'
  /**
   * It waits for the call before it. Of several that wait, only the latest is sent, and only its handlers are called.
   * Use this where the user may change a value again before it is saved: the service must end up with the last value.
   */
  | 'latestLast';

export interface WriteOptions<Answer, Name> extends FailureReport {
  /** The name of the control or row that has started the call. */
  name?: Name;
  /** No handler runs if the component closes, or if somebody signs in or out during a call without `changesSignIn`. */
  onDone?(answer: Answer): void;
  /**
   * Called after `onDone` if the same screen is still in front, and no window is open that was opened since the call
   * began. Whatever navigates, goes back or opens something belongs here: it must neither cover nor close what the user
   * has gone on to.
   */
  leadOn?(answer: Answer): void;
  onError?(error: unknown): void;
}

export interface Write<Name = never> {
  isBusy: boolean;
  /** Whether this control's call is under way, so that the control can show its spinner. */
  isRunning(name: Name): boolean;
  /**
   * Never throws. Returns `undefined` if the call was ignored. Without `changesSignIn`, it also returns `undefined` if
   * somebody has signed in or out during the call. Every render gets the same `run` function.
   *
   * The work runs to its end and its failure is reported even after the component has closed. Work that should stop
   * then, such as a poll, takes the signal. If the work sends several requests, all after the first go through `step`:
   * `attempt` says why.
   */
  run<Answer>(
    work: (signal: AbortSignal, step: Step) => Promise<Answer>,
    options?: WriteOptions<Answer, Name>,
  ): Promise<Outcome<Answer> | undefined>;
  /** Stops waiting: the signals are aborted and the handlers dropped. What has been sent stays sent. */
  cancel(): void;
}

interface Call {
  cancellation: AbortController;
  isOvertaken: boolean;
  outcome?: Promise<unknown>;
}

function createWriter<Name>(secondCall: SecondCall, onChange: (running: (Name | undefined)[]) => void) {
  /** The calls whose handlers may still be called. */
  const calls = new Map<Name | undefined, Call>();
  let isClosed = false;

  function abandon() {
    for (const { cancellation } of calls.values()) cancellation.abort();
    calls.clear();
  }

  const run: Write<Name>['run'] = async (work, { name, onDone, leadOn, onError, ...report } = {}) => {
    if (secondCall === 'supersedes') abandon();
    const before = calls.get(name);
    if (secondCall === 'latestLast') {
      if (before) before.isOvertaken = true;
    } else if (before || (secondCall === 'ignored' && calls.size > 0)) {
      return undefined;
    }

    const call: Call = { cancellation: new AbortController(), isOvertaken: false };
    const { signal } = call.cancellation;
    const isSameSignIn = watchSignIn();
    const isInFront = watchFront();

    async function workInTurn(step: Step) {
      if (!before) return work(signal, step);
      await before.outcome;
      if (call.isOvertaken) throw new Error('A later choice has taken the place of this one.');
      return step(() => work(signal, step));
    }

    const isHeard = () => !call.isOvertaken && !(report.changesSignIn && signal.aborted);
    const settled = attempt(workInTurn, report, isHeard);
    call.outcome = settled;
    calls.set(name, call);
    onChange([...calls.keys()]);

    const result = await settled;
    // The caller must not tell the next user how this user's work went.
    const outcome = report.changesSignIn || isSameSignIn() ? result : undefined;
    if (calls.get(name) !== call) return outcome;
    calls.delete(name);
    if (isClosed) return outcome;
    onChange([...calls.keys()]);
    if (!outcome) return undefined;
    if (!outcome.isDone) onError?.(outcome.error);
    else {
      onDone?.(outcome.answer);
      if (isInFront()) leadOn?.(outcome.answer);
    }
    return outcome;
  };

  function cancel() {
    abandon();
    onChange([]);
  }

  function open() {
    isClosed = false;
    return () => {
      isClosed = true;
      abandon();
    };
  }
  return { run, cancel, open };
}

/**
 * Runs what the user has asked for, shows that it is under way, and reports its failure. It is to writes what
 * `useRequest` is to reads. The work must throw when it fails, so a request goes through `confirmWrite`.
 *
 *     const removal = useWrite();
 *     removal.run(() => confirmWrite(del(url)), { logLine: 'Failed to delete:', failureMessage, leadOn: goBack });
 */
export function useWrite<Name = never>(secondCall: SecondCall = 'ignored'): Write<Name> {
  const [running, setRunning] = useState<(Name | undefined)[]>([]);
  const [{ run, cancel, open }] = useState(() => createWriter<Name>(secondCall, setRunning));
  useEffect(() => open(), [open]);

  return { isBusy: running.length > 0, isRunning: (name) => running.includes(name), run, cancel };
}
