import { attempt } from '@/core/requests';

/** What the work gives; when it fails, the fallback, and a line in the log. */
export async function orElse<Answer>(
  fallback: NoInfer<Answer>,
  logLine: string,
  work: () => Promise<Answer>,
): Promise<Answer> {
  const outcome = await attempt(work, { logLine });
  return outcome.isDone ? outcome.answer : fallback;
}
