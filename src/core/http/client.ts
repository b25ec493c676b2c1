import type { TransportResponse } from '@/platform/interfaces/transport';
import { createListeners } from '@/platform/listeners';
import { transport } from '@/platform/transport';
import { isServiceAddress } from '../environment';
import { showMessage } from '../messages';
import { responseCache } from '../storage';
import { HttpError, NetworkError, shouldIgnoreErrorForBugsnag } from './errors';
import { defaultHeaders, getHeaders, type RequestHeaders } from './headers';

export const Method = { GET: 'GET', POST: 'POST', PUT: 'PUT', DELETE: 'DELETE' } as const;
export type Method = (typeof Method)[keyof typeof Method];

/** What a success without JSON gives. */
export interface PlainSuccess {
  success: true;
  status: number;
  message?: string;
}

interface RequestOptions {
  extraHeaders?: RequestHeaders;
  /** Every failure gives `null`, and nothing is shown. */
  silent?: boolean;
}

export interface GetOptions extends RequestOptions {
  signal?: AbortSignal;
  /** Answer from the day's cache, and keep the answer in it. The key is the address as written. */
  useCache?: boolean;
  /** Forget this address's cached answer first. */
  clearCache?: boolean;
}

export interface PostOptions extends RequestOptions {
  signal?: AbortSignal;
  language?: { code: string };
  /** From `getCaptcha`. */
  captchaToken?: string;
}

interface Request extends GetOptions {
  method: Method;
  url: string;
  body?: unknown;
}

const responses = createListeners<{ url: string; status: number }>();

/** Tells of every answer, before its caller hears of it. Returns the way to stop listening. */
export const onResponse = responses.add;

async function send({ method, url, body, signal, extraHeaders }: Request): Promise<TransportResponse> {
  const headers = isServiceAddress(url) ? await getHeaders(extraHeaders) : { ...defaultHeaders, ...extraHeaders };
  const response = await transport.send(url, { method, headers, signal, body: JSON.stringify(body) });
  responses.emit({ url, status: response.status });
  if (!response.ok) throw new HttpError(url, response, await response.json().catch(() => null));
  return response;
}

/** A deletion has happened whatever its body says. */
function unparsableDeletion({ status }: TransportResponse): PlainSuccess {
  return status === 204
    ? { success: true, status }
    : { success: true, status, message: 'Response body not parsable as JSON' };
}

async function answerOf(request: Request): Promise<unknown> {
  const { method, url, useCache, clearCache } = request;
  const { generation } = responseCache;
  if (clearCache) responseCache.remove({ url, method });
  const cached = useCache && responseCache.get({ url, method });
  if (cached) return cached;

  const response = await send(request);
  if (!response.headers.get('content-type')?.includes('application/json')) {
    return { success: true, status: response.status } satisfies PlainSuccess;
  }
  if (method === Method.DELETE) return response.json().catch(() => unparsableDeletion(response));

  const answer = await response.json();
  // An answer asked for before a sign-out must not be served to the next user.
  if (useCache && generation === responseCache.generation) {
    responseCache.set({ request: { url, method }, response: answer, date: new Date() });
  }
  return answer;
}

/**
 * Gives `null`, the empty answer, when cancelled, for a 502 or a 504, a time-out or an unparsable body.
 * Any other status throws an `HttpError`. An unreachable server is shown to the user and throws a `NetworkError`.
 */
async function perform<Answer>(request: Request): Promise<Answer | null> {
  try {
    // The one place where the wire is taken at the caller's word.
    const answer = (await answerOf(request)) as Answer;
    return request.signal?.aborted ? null : answer;
  } catch (failure) {
    const error = failure instanceof HttpError ? failure : new NetworkError(request.url, failure);
    if (request.signal?.aborted || request.silent || shouldIgnoreErrorForBugsnag(error)) return null;
    if (error instanceof NetworkError) {
      console.warn('networkError', error);
      showMessage({ message: error.message, type: 'danger' });
    }
    throw error;
  }
}

export function get<Answer>(url: string, options?: GetOptions) {
  return perform<Answer>({ ...options, method: Method.GET, url });
}

export function post<Answer = PlainSuccess>(url: string, body: unknown, options: PostOptions = {}) {
  const { language, captchaToken, ...rest } = options;
  const extraHeaders = {
    ...(language && { 'Content-Language': language.code }),
    ...(captchaToken && { 'Captcha-Token': captchaToken }),
    ...rest.extraHeaders,
  };
  return perform<Answer>({ ...rest, extraHeaders, method: Method.POST, url, body });
}

export function put<Answer = PlainSuccess>(url: string, body?: unknown, options?: RequestOptions) {
  return perform<Answer>({ ...options, method: Method.PUT, url, body: body ?? undefined });
}

export function del<Answer = PlainSuccess>(url: string, body?: unknown, options?: RequestOptions) {
  return perform<Answer>({ ...options, method: Method.DELETE, url, body: body ?? undefined });
}
