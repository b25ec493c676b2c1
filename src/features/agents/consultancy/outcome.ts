import { UnconfirmedWriteError } from '@/core/requests';

/** After "unconfirmed" a form stays as it is, so that the user can send it again. */
export type Outcome = 'done' | 'refused' | 'unconfirmed' | 'failed';

/** How a write of `api.ts` has ended. What it threw goes to the log, after `logLine`. */
export async function outcomeOf(write: Promise<boolean>, logLine: string): Promise<Outcome> {
  try {
    return (await write) ? 'done' : 'refused';
  } catch (error) {
    console.error(logLine, error);
    return error instanceof UnconfirmedWriteError ? 'unconfirmed' : 'failed';
  }
}
