import type { Load } from './latestRequest';

/**
 * Asks every `interval` milliseconds, the first time after one, until the function that it answers is called.
 * Requests keep their pace even while one hangs, so an answer that a later one has overtaken is dropped.
 */
export function poll<Answer>(
  load: Load<Answer | null>,
  interval: number,
  onAnswer: (answer: Answer | null) => void,
): () => void {
  const requests = new AbortController();
  let asked = 0;
  let latestAnswered = 0;

  const timer = setInterval(async () => {
    const turn = ++asked;
    const answer = await load(requests.signal);
    if (requests.signal.aborted || turn < latestAnswered) return;
    if (answer !== null) latestAnswered = turn;
    onAnswer(answer);
  }, interval);

  return () => {
    clearInterval(timer);
    requests.abort();
  };
}
