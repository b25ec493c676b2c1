/** The shortest of several runs, in milliseconds: noise only ever adds time. */
export async function fastest(work: () => unknown, runs = 7): Promise<number> {
  let best = Number.POSITIVE_INFINITY;
  for (let run = 0; run < runs; run++) {
    const started = performance.now();
    await work();
    best = Math.min(best, performance.now() - started);
  }
  return best;
}
