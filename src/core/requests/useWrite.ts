import { useEffect, useState } from 'react';
import { attempt, type FailureReport, type Outcome } from './attempt';

/** What a second call does while the first is under way. */
type SecondCall =
  /** Nothing: a double tap sends once. */
  | 'ignored'
  /** It runs, and the first one's signal is aborted and its handlers are dropped. */
  | 'supersedes'
  /** Both run and both are heard, as for the rows of a list. Only a repeat under the same name is ignored. */
  | 'runsAlongside';

export interface WriteOptions<Answer, Name> extends FailureReport {
  /** Which of several controls or rows has started it. */
  name?: Name;
  /** Neither handler runs once the component has closed, so it is safe to navigate in them. */
  onDone?(answer: Answer): void;
  onError?(error: unknown): void;
}

export interface Write<Name = never> {
  isBusy: boolean;
  /** For the control that shows its spinner. */
  isRunning(name: Name): boolean;
  /**
   * Never throws, and gives `undefined` for a call that was ignored. Keeps its identity. The work runs to its end and its
   * failure is reported even after the component has closed; work that should stop then, a poll say, takes the signal.
   */
  run<Answer>(
    work: (signal: AbortSignal) => Promise<Answer>,
    options?: WriteOptions<Answer, Name>,
  ): Promise<Outcome<Answer> | undefined>;
  /** Stops waiting: the signals are aborted and the handlers dropped. What has been sent stays sent. */
  cancel(): void;
}

function createWriter<Name>(secondCall: SecondCall, onChange: (running: (Name | undefined)[]) => void) {
  const calls = new Map<Name | undefined, AbortController>();
  let isClosed = false;

  function abandon() {
    for (const call of calls.values()) call.abort();
    calls.clear();
  }

  const run: Write<Name>['run'] = async (work, { name, onDone, onError, ...report } = {}) => {
    if (secondCall === 'supersedes') abandon();
    if (secondCall === 'ignored' ? calls.size > 0 : calls.has(name)) return undefined;
    const call = new AbortController();
    calls.set(name, call);
    onChange([...calls.keys()]);

    const outcome = await attempt(() => work(call.signal), report);
    if (call.signal.aborted) return outcome;
    calls.delete(name);
    if (isClosed) return outcome;
    onChange([...calls.keys()]);
    if (outcome.isDone) onDone?.(outcome.answer);
    else onError?.(outcome.error);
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
 * Runs what the user has asked for, shows that it is under way, and reports its failure: to writes what `useRequest` is
 * to reads. The work must throw when it fails, so a request goes through `confirmWrite`.
 *
 *     const removal = useWrite();
 *     removal.run(() => confirmWrite(del(url)), { logLine: 'Failed to delete:', failureMessage, onDone: goBack });
 */
export function useWrite<Name = never>(secondCall: SecondCall = 'ignored'): Write<Name> {
  const [running, setRunning] = useState<(Name | undefined)[]>([]);
  const [{ run, cancel, open }] = useState(() => createWriter<Name>(secondCall, setRunning));
  useEffect(() => open(), [open]);

  return { isBusy: running.length > 0, isRunning: (name) => running.includes(name), run, cancel };
}
