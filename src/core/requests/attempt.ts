import { type MessageOptions, showMessage } from '../messages';

type FailureMessage = string | MessageOptions | undefined;

export interface FailureReport {
  /** Goes to the log, ahead of what was thrown. */
  logLine?: string;
  /** What the user is told. A plain text shows as a danger; a function chooses by what was thrown. */
  failureMessage?: FailureMessage | ((error: unknown) => FailureMessage);
}

export type Outcome<Answer> = { isDone: true; answer: Answer } | { isDone: false; error: unknown };

/** Runs a step, logs its failure and tells the user of it. It never throws. Components use it through `useWrite`. */
export async function attempt<Answer>(
  step: () => Promise<Answer>,
  { logLine, failureMessage }: FailureReport = {},
): Promise<Outcome<Answer>> {
  try {
    return { isDone: true, answer: await step() };
  } catch (error) {
    if (logLine) console.error(logLine, error);
    const message = typeof failureMessage === 'function' ? failureMessage(error) : failureMessage;
    if (message) showMessage(typeof message === 'string' ? { message, type: 'danger' } : message);
    return { isDone: false, error };
  }
}
