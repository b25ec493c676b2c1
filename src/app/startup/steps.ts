import { DEADLINE_MS, withDeadline } from '@/core/http';

/**
 * Loads something and also applies the result, so that an answer after the deadline is still used. Returns whether that
 * succeeded.
 */
type Step = () => Promise<boolean>;

/** The time that a step still gets when the steps before it have used up the deadline. */
const SHORTEST_WAIT_MS = 2000;

export type Steps = ReturnType<typeof createSteps>;

/**
 * Runs the steps of start-up that need the service, under one deadline. Remembers those that still have to run or to
 * succeed.
 */
export function createSteps() {
  const owed = new Set<Step>();
  const running = new Set<Promise<unknown>>();
  let deadline: number | undefined;

  /** Never rejects. */
  async function waitFor(work: Promise<unknown>): Promise<void> {
    deadline ??= Date.now() + DEADLINE_MS;
    await withDeadline(work.catch(console.error), Math.max(deadline - Date.now(), SHORTEST_WAIT_MS)).catch(() => {});
  }

  async function run(step: Step): Promise<void> {
    let isDone = false;
    const attempt = async () => {
      isDone = await step();
      if (isDone) owed.delete(step);
    };

    owed.delete(step);
    const wait = waitFor(attempt()).then(() => {
      if (!isDone) owed.add(step);
      running.delete(wait);
    });
    running.add(wait);
    await wait;
  }

  /** Leaves a step for later, without a first try. */
  const owe = (step: Step) => void owed.add(step);

  async function runOwed(): Promise<void> {
    // Wait for the running steps first: one that was sent just before the network came back may be about to fail.
    await Promise.all(running);
    if (owed.size > 0) deadline = undefined;
    for (const step of [...owed]) if (owed.has(step)) await run(step);
  }

  return { waitFor, run, owe, runOwed };
}
