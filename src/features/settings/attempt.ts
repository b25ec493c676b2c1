import { showMessage } from '@/core/messages';

/** The result of a step, or nothing after its failure has been logged and told to the user. */
export async function attempt<Result>(
  step: Promise<Result>,
  logLine: string,
  message: string | ((error: unknown) => string),
): Promise<Result | undefined> {
  try {
    return await step;
  } catch (error) {
    console.error(logLine, error);
    showMessage({ message: typeof message === 'string' ? message : message(error), type: 'danger' });
    return undefined;
  }
}

export const mentions = (error: unknown, words: string) =>
  error instanceof Error && error.message.toLowerCase().includes(words.toLowerCase());
