/** A phone's script engine has no JIT. Node's `--jitless` would take WebAssembly too, which its fetch and Yoga need. */
export const WITHOUT_JIT = '--no-opt --no-maglev --no-sparkplug --regexp-interpret-all';

/** Shorter than this, a run would measure the clock and the collector. */
const SHORTEST_RUN_MS = 250;

/**
 * The milliseconds that the work takes once, from the best of several runs: noise only ever adds time. Quick work is
 * repeated within a run until it is long enough to time.
 */
export async function fastest(work: () => unknown, runs = 5): Promise<number> {
  let best = Number.POSITIVE_INFINITY;
  for (let run = 0; run < runs; run++) {
    const started = performance.now();
    let repeats = 0;
    do {
      await work();
      repeats++;
    } while (performance.now() - started < SHORTEST_RUN_MS);
    best = Math.min(best, (performance.now() - started) / repeats);
  }
  return best;
}
