import { showMessage } from '../messages';

/** The server did not say whether it carried out a write: a gateway error, a time-out or an unreadable answer. */
export class UnconfirmedWriteError extends Error {
  override readonly name = 'UnconfirmedWriteError';
}

/**
 * To be used for every write that the app reports to the user as done. A write returns `null` if nobody knows whether
 * the service has carried it out. This function then throws, just as a refused write does:
 *
 *     await confirmWrite(put(endpoints.contacts.update, contact));
 *
 * Give `failureMessage` when the caller's own handling of a failure shows nothing.
 */
export async function confirmWrite<Answer>(write: Promise<Answer | null>, failureMessage?: string): Promise<Answer> {
  const answer = await write;
  if (answer !== null) return answer;
  showMessage({ message: failureMessage, type: 'danger' });
  throw new UnconfirmedWriteError(failureMessage ?? 'The server did not confirm the change.');
}
