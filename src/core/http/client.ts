import { createListeners } from '@/platform/listeners';
import { transport } from '@/platform/transport';
import { TransportFailure, type TransportResponse } from '@/platform/transport/interface';
import { isServiceAddress } from '../environment';
import { showMessage } from '../messages';
import { responseCache } from '../storage';
import { HttpError, NetworkError, RefreshFailure, shouldIgnoreErrorForBugsnag } from './errors';
import { defaultHeaders, getHeaders, type RequestHeaders } from './headers';
import { distrustAccess, watchSignIn } from './tokens';

export const Method = { GET: 'GET', POST: 'POST', PUT: 'PUT', DELETE: 'DELETE' } as const;
export type Method = (typeof Method)[keyof typeof Method];

/** The answer that stands for a success without JSON. */
export interface PlainSuccess {
  success: true;
  status: number;
  message?: string;
}

interface RequestOptions {
  signal?: AbortSignal;
  extraHeaders?: RequestHeaders;
  /** Returns `null` for every failure and shows the user nothing. */
  silent?: boolean;
  /**
   * If the token has expired, sends the request without a token and does not refresh it. For requests that must work
   * for a visitor even if a refresh fails.
   */
  skipsRefresh?: boolean;
  /** In milliseconds. Replaces the transport's own time limit, for instance for an upload, which may take longer. */
  timeout?: number;
}

export interface GetOptions extends RequestOptions {
  /** Returns the day's cached answer if there is one, and caches a new one. The cache key is the address as written. */
  useCache?: boolean;
  /** Removes this address's cached answer first. */
  clearCache?: boolean;
}

export interface PostOptions extends RequestOptions {
  language?: { code: string };
  /** From `getCaptcha`. */
  captchaToken?: string;
}

/** For the operations that need an answer. */
export interface AnswerOptions<Answer> {
  /**
   * What to return for a success without JSON, which otherwise counts as a failure. For a record that holds a list,
   * give `{}`, so that the list counts as empty.
   */
  whenEmpty?: NoInfer<Answer> | null;
  /** What to return for a 404. For callers that must distinguish a record that is gone from a failure. */
  whenMissing?: NoInfer<Answer>;
}

interface Request extends GetOptions, AnswerOptions<unknown> {
  method: Method;
  url: string;
  body?: unknown;
  /** A success must bring an answer. Without this, the success is enough. */
  needsAnswer?: boolean;
}

const responses = createListeners<{ url: string; status: number }>();

/** Calls the listener for every response, before the request's caller gets it. Returns a function that unsubscribes. */
export const onResponse = responses.add;

async function send(request: Request, isRepeat = false): Promise<TransportResponse> {
  const { method, url, body, signal, timeout, extraHeaders, skipsRefresh } = request;
  const isSameSignIn = watchSignIn();
  const headers: RequestHeaders = isServiceAddress(url)
    ? await getHeaders(extraHeaders, { skipsRefresh })
    : { ...defaultHeaders, ...extraHeaders };
  const response = await transport.send(url, { method, headers, signal, timeout, body: JSON.stringify(body) });
  responses.emit({ url, status: response.status });
  if (response.ok) return response;

  // If the phone's clock is behind, the phone sends a token that has expired, and the service refuses the request.
  // `distrustAccess` makes the next request refresh the token, so a GET is sent again, once. Any other request fails.
  const isWorthARefresh = !isRepeat && isTokenRefused(response) && (await distrustAccess(headers.Authorization));
  if (isWorthARefresh && method === Method.GET && isSameSignIn()) return send(request, true);
  throw new HttpError(url, response, (await response.json().catch(() => null)) ?? null);
}

/**
 * Whether the service refused the token. A 401 alone may mean anything, such as a wrong password, so this reads the
 * header that the standard for bearer tokens names.
 */
function isTokenRefused({ status, headers }: TransportResponse): boolean {
  return status === 401 && /invalid_token/.test(headers.get('www-authenticate') ?? '');
}

/**
 * Whether the answer is a page from a Wi-Fi's sign-in or a proxy that kept the request from the service. The text is
 * checked too, since the service may label its own "OK" as HTML.
 */
async function isForeignPage(response: TransportResponse): Promise<boolean> {
  return !!response.headers.get('content-type')?.includes('text/html') && /^\s*</.test(await response.text());
}

/** The JSON that a success brings; `undefined` when it brings none. */
async function readAnswer(method: Method, response: TransportResponse): Promise<unknown> {
  const { status, headers } = response;
  if (status === 204) return undefined;
  if (await isForeignPage(response)) throw new Error(TransportFailure.Unparsable);
  if (!headers.get('content-type')?.includes('application/json')) return undefined;
  if (method !== Method.DELETE) return response.json();
  // The service has carried out the deletion, whatever the answer's body says.
  const answer = await response.json().catch(() => null);
  return answer ?? ({ success: true, status, message: 'Response body not parsable as JSON' } satisfies PlainSuccess);
}

