/*
 * Checks the pace of `poll`, its order of answers and its giving up of hanging requests, all on
 * fake timers. The async way of advancing them also runs the promise callbacks between ticks,
 * which `poll` needs to free a place and to hand on an answer.
 */
import { poll } from './poll';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('an overtaken answer is dropped, an empty one overtakes nothing, and none arrives after the stop', async () => {
  const pending: ((answer: string | null) => void)[] = [];
  const onAnswer = jest.fn();
  const stop = poll<string>(() => new Promise((resolve) => pending.push(resolve)), 500, onAnswer);
  async function answer(turn: number, text: string | null) {
    pending[turn]?.(text);
    await jest.advanceTimersByTimeAsync(0);
  }

  // Polls go out at 500, 1000 and 1500 ms and fill the three places. The empty answer to the third
  // frees one, so a fourth follows at 2000 ms.
  await jest.advanceTimersByTimeAsync(1500);
  await answer(2, null);
  await jest.advanceTimersByTimeAsync(500);
  await answer(1, 'ready');
  await answer(0, 'preparing');
  stop();
  await answer(3, 'late');
  await jest.advanceTimersByTimeAsync(5000);

  expect(onAnswer.mock.calls).toEqual([[null], ['ready']]);
  expect(pending).toHaveLength(4);
});

test('a service that takes long is heard, however often it is asked', async () => {
  const onAnswer = jest.fn();
  const answer = (signal: AbortSignal) =>
    new Promise<string | null>((resolve) => {
      signal.addEventListener('abort', () => resolve(null));
      setTimeout(() => resolve('ready'), 20_000);
    });
  const stop = poll(answer, 500, onAnswer);
  // The first poll goes out at 500 ms and is answered at 20,500 ms. It lives that long because
  // `poll` spares the earliest one waiting.
  await jest.advanceTimersByTimeAsync(21_000);
  stop();
  expect(onAnswer).toHaveBeenCalledWith('ready');
});

test('requests that hang leave room for others, and all but one are given up in time', async () => {
  let [pending, asked] = [0, 0];
  const hang = (signal: AbortSignal) => {
    [pending, asked] = [pending + 1, asked + 1];
    return new Promise<null>((resolve) =>
      signal.addEventListener('abort', () => {
        pending -= 1;
        resolve(null);
      }),
    );
  };
  const onAnswer = jest.fn();
  const stop = poll(hang, 500, onAnswer);

  await jest.advanceTimersByTimeAsync(10_000);
  expect([pending, asked]).toEqual([3, 3]);
  await jest.advanceTimersByTimeAsync(10_000);
  // The second and third polls have passed their deadline and two new ones have taken their
  // places. The first still waits, hence three pending out of five.
  expect([pending, asked]).toEqual([3, 5]);
  expect(onAnswer.mock.calls).toEqual([[null], [null]]);
  stop();
  expect(pending).toBe(0);
});
