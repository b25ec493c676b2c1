import { DEADLINE_MS } from '../http';
import type { Load } from './latestRequest';

/**
 * The most polls that may wait for an answer. Android sends only five requests to one host at a time, and the rest of
 * the app needs some of them.
 */
const MOST_PENDING = 3;

/**
 * Sends a request every `interval` milliseconds, the first after one interval, until the returned function is called.
 * It keeps this pace even while a few requests hang. An answer is dropped if a later request was answered first.
 */
export function poll<Answer>(
  load: Load<Answer | null>,
  interval: number,
  onAnswer: (answer: Answer | null) => void,
): () => void {
  /** When each request was sent, the earliest first. */
  const pending = new Map<AbortController, number>();
  let isStopped = false;
  let asked = 0;
  let latestAnswered = 0;

  function giveUpHanging() {
    // The earliest stays, since a slow service may be about to answer it.
    const [, ...others] = pending;
    for (const [request, askedAt] of others) {
      if (Date.now() - askedAt >= DEADLINE_MS) request.abort();
    }
  }

  const timer = setInterval(async () => {
    giveUpHanging();
    if (pending.size >= MOST_PENDING) return;

    const turn = ++asked;
    const request = new AbortController();
    pending.set(request, Date.now());
    const answer = await load(request.signal).finally(() => pending.delete(request));
    if (isStopped || turn < latestAnswered) return;
    if (answer !== null) latestAnswered = turn;
    onAnswer(answer);
  }, interval);

  return () => {
    isStopped = true;
    clearInterval(timer);
    for (const request of pending.keys()) request.abort();
  };
}