async function answerOf(request: Request): Promise<unknown> {
  const { method, url, useCache, clearCache, needsAnswer, whenEmpty = null } = request;
  const { generation } = responseCache;
  if (clearCache) responseCache.remove({ url, method });
  const cached = useCache && responseCache.get({ url, method });
  if (cached) return cached;

  const response = await send(request);
  const answer = await readAnswer(method, response);
  if (answer === undefined && !needsAnswer) return { success: true, status: response.status } satisfies PlainSuccess;
  if (answer === undefined || answer === null) return whenEmpty;
  // An answer asked for before a sign-out must not be served to the next user.
  if (useCache && generation === responseCache.generation) {
    responseCache.set({ request: { url, method }, response: answer, date: new Date() });
  }
  return answer;
}

/**
 * Returns `null` when the request is cancelled or times out, and for a 502 or a 504, an unparsable body or a failed
 * refresh. Any other status throws an `HttpError`. An unreachable server is shown to the user and throws a
 * `NetworkError`.
 */
async function perform<Answer>(request: Request & AnswerOptions<Answer>): Promise<Answer | null> {
  try {
    // The one place where an answer is trusted to have the type that the caller names.
    const answer = (await answerOf(request)) as Answer;
    return request.signal?.aborted ? null : answer;
  } catch (failure) {
    if (failure instanceof RefreshFailure) return null;
    const error = failure instanceof HttpError ? failure : new NetworkError(request.url, failure);
    if (request.signal?.aborted) return null;
    if (error instanceof HttpError && error.status === 404 && request.whenMissing !== undefined)
      return request.whenMissing;
    if (request.silent || shouldIgnoreErrorForBugsnag(error)) return null;
    if (error instanceof NetworkError) {
      console.warn('networkError', error);
      showMessage({ message: error.message, type: 'danger' });
    }
    throw error;
  }
}

/** Reads a record. */
export function get<Answer>(url: string, options?: GetOptions & AnswerOptions<Answer>) {
  return perform<Answer>({ ...options, needsAnswer: true, method: Method.GET, url });
}

/** Reads a list. A success without JSON counts as an empty list. Any other answer that is not a list is a failure. */
export async function getList<Row>(url: string, options?: GetOptions): Promise<Row[] | null> {
  const answer = await get<(Row | null)[]>(url, { ...options, whenEmpty: [] });
  return Array.isArray(answer) ? answer.filter((row) => row !== null) : null;
}

/**
 * The rows of a list inside a record. Leaves out null rows, and rows without an id, because a row needs its id to be
 * shown and opened.
 */
export function rowsWith<Row extends object>(
  id: keyof Row | ((row: Row) => unknown),
  rows: readonly (Row | null)[] | null | undefined,
): Row[] {
  const idOf = typeof id === 'function' ? id : (row: Row) => row[id];
  return Array.isArray(rows) ? rows.filter((row) => row && idOf(row)) : [];
}

/** The record without the null rows that its lists may hold, for lists whose rows have no id. */
export function withoutNullRows<Answer extends object>(answer: Answer): Answer {
  const lists = Object.entries(answer).filter(([, value]) => Array.isArray(value));
  return {
    ...answer,
    ...Object.fromEntries(lists.map(([name, rows]) => [name, rows.filter((row: unknown) => row !== null)])),
  };
}

/** Sends a GET that makes the service do something. Only its success matters, not the answer. */
export function getSuccess(url: string, options?: GetOptions) {
  return perform<PlainSuccess>({ ...options, method: Method.GET, url });
}

function withPostHeaders<Options extends PostOptions>({ language, captchaToken, ...options }: Options) {
  const extraHeaders = {
    ...(language && { 'Content-Language': language.code }),
    ...(captchaToken && { 'Captcha-Token': captchaToken }),
    ...options.extraHeaders,
  };
  return { ...options, extraHeaders };
}

/** Sends a POST whose answer the caller needs, such as a question or a sign-in. */
export function postForAnswer<Answer>(url: string, body: unknown, options: PostOptions & AnswerOptions<Answer> = {}) {
  return perform<Answer>({ ...withPostHeaders(options), needsAnswer: true, method: Method.POST, url, body });
}

/** Sends a write. Like `put` and `del`, it needs only a success, with or without JSON. */
export function post<Answer = PlainSuccess>(url: string, body: unknown, options: PostOptions = {}) {
  return perform<Answer>({ ...withPostHeaders(options), method: Method.POST, url, body });
}

export function put<Answer = PlainSuccess>(url: string, body?: unknown, options?: RequestOptions) {
  return perform<Answer>({ ...options, method: Method.PUT, url, body: body ?? undefined });
}

export function del<Answer = PlainSuccess>(url: string, body?: unknown, options?: RequestOptions) {
  return perform<Answer>({ ...options, method: Method.DELETE, url, body: body ?? undefined });
}
