import { transport } from '.';

test('an answer that arrives for minutes is waited for, though not for ever', async () => {
  jest.useFakeTimers();
  const fetching = jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));
  void transport.send('https://example.com');
  const isGivenUp = () => fetching.mock.calls[0]?.[1]?.signal?.aborted;

  await jest.advanceTimersByTimeAsync(2 * 60_000);
  expect(isGivenUp()).toBe(false);
  await jest.advanceTimersByTimeAsync(2 * 60_000);
  expect(isGivenUp()).toBe(true);
  jest.useRealTimers();
});
