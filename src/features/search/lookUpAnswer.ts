import { HttpError } from '@/core/http';

/** What a search ends in: its find, `undefined` when there is no such thing, and `null` when it could not be asked. */
export type LookUpAnswer<Found> = Found | undefined | null;

/** How the services say that they know no such number, code or address. */
const UNKNOWN_STATUSES = [400, 404];

/** For a request's `catch`: that refusal is an answer, and anything else is thrown on. */
export function nothingIfUnknown(error: unknown): undefined {
  if (error instanceof HttpError && UNKNOWN_STATUSES.includes(error.status)) return undefined;
  throw error;
}
