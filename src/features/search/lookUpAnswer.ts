import { HttpError } from '@/core/http';

/** The result of a search: what it found, `undefined` if there is no such thing, and `null` if the request failed. */
export type LookUpAnswer<Found> = Found | undefined | null;

/** The HTTP statuses with which the services say that a number, code or address does not exist. */
const UNKNOWN_STATUSES = [400, 404];

/** For a request's `catch`: returns `undefined` for these statuses, and throws any other error again. */
export function nothingIfUnknown(error: unknown): undefined {
  if (error instanceof HttpError && UNKNOWN_STATUSES.includes(error.status)) return undefined;
  throw error;
}
