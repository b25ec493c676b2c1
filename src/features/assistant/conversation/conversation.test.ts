/*
 * Checks `createConversation` from the outside, with the api mocked: a test asks questions, plays
 * the assistant's side of the stream, and compares the store, the requests and the reported
 * exchanges. `start` builds a conversation whose mocked `streamAnswer` records each request as a
 * `Stream`, and `stream()` hands the latest one to the test. Fake timers drive the frames and the
 * queue delay, so nothing timed happens until `pass` is awaited. The last table checks
 * `chatRequest` alone, for when a selected point is sent.
 */
import { Levels } from '@/core/reference';
import { getStorageItem } from '@/core/storage';
import { Languages } from '@/locales';
import type { StreamEvent } from '@/platform/eventStream/interface';
import { simulator } from '@/platform/simulator';
import { fetchThread, streamAnswer } from '../api';
import { type Asker, chatRequest } from './chatRequest';
import { createConversation, type Exchange } from './conversation';

jest.mock('../api');

const asker: Asker = {
  user: null,
  location: null,
  userAddress: null,
  language: Languages.En,
  place: { activeLevel: Levels.World },
};

/**
 * One request, held open so that the test decides what arrives and when. `close` resolves the
 * promise that `streamAnswer` returned and `fail` rejects it, while `emit` delivers an event and
 * leaves it pending.
 */
interface Stream {
  asked: string;
  signal: AbortSignal;
  emit(event: StreamEvent): void;
  send(...chunks: object[]): void;
  close(): void;
  fail(error: Error): void;
}

/**
 * Must equal `END_MARKER` in the conversation, which compares the chunk's whole text with it.
 */
const OVER = { assistant: '[conversation-over]' };
/**
 * The async variant also lets promises settle between timers, so `pass()` with 0 ms is enough for
 * a mocked load or a rejected stream to take effect.
 */
const pass = (milliseconds = 0) => jest.advanceTimersByTimeAsync(milliseconds);

function start() {
  const streams: Stream[] = [];
  const exchanges: Exchange[] = [];
  jest.mocked(streamAnswer).mockImplementation(
    ({ user_message, thread_id }, signal, onEvent) =>
      new Promise((close, fail) => {
        // Nothing is delivered after an abort, so a test can go on sending to a dropped stream.
        const emit = (event: StreamEvent) => signal.aborted || onEvent(event);
        const send = (...chunks: object[]) => {
          // Each message is a list whose first item is the chunk. The second item carries the text
          // "extra", which would show up in the expected answers if it were read too.
          for (const chunk of chunks) emit({ type: 'message', data: JSON.stringify([chunk, { assistant: 'extra' }]) });
        };
        streams.push({ asked: `${user_message}@${thread_id}`, signal, emit, send, close, fail });
      }),
  );
  const conversation = createConversation({
    asker: () => asker,
    onSend() {},
    onNoAnswer() {},
    onAnswer: (it) => exchanges.push(it),
  });

  return {
    ...conversation,
    exchanges,
    // Each request reads as `question@thread`, with nothing after the @ when no thread is
    // continued.
    asked: () => streams.map(({ asked }) => asked),
    shown: () => conversation.store.get().messages.map(({ value }) => value),
    stream() {
      // Tests call this straight after asking, so it relies on the request starting within the
      // same call.
      const last = streams.at(-1);
      if (!last) throw new Error('Nothing was asked');
      return last;
    },
  };
}

beforeEach(() => {
  simulator.reset();
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});
afterEach(() => void jest.useRealTimers());

test('however many chunks come within a frame, the answer is drawn once', async () => {
  const chat = start();
  chat.submitMessage('Q');
  const drawn: string[] = [];
  // Subscribed after the question was sent, so the store changes made by sending are not counted.
  chat.store.subscribe(() => drawn.push(chat.store.get().draft.value));
  chat.stream().send({ assistant: 'Ka' }, { assistant: 'dı' }, { assistant: 'köy' });
  // A faked frame comes after 16 ms at most, so 20 ms covers one. The first chunk requests the
  // frame and the other two find `isFrameDue` set.
  await pass(20);
  expect(drawn).toEqual(['Kadıköy']);
});

