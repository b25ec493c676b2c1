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

  await jest.advanceTimersByTimeAsync(2499);
  expect(pending).toHaveLength(4);
  await answer(2, null);
  await answer(1, 'ready');
  await answer(0, 'preparing');
  stop();
  await answer(3, 'late');
  await jest.advanceTimersByTimeAsync(5000);

  expect(onAnswer.mock.calls).toEqual([[null], ['ready']]);
  expect(pending).toHaveLength(4);
});
