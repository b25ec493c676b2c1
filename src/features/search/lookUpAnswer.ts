import { HttpError } from '@/core/http';

/** The result of a search: what it found, `undefined` if there is no such thing, and `null` if the request failed. */
export type LookUpAnswer<Found> = Found | undefined | null;

/** How the services say that they know no such number, code or address. */
const UNKNOWN_STATUSES = [400, 404];

/** For a request's `catch`: returns `undefined` for these statuses, and throws any other error again. */
export function nothingIfUnknown(error: unknown): undefined {
  if (error instanceof HttpError && UNKNOWN_STATUSES.includes(error.status)) return undefined;
  throw error;
}