test('chunks build one answer and name its thread and version', async () => {
  const chat = start();
  // Blank after trimming, so it leaves neither a message nor a request.
  chat.submitMessage('  ');
  chat.submitMessage(' Q ');
  // `receive` returns before it reads the thread and version if a chunk has widgets but no text.
  // The empty list here must therefore count as no widgets, or "t" and "v2" would be lost.
  chat.stream().send({ assistant: '', widgets: [], thread_id: 't', version: 'v2' }, { assistant: 'Ka' });
  // The entries `null` and 7 are not widgets and must be left out of the answer.
  chat.stream().send({ assistant: 'dıköy' }, { widgets: [{ type: 'trend' }, null, 7] }, OVER);
  // The end marker has already cleared `waitingForNewMessage`, so this goes out at once and
  // continues thread "t".
  chat.submitMessage('Next');

  expect(chat.store.get().messages[1]).toEqual({ isUser: false, value: 'Kadıköy', widgets: [{ type: 'trend' }] });
  expect(chat.asked()).toEqual(['Q@', 'Next@t']);
  expect([chat.store.get().subTitle, await getStorageItem('ai_version')]).toEqual(['v2', 'v2']);
});

/**
 * Each way an answer can stop without the end marker. The first counts as "closed" and the other
 * four as "broken".
 */
const endings: [string, (stream: Stream) => void][] = [
  ['a close', (stream) => stream.close()],
  ['a broken connection', (stream) => stream.fail(new Error('reset'))],
  ['an error event', (stream) => stream.emit({ type: 'error', data: 'overloaded' })],
  ['data that is not JSON', (stream) => stream.emit({ type: 'message', data: '[{' })],
  ['an empty list', (stream) => stream.emit({ type: 'message', data: '[]' })],
];

test.each(endings)('%s ends the answer once and keeps what had arrived', async (name, end) => {
  const chat = start();
  chat.submitMessage('Q');
  chat.stream().send({ assistant: 'Half' });
  end(chat.stream());
  // A second ending must not add another answer: the first one has already cancelled the request
  // or settled its promise.
  chat.stream().close();
  // No frame has passed yet, so "Half" has to come from the collected answer and not from `draft`.
  await pass();

  expect(chat.shown()).toEqual(['Q', 'Half']);
  // `toMatchObject` also compares the length of a list, so this proves that the exchange was
  // reported once.
  expect(chat.exchanges).toMatchObject([{ question: 'Q', isFirstAnswer: true }]);
  expect(chat.store.get().waitingForNewMessage).toBe(false);
  // A broken answer keeps its question for another try, even though part of it came. A plain close
  // after some text counts as an answer.
  expect(chat.store.get().messages[1]?.failedQuestion).toBe(name === 'a close' ? undefined : 'Q');
});

test.each(endings)('%s before any of the answer is a failure, and the question can be asked again', async (_, end) => {
  const chat = start();
  chat.submitMessage('Q');
  end(chat.stream());
  await pass();
  // The default only satisfies the type. It has no `failedQuestion`, so the next check fails if no
  // answer was added.
  const [, failed = { isUser: false, value: '' }] = chat.store.get().messages;
  expect([failed.failedQuestion, chat.exchanges]).toEqual(['Q', []]);

  chat.askAgain(failed);
  // The first call removed the failed answer from the messages, so this one is ignored. Otherwise
  // the question would wait in the queue and go out within the 100 ms below, as a third request.
  chat.askAgain(failed);
  chat.stream().send({ assistant: 'A' }, OVER);
  await pass(100);
  expect([chat.shown(), chat.asked()]).toEqual([
    ['Q', 'A'],
    ['Q@', 'Q@'],
  ]);
  expect(chat.exchanges).toMatchObject([{ isFirstAnswer: true }]);
});

test('queued questions go out one an answer, and a question asked in the gap goes first', async () => {
  const chat = start();
  for (const question of ['1', '2', '3']) chat.submitMessage(question);
  // The thread named here is used for the queued questions too. The marker ends the answer, and
  // the delay of 100 ms starts.
  chat.stream().send({ thread_id: 't' }, OVER);
  await pass(99);
  expect(chat.asked()).toEqual(['1@']);
  await pass(1);

  chat.stream().send(OVER);
  // No answer is streaming in the gap, so this is sent at once. The timer started by answer 2 then
  // finds the conversation busy and leaves "3" in the queue until answer 4 has ended.
  chat.submitMessage('4');
  await pass(100);
  chat.stream().send(OVER);
  await pass(100);
  expect(chat.asked()).toEqual(['1@', '2@t', '4@t', '3@t']);
  // In the order 1, 2, 4. The waiting questions "2" and "3" are already among the messages when
  // answer 1 ends, but user messages do not stop it from being the first.
  expect(chat.exchanges.map(({ isFirstAnswer }) => isFirstAnswer)).toEqual([true, false, false]);
});

