/** A function that sends a request. It passes the signal on to `get` or `post`. */
export type Load<Answer> = (signal: AbortSignal) => Promise<Answer>;

/** None of the handlers runs once the request is superseded or cancelled. */
export interface RunOptions<Answer> {
  /** Milliseconds to wait first. A request that is superseded meanwhile is never sent. */
  debounce?: number;
  onAnswer?(answer: Answer): void;
  /** Without it the failure is logged. */
  onError?(error: unknown): void;
  /** Runs after `onAnswer` or `onError`: the place to end a spinner. */
  onSettled?(): void;
}

export interface LatestRequest {
  /** Cancels the previous request and sends this one. Resolves once it is over, even if it failed or was cancelled. */
  run<Answer>(load: Load<Answer>, options?: RunOptions<Answer>): Promise<void>;
  cancel(): void;
  /** Waiting or in flight. */
  isRunning(): boolean;
}

function wait(milliseconds: number, signal: AbortSignal): Promise<void> {
  return new Promise((resolve) => {
    const timer = setTimeout(resolve, milliseconds);
    signal.addEventListener('abort', () => {
      clearTimeout(timer);
      resolve();
    });
  });
}

export const logRequestFailure = (error: unknown) => console.warn('Request failed:', error);

/** Runs requests of which only the latest counts. Components get one of these from `useLatestRequest`. */
export function createLatestRequest(): LatestRequest {
  let current: AbortController | undefined;

  function cancel() {
    current?.abort();
    current = undefined;
  }

  async function run<Answer>(load: Load<Answer>, options: RunOptions<Answer> = {}) {
    const { debounce, onAnswer, onError = logRequestFailure, onSettled } = options;
    cancel();
    current = new AbortController();
    const { signal } = current;

    if (debounce) await wait(debounce, signal);
    if (signal.aborted) return;
    /**
     * Whether the handlers may run. If so, clears `current` before they do, because a handler can start a new request,
     * which must stay in `current`.
     */
    function isHeard() {
      if (signal.aborted) return false;
      current = undefined;
      return true;
    }
    try {
      const answer = await load(signal);
      if (isHeard()) onAnswer?.(answer);
    } catch (error) {
      if (isHeard()) onError(error);
    }
    if (!signal.aborted && !current) onSettled?.();
  }

  return { run, cancel, isRunning: () => current !== undefined };
}
