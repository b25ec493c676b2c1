import { isServiceAddress } from '../environment';
import { isObject } from '../text/records';

/** The address as it may be logged: without the query of an outside service, which contains a key. */
const loggable = (url: string) => (isServiceAddress(url) ? url : url.replace(/\?.*/s, ''));

function serverText(body: unknown): string | undefined {
  if (!isObject(body)) return undefined;
  return [body.detail, body.Message, body.title].find(
    (text): text is string => typeof text === 'string' && text !== '',
  );
}

/** The server answered, with a status that is not a success. */
export class HttpError extends Error {
  override readonly name = 'HttpError';
  readonly isHttpError = true;
  readonly status: number;
  readonly statusText: string;
  /** The parsed answer; `null` when it is not JSON. */
  readonly body: unknown;
  readonly url: string;

  constructor(url: string, { status, statusText }: { status: number; statusText: string }, body: unknown) {
    super(serverText(body) ?? `Request failed with status ${status}`);
    this.status = status;
    this.statusText = statusText;
    this.body = body;
    this.url = loggable(url);
  }
}

/** Anything else that went wrong between sending a request and reading its answer. */
export class NetworkError extends Error {
  override readonly name = 'NetworkError';
  readonly isHttpError = false;
  readonly url: string;

  constructor(url: string, failure: unknown) {
    const { message, cause } = isObject(failure) ? failure : {};
    super((typeof message === 'string' && message) || 'Network request failed or an unexpected error occurred.');
    this.url = loggable(url);
    if (cause) this.cause = cause;
  }
}

/** The tokens could not be refreshed for now, so the request was not sent. The user stays signed in. */
export class RefreshFailure extends Error {
  override readonly name = 'RefreshFailure';
  override readonly message = 'The sign-in could not be renewed.';
}

/**
 * Whether an error is an everyday event: a gateway error, a time-out or an unparsable body. For these, a request
 * returns `null`, and nothing is shown or reported.
 */
export function shouldIgnoreErrorForBugsnag(error: unknown): boolean {
  if (error instanceof HttpError) return error.status === 502 || error.status === 504;
  return error instanceof NetworkError && /request timed out|failed to fetch|json parse/i.test(error.message);
}
