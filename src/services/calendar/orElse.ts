import { attempt } from '@/core/requests';

/** Returns the result of the work. If the work fails, logs that and returns the fallback. */
export async function orElse<Answer>(
  fallback: NoInfer<Answer>,
  logLine: string,
  work: () => Promise<Answer>,
): Promise<Answer> {
  const outcome = await attempt(work, { logLine });
  return outcome.isDone ? outcome.answer : fallback;
}
