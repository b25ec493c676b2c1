import { watchSignIn } from '../http';
import { type MessageOptions, showMessage } from '../messages';

type FailureMessage = string | MessageOptions | undefined;

export interface FailureReport {
  /** The text that the log shows before the error. */
  logLine?: string;
  /** What the user is told. A plain text is shown as a danger message. A function chooses the message by the error. */
  failureMessage?: FailureMessage | ((error: unknown) => FailureMessage);
  /**
   * Whether the work is a sign-in. The failure of a sign-in is not reported once the user has left its screen. The
   * failure of any other work is not reported once somebody has signed in or out.
   */
  changesSignIn?: boolean;
}

export type Outcome<Answer> = { isDone: true; answer: Answer } | { isDone: false; error: unknown };

/** Sends another request of the same work, or ends the work if somebody has signed in or out since it started. */
export type Step = <Answer>(request: () => Promise<Answer>) => Promise<Answer>;

class SignInOver extends Error {
  override readonly name = 'SignInOver';
  override readonly message = 'The user who began this has signed out.';
}

function report(error: unknown, { logLine, failureMessage }: FailureReport) {
  if (logLine) console.error(logLine, error);
  const message = typeof failureMessage === 'function' ? failureMessage(error) : failureMessage;
  if (message) showMessage(typeof message === 'string' ? { message, type: 'danger' } : message);
}

/**
 * Runs some work, logs its failure and tells the user of it. It never throws. Components use it through `useWrite`.
 *
 * A request carries the token of the user who is signed in when it is sent. After a wait, that may be the next user. So
 * any request that follows a wait goes through `step`, which ends the work if the user has changed:
 *
 *     attempt(async (step) => {
 *       const file = await upload(photo);
 *       await step(() => addToList(file));
 *     });
 */
export async function attempt<Answer>(
  work: (step: Step) => Promise<Answer>,
  options: FailureReport = {},
  isWanted = () => true,
): Promise<Outcome<Answer>> {
  const isSameSignIn = watchSignIn();
  const step: Step = async (request) => {
    if (!isSameSignIn()) throw new SignInOver();
    return request();
  };

  try {
    return { isDone: true, answer: await work(step) };
  } catch (error) {
    if (isWanted() && (options.changesSignIn || isSameSignIn())) report(error, options);
    return { isDone: false, error };
  }
}
