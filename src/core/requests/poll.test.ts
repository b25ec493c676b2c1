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

test('requests that hang leave room for others, and are given up in time', async () => {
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
  expect([pending, asked]).toEqual([3, 6]);
  expect(onAnswer.mock.calls).toEqual([[null], [null], [null]]);
  stop();
  expect(pending).toBe(0);
});
