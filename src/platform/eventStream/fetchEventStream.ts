import { createParser } from 'eventsource-parser';
import type { EventStream, StreamRequest } from './interface';

type Fetch = (
  url: string,
  request: StreamRequest & { method: string },
) => Promise<{ ok: boolean; status: number; body: ReadableStream<Uint8Array> | null }>;

/** The longest event in characters. Without a limit, a line that never ends would fill the memory. */
const LONGEST_EVENT = 2 ** 20;

/**
 * How long the server may stay silent. When the phone changes networks, the connection can be cut without any error,
 * and only the silence shows it.
 */
const LONGEST_SILENCE_MS = 120_000;

function beforeSilence<Result>(step: Promise<Result>): Promise<Result> {
  let timer: ReturnType<typeof setTimeout>;
  const silence = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('The event stream has fallen silent')), LONGEST_SILENCE_MS);
  });
  return Promise.race([step, silence]).finally(() => clearTimeout(timer));
}

export function createFetchEventStream(fetch: Fetch): EventStream {
  return {
    async post(url, { signal, ...request }, onEvent) {
      const call = new AbortController();
      const close = () => call.abort();
      if (signal.aborted) close();
      signal.addEventListener('abort', close);

      try {
        const { ok, status, body } = await beforeSilence(
          fetch(url, { ...request, method: 'POST', signal: call.signal }),
        );
        if (!ok || !body) throw new Error(`The event stream was refused with status ${status}`);

        const reader = body.getReader();
        const decoder = new TextDecoder();
        const parser = createParser({
          maxBufferSize: LONGEST_EVENT,
          onEvent: ({ event = 'message', data }) => signal.aborted || onEvent({ type: event, data }),
        });

        let endedInCr = false;
        while (!signal.aborted) {
          const { done, value } = await beforeSilence(reader.read());
          if (done) return;
          // With `stream`, the decoder keeps the first bytes of a letter until the rest arrive.
          const text = decoder.decode(value, { stream: true });
          if (!text) continue;
          // The parser would hold back an event whose last line ends in CR, waiting for an LF that may never come.
          parser.feed((endedInCr ? text.replace(/^\n/, '') : text).replace(/\r\n?/g, '\n'));
          endedInCr = text.endsWith('\r');
        }
      } finally {
        // Otherwise a stream that was given up would keep its connection open.
        close();
        signal.removeEventListener('abort', close);
      }
    },
  };
}
