/*
 * Plays the chat assistant: a question posted to /evaluate gets an answer streamed word by word,
 * and /history lists, opens or deletes the threads that such exchanges leave behind. Each route
 * first lets askingUser settle whose conversations are meant, then works on the array from
 * threadsOf. keep and the delete route change that array in place, so they rely on it being the
 * live one. assistantStore sets the pace of the stream and can hold or replace the answer.
 */
import { randomUUID } from 'node:crypto';
import { streamSSE } from 'hono/streaming';
import type { ChatHistoryMessage, ChatHistoryRecord, ChatStreamChunk } from '@/core/records/chatThread';
import type { Subject } from '../data/assistant/cards';
import { messagesOf, type StoredThread, scriptedAnswer, threadsOf } from '../data/chatThreads';
import { serverTime } from '../data/time';
import { Level, type Point, placeAt, placeByIds, samplePoints } from '../geography';
import { type Call, defineStore, del, get, post, refuse } from '../server';

const VERSION = 'Sample';
const LONGEST_TITLE = 60;
/** The wait before an answer begins, in words. */
const THINKING_TIME = 8;

interface AssistantBehaviour {
  /** The pause before each word. */
  wordMs: number;
  /** Every answer stops halfway until this settles. */
  hold?: Promise<unknown>;
  /** Given in place of the scripted answers. */
  answer?: ChatHistoryMessage;
}

export const assistantStore = defineStore((): AssistantBehaviour => ({ wordMs: 60 }));

/** The signed-in user's id, which the request must also name. */
function askingUser({ user, requireCaptcha }: Call, namedId: string): string {
  requireCaptcha();
  return user().id === namedId ? namedId : refuse(403, "These are another user's conversations.");
}

function namedThread(call: Call, userId: string): StoredThread {
  const id = call.query.text('thread_id');
  return threadsOf(call, userId).find(({ thread_id }) => thread_id === id) ?? refuse(404, 'There is no such thread.');
}

/** The point chosen on the map, else the map's region, else the device's position, else the sample place. */
function subjectOf({ body }: Call, userId: string): Subject {
  const pointOf = (latitude: string, longitude: string): Point => ({
    latitude: body.number(latitude),
    longitude: body.number(longitude),
  });
  // A latitude of 0 counts as no point, so the next candidate in the chain gets its turn.
  const at = (point: Point) => {
    const place = point.latitude ? placeAt(point, Level.District) : undefined;
    return place && { userId, place, point };
  };
  const ids = {
    countryId: body.number('country'),
    cityId: body.number('city'),
    countyId: body.number('county'),
    districtId: body.number('district'),
  };
  const region = ids.cityId ? placeByIds(ids) : undefined;

  return (
    at(pointOf('selectedLatitude', 'selectedLongitude')) ??
    (region && { userId, place: region, point: region.center }) ??
    at(pointOf('latitude', 'longitude')) ??
    at(samplePoints.kadikoy) ??
    refuse(400, 'The question is about no known place.')
  );
}

/** Adds an exchange to its thread and moves that to the top. An id that is not known starts a new thread. */
function keep(call: Call, userId: string, question: string, answer: ChatHistoryMessage): StoredThread {
  const threads = threadsOf(call, userId);
  const index = threads.findIndex(({ thread_id }) => thread_id === call.body.optionalText('thread_id'));
  // For an unknown id the index is -1, and splice(-1, 1) would take out the last thread, hence the
  // guard. A known thread is lifted out here and put back on top below: a question in c turns [a,
  // b, c] into [c, a, b].
  const [known] = index < 0 ? [] : threads.splice(index, 1);
  const thread = {
    thread_id: known?.thread_id ?? randomUUID(),
    title: known?.title ?? question.slice(0, LONGEST_TITLE),
    update_date: serverTime(),
    messages: [...(known ? messagesOf(call, userId, known) : []), { role: 'user', content: question }, answer],
  };
  threads.unshift(thread);
  return thread;
}

export const assistantRoutes = [
  post('quibUrl', '/evaluate', (call) => {
    const { body, context, state } = call;
    const userId = askingUser(call, body.require('currency').text('user_id'));
    const question = body.text('user_message');
    const behaviour = state(assistantStore);
    // A fixed answer skips subjectOf as well, so the question then needs no place.
    const answer = behaviour.answer ?? scriptedAnswer(call, subjectOf(call, userId), question, body.number('language'));
    // The exchange is stored before the stream opens, so it stays in the history even when the
    // client leaves midway.
    const { thread_id } = keep(call, userId, question, answer);
    // Splits behind each white space, so 'Hello big town' gives 'Hello ', 'big ' and 'town', which
    // join up to the exact answer.
    const words = (answer.content ?? '').split(/(?<=\s)/);

    return streamSSE(context, async (stream) => {
      /** In two parts, cut inside its first letter beyond ASCII, as a real network may deliver it. */
      async function send(chunk: ChatStreamChunk, pause: number) {
        const bytes = Buffer.from(`data: ${JSON.stringify([chunk])}\n\n`);
        // With the first byte above 0x7f at index 40 the cut is 41, right after that letter's
        // first byte. In plain ASCII findIndex gives -1, the sum is 0, and the chunk is halved
        // instead.
        const cut = bytes.findIndex((byte) => byte > 0x7f) + 1 || bytes.length >> 1;
        await stream.write(bytes.subarray(0, cut));
        await stream.sleep(pause);
        await stream.write(bytes.subarray(cut));
      }

      // Tells the client the thread_id ahead of the first word; at 60 ms a word, its two halves
      // lie 480 ms apart.
      await send({ assistant: '', version: VERSION, thread_id }, behaviour.wordMs * THINKING_TIME);
      for (const [index, assistant] of words.entries()) {
        // Of five words, two go out before this wait. The client may leave during it, so the abort
        // is checked afterwards.
        if (index === words.length >> 1) await behaviour.hold;
        if (stream.aborted) return;
        await send({ assistant, version: VERSION, thread_id }, behaviour.wordMs);
      }
      await send({ widgets: answer.widgets ?? undefined }, behaviour.wordMs);
      await send({ assistant: '[conversation-over]' }, behaviour.wordMs);
    });
  }),

  get('quibUrl', '/history', (call) => {
    const userId = askingUser(call, call.query.text('user_id'));
    if (call.query.has('thread_id')) return { messages: messagesOf(call, userId, namedThread(call, userId)) };

    const threads = threadsOf(call, userId).map(({ messages, ...thread }) => ({
      ...thread,
      message_count: messages?.length ?? 2,
    }));
    return { threads } satisfies ChatHistoryRecord;
  }),

  del('quibUrl', '/history', (call) => {
    const userId = askingUser(call, call.query.text('user_id'));
    const threads = threadsOf(call, userId);
    // namedThread refuses an unknown id before splice runs, and indexOf relies on both lookups
    // yielding the same thread object.
    threads.splice(threads.indexOf(namedThread(call, userId)), 1);
    return { success: true };
  }),
];
