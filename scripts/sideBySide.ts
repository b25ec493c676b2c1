import { describeFailure } from './run';

interface Lane {
  /** Started in this order. */
  steps: readonly string[];
  /** How many of them run at once. */
  width: number;
  run(step: string): Promise<void>;
}

/** Runs the lanes at the same time and to their ends, and then tells of each failure. */
export async function runSideBySide(lanes: readonly Lane[]): Promise<void> {
  const failures = new Map<string, unknown>();

  async function work(queue: string[], run: Lane['run']) {
    for (let step = queue.shift(); step; step = queue.shift()) {
      const started = Date.now();
      const report = (mark: string) => console.log(`${mark} ${step} (${Math.round((Date.now() - started) / 1000)} s)`);
      console.log(`▸ ${step}`);
      try {
        await run(step);
        report('✓');
      } catch (error) {
        report('✗');
        failures.set(step, error);
      }
    }
  }

  await Promise.all(
    lanes.flatMap(({ steps, width, run }) => {
      const queue = [...steps];
      return Array.from({ length: width }, () => work(queue, run));
    }),
  );
  for (const [step, error] of failures) console.error(`\n✗ ${step}\n${describeFailure(error)}`);
  if (failures.size > 0) throw new Error(`\nFailed: ${[...failures.keys()].join(', ')}.`);
}
