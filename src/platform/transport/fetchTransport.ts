import { type Transport, TransportFailure, type TransportRequest } from './interface';
import { parseJson } from './json';

type Fetch = (
  url: string,
  request: Omit<TransportRequest, 'timeout'>,
) => Promise<Pick<Response, 'ok' | 'status' | 'statusText' | 'headers' | 'text' | 'arrayBuffer'>>;

const LONGEST_MS = 60_000;

const TIME_OUT = /timed out/i;

/** Gives each failure the same message on every system, because callers compare these messages. */
export function createFetchTransport(fetch: Fetch, longest = LONGEST_MS): Transport {
  return {
    async send(url, { timeout = longest, signal, ...request } = {}) {
      const call = new AbortController();
      const cancel = () => call.abort();
      if (signal?.aborted) cancel();
      signal?.addEventListener('abort', cancel);
      let isOverdue = false;

      function reworded(cause: unknown): Error {
        if (signal?.aborted) return Object.assign(new Error(TransportFailure.Cancelled), { name: 'AbortError' });
        const hasTimedOut = isOverdue || TIME_OUT.test(String(cause));
        return new Error(hasTimedOut ? TransportFailure.TimedOut : TransportFailure.Unreachable, { cause });
      }

      /** The time limit applies to the response and to its body separately: browsers deliver the body later. */
      async function inTime<Result>(work: Promise<Result>): Promise<Result> {
        const timer = setTimeout(() => {
          isOverdue = true;
          cancel();
        }, timeout);
        try {
          return await work;
        } catch (cause) {
          throw reworded(cause);
        } finally {
          clearTimeout(timer);
        }
      }

      const response = await inTime(fetch(url, { ...request, signal: call.signal }));
      const text = () => inTime(response.text());
      return {
        ok: response.ok,
        status: response.status,
        statusText: response.statusText,
        url,
        headers: response.headers,
        text,
        json: () => text().then(parseJson),
        bytes: () => inTime(response.arrayBuffer()).then((buffer) => new Uint8Array(buffer)),
      };
    },
  };
}
