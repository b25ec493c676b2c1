import fc from 'fast-check';
import { createFetchEventStream } from './fetchEventStream';
import type { StreamEvent, StreamRequest } from './interface';

/** Sends the bytes in pieces, cut at `cuts`, and returns the events that are read from them. */
async function eventsOf(bytes: Uint8Array, cuts: number[], { status = 200, closeAfter = -1 } = {}) {
  const ends = [...new Set([...cuts.map((cut) => cut % (bytes.length + 1)), bytes.length])].sort((a, b) => a - b);
  const body = new ReadableStream<Uint8Array>({
    start(controller) {
      for (const [index, end] of ends.entries()) controller.enqueue(bytes.slice(ends[index - 1] ?? 0, end));
      controller.close();
    },
  });
  const events: StreamEvent[] = [];
  const closer = new AbortController();
  await createFetchEventStream(async () => ({ ok: status === 200, status, body })).post(
    'https://example.com',
    { headers: {}, body: '', signal: closer.signal },
    (event) => events.push(event) === closeAfter && closer.abort(),
  );
  return events;
}

const anyCuts = fc.array(fc.nat(), { maxLength: 60, size: 'max' });
const utf8 = (text: string) => new TextEncoder().encode(text);

test('every message arrives whole, wherever a line or a letter is cut and whatever ends the lines', () => {
  const line = fc.string({ unit: fc.constantFrom(...'aışğİ€🏠: "') });
  const messages = fc.array(fc.array(line, { minLength: 1, maxLength: 3 }));

  return fc.assert(
    fc.asyncProperty(messages, fc.constantFrom('\n', '\r\n', '\r'), anyCuts, async (sent, lineEnd, cuts) => {
      const lines = sent.flatMap((message) => [': keep alive', ...message.map((text) => `data: ${text}`), '']);
      const events = await eventsOf(utf8(lines.map((text) => text + lineEnd).join('')), cuts);
      expect(events).toEqual(sent.map((message) => ({ type: 'message', data: message.join('\n') })));
    }),
    { numRuns: 500 },
  );
});

test('no bytes break the parser, and their cuts never change what is read', () => {
  const syntax = fc.constantFrom('data:', 'data', 'event: x', 'retry: z', 'id:\0', ':', '\n', '\n\n', '\r', '\r\n');
  const noise = fc.array(fc.oneof(syntax.map(utf8), fc.uint8Array({ maxLength: 4 })), { maxLength: 40, size: 'max' });

  return fc.assert(
    fc.asyncProperty(noise, anyCuts, async (parts, cuts) => {
      const bytes = Buffer.concat(parts);
      expect(await eventsOf(bytes, cuts)).toEqual(await eventsOf(bytes, []));
    }),
    { numRuns: 2000 },
  );
});

test('a stream that falls silent fails and lets its connection go, and a slow one does not', async () => {
  jest.useFakeTimers();
  const body = new ReadableStream<Uint8Array>({
    start: (controller) => void setTimeout(() => controller.enqueue(utf8(': keep alive\n')), 110_000),
  });
  const onFailure = jest.fn();
  const fetch = jest.fn(async (_url: string, _request: StreamRequest) => ({ ok: true, status: 200, body }));
  createFetchEventStream(fetch)
    .post('https://example.com', { headers: {}, body: '', signal: new AbortController().signal }, () => {})
    .catch(onFailure);

  await jest.advanceTimersByTimeAsync(229_000);
  expect(onFailure).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(2000);
  expect(onFailure).toHaveBeenCalledTimes(1);
  expect(fetch.mock.calls[0]?.[1].signal.aborted).toBe(true);
  jest.useRealTimers();
});

test('a closed stream delivers nothing more, and a refused or endless one fails', async () => {
  const two = utf8('data: 1\n\ndata: 2\n\n');
  expect(await eventsOf(two, [], { closeAfter: 1 })).toHaveLength(1);
  await expect(eventsOf(two, [], { status: 502 })).rejects.toThrow('502');
  await expect(eventsOf(utf8('x'.repeat(3e6)), [1e6, 2e6])).rejects.toThrow('buffer');
});