test('opening a thread drops the stream and the queue, and keeps a question asked while it loads', async () => {
  jest.mocked(fetchThread).mockResolvedValue([{ role: 'assistant', content: 'Stored' }]);
  const chat = start();
  chat.submitMessage('Streaming');
  chat.submitMessage('Queued');
  const dropped = chat.stream();
  dropped.send({ assistant: 'Half', thread_id: 'other' });

  chat.openThread('t');
  // The load counts as waiting, so this is queued. When the thread arrives, the messages are
  // rebuilt from the stored ones plus the queue.
  chat.submitMessage('Meanwhile');
  dropped.close();
  await pass(200);
  // The thread is already selected, so this does nothing. A reload would abort the request for
  // "Meanwhile".
  chat.openThread('t');

  expect(dropped.signal.aborted).toBe(true);
  expect(chat.shown()).toEqual(['Stored', 'Meanwhile']);
  expect(chat.asked()).toEqual(['Streaming@', 'Meanwhile@t']);
  expect([chat.store.get().draft.value, chat.exchanges.length]).toEqual(['', 0]);
});

test.each<[string, (chat: ReturnType<typeof start>) => void, string[], string]>([
  ['a retry continues it', (chat) => chat.retryThread(), ['Stored', 'Meanwhile'], 'Meanwhile@t'],
  ['a question starts a new one', (chat) => chat.submitMessage('Next'), ['Meanwhile', 'Next'], 'Meanwhile@'],
])('nothing is sent to a thread that failed to load: %s', async (_, goOn, shown, asked) => {
  jest.mocked(fetchThread).mockResolvedValue([{ role: 'assistant', content: 'Stored' }]);
  // The one-time result is used first: the first load fails with `null`, and a retry gets the
  // stored message.
  jest.mocked(fetchThread).mockResolvedValueOnce(null);
  const chat = start();
  chat.openThread('t');
  chat.submitMessage('Meanwhile');
  await pass(200);
  expect([chat.store.get().failedThreadId, chat.asked()]).toEqual(['t', []]);

  // "Next" does not show up among the requests, because "Meanwhile" goes first and its answer
  // never ends here.
  goOn(chat);
  await pass(200);
  expect([chat.store.get().failedThreadId, chat.shown(), chat.asked()]).toEqual([undefined, shown, [asked]]);
});

test('a thread that failed can be chosen again, and one that arrives after a reset is not shown', async () => {
  jest.mocked(fetchThread).mockResolvedValue([{ role: 'user', content: 'Stored' }]);
  jest.mocked(fetchThread).mockResolvedValueOnce(null);
  const chat = start();
  // The first round fails and the second loads. A failed thread is not kept as the selected one,
  // so the same id is not skipped.
  for (const shown of [[], ['Stored']]) {
    chat.openThread('t');
    await pass();
    expect(chat.shown()).toEqual(shown);
  }

  chat.openThread('u');
  // Cancels the load of "u" before its result is handled.
  chat.resetConversation();
  await pass();
  chat.submitMessage('Fresh');
  expect([chat.shown(), chat.asked()]).toEqual([['Fresh'], ['Fresh@']]);
});

test.each([
  ['that is open', [{ role: 'user', content: 'Stored' }]],
  ['that could not be loaded', null],
])('a deleted thread %s is closed, and another deletion changes nothing', async (_, stored) => {
  jest.mocked(fetchThread).mockResolvedValueOnce(stored);
  const chat = start();
  chat.openThread('t');
  await pass();
  const open = chat.store.get();
  // In the second case no thread is selected, so the id is compared with `failedThreadId`.
  chat.closeThread('u');
  expect(chat.store.get()).toEqual(open);
  chat.closeThread('t');
  expect(chat.store.get()).toMatchObject({ messages: [], failedThreadId: undefined, loadedThreadId: undefined });
});

// The point counts only at point level. Latitude 0 is treated as no point: the second row sends
// longitude 0 although the point has 29. The address sent is the point's label, "Moda", and not
// the place's "Kadıköy".
test.each([
  [Levels.Point, 41, { selectedLatitude: 41, selectedLongitude: 29, selectedAddress: 'Moda' }],
  [Levels.Point, 0, { selectedLatitude: 0, selectedLongitude: 0, selectedAddress: undefined }],
  [Levels.County, 41, { selectedLatitude: 0, selectedLongitude: 0, selectedAddress: undefined }],
])('at level %d a point at latitude %d is sent as %j', (activeLevel, latitude, sent) => {
  const point = { id: 0, label: 'Moda', level: Levels.Point, coordinate: { latitude, longitude: 29 } };
  const { selectedLatitude, selectedLongitude, selectedAddress } = chatRequest(
    { ...asker, place: { activeLevel, point, address: 'Kadıköy' } },
    'Q',
  );
  expect({ selectedLatitude, selectedLongitude, selectedAddress }).toEqual(sent);
});
