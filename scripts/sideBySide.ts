import { describeFailure } from './run';

interface Lane {
  /** Started in this order. */
  steps: readonly string[];
  /** How many of them run at once. */
  width: number;
  run(step: string): Promise<void>;
}

/** Runs the lanes at the same time. After a failure nothing more is started, and the failure is what is shown last. */
export async function runSideBySide(lanes: readonly Lane[]): Promise<void> {
  const failures: string[] = [];

  async function work(queue: string[], run: Lane['run']) {
    for (let step = queue.shift(); step && failures.length === 0; step = queue.shift()) {
      const started = Date.now();
      const report = (mark: string) => console.log(`${mark} ${step} (${Math.round((Date.now() - started) / 1000)} s)`);
      console.log(`▸ ${step}`);
      try {
        await run(step);
        report('✓');
      } catch (error) {
        report('✗');
        failures.push(`\n✗ ${step}\n${describeFailure(error)}`);
      }
    }
  }

  await Promise.all(
    lanes.flatMap(({ steps, width, run }) => {
      const queue = [...steps];
      return Array.from({ length: width }, () => work(queue, run));
    }),
  );
  if (failures.length > 0) throw new Error(failures.join('\n'));
}
