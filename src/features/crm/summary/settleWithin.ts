/**
 * Runs named steps side by side, and waits for them for at most `limit` milliseconds. A step that fails or is late is
 * only logged.
 */
export async function settleWithin(limit: number, steps: Record<string, Promise<unknown> | false>): Promise<void> {
  await Promise.all(
    Object.entries(steps).map(async ([name, step]) => {
      let timer: ReturnType<typeof setTimeout> | undefined;
      const late = new Promise((_, reject) => {
        timer = setTimeout(() => reject(new Error(`${name} timed out after ${limit}ms`)), limit);
      });
      await Promise.race([step, late]).catch((error: unknown) => console.warn(`🔄 ${name} failed:`, error));
      clearTimeout(timer);
    }),
  );
}
