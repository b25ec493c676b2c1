import { type Transport, TransportFailure, type TransportRequest } from './interface';

type Fetch = (
  url: string,
  request: TransportRequest,
) => Promise<Pick<Response, 'ok' | 'status' | 'statusText' | 'headers' | 'text' | 'arrayBuffer'>>;

const TIME_OUT = /timed out/i;

function reworded(cause: unknown, signal?: AbortSignal): Error {
  if (signal?.aborted) return Object.assign(new Error(TransportFailure.Cancelled), { name: 'AbortError' });
  const message = TIME_OUT.test(String(cause)) ? TransportFailure.TimedOut : TransportFailure.Unreachable;
  return new Error(message, { cause });
}

function parseJson(text: string): unknown {
  if (text.trim() === '') return undefined;
  try {
    return JSON.parse(text);
  } catch {
    // The engine's own message quotes the body, which may hold a token.
    throw new SyntaxError(TransportFailure.Unparsable);
  }
}

/** Every `fetch` words its failures in its own way, and callers tell them apart by their words. */
export function createFetchTransport(fetch: Fetch): Transport {
  return {
    async send(url, request = {}) {
      const fail = (cause: unknown) => Promise.reject(reworded(cause, request.signal));
      const response = await fetch(url, request).catch(fail);
      const text = () => response.text().catch(fail);
      return {
        ok: response.ok,
        status: response.status,
        statusText: response.statusText,
        url,
        headers: response.headers,
        text,
        json: () => text().then(parseJson),
        bytes: () => response.arrayBuffer().then((buffer) => new Uint8Array(buffer), fail),
      };
    },
  };
}
