import type { ValuationQueueAnswer } from '@/core/records/property';
import { announceSignOut } from '@/services/signOutEvent';
import { onNewValue } from '@/services/storedProperty';
import { valuationsRevision } from '@/services/valuationList';
import { pollQueue, sendToQueue } from './api';
import {
  LATE_POLL_INTERVAL_MS,
  POLL_INTERVAL_MS,
  queueProperty,
  waitForValue,
  watchForLateValue,
} from './runValuation';

jest.mock('./api');
const [send, poll] = [jest.mocked(sendToQueue), jest.mocked(pollQueue)];

beforeEach(() => {
  jest.useFakeTimers();
  jest.resetAllMocks();
});
afterEach(() => jest.useRealTimers());

function start() {
  const leaving = new AbortController();
  return { outcome: waitForValue(7, leaving.signal), leave: () => leaving.abort() };
}

const pass = (polls: number) => jest.advanceTimersByTimeAsync(polls * POLL_INTERVAL_MS);

test('polling goes on through failures and past a poll that hangs, and ends with the value', async () => {
  poll
    .mockResolvedValueOnce(null)
    .mockReturnValueOnce(new Promise(() => {}))
    .mockResolvedValueOnce({ IsValuated: false })
    .mockResolvedValue({ PropertyId: 7, IsValuated: true });
  const { outcome } = start();

  await pass(0.99);
  expect(poll).not.toHaveBeenCalled();
  await pass(9);
  expect(await outcome).toEqual({ status: 'valuated', propertyId: 7 });
  expect(poll).toHaveBeenCalledTimes(4);
});

test.each<[number | null, ValuationQueueAnswer | null, number | undefined]>([
  [null, null, undefined],
  [null, { IsValuated: true }, undefined],
  [3, {}, undefined],
  [3, { IsValuated: true }, 3],
  [3, { PropertyId: 7 }, 3],
])('the property %s, answered with %j, is asked after as %s', async (id, answer, polledId) => {
  send.mockResolvedValue(answer);
  expect((await queueProperty({ Id: id }, undefined)) || undefined).toBe(polledId);
});

test.each([0, 2])('leaving after %i polls stops the polling', async (polls) => {
  poll.mockResolvedValue({ IsValuated: false });
  const { outcome, leave } = start();
  if (polls > 0) await pass(polls);
  leave();
  await pass(5);

  expect(await outcome).toEqual({ status: 'cancelled' });
  expect(poll).toHaveBeenCalledTimes(polls);
});

const passLate = (polls: number) => jest.advanceTimersByTimeAsync(polls * LATE_POLL_INTERVAL_MS);

test('a late value is announced once', async () => {
  const [heard, before] = [jest.fn(), valuationsRevision()];
  const stop = onNewValue(7, heard);
  poll.mockResolvedValueOnce({ IsValuated: false }).mockResolvedValueOnce(null).mockResolvedValue({ IsValuated: true });
  watchForLateValue(7);

  await passLate(2);
  expect(heard).not.toHaveBeenCalled();
  await passLate(5);
  expect(heard).toHaveBeenCalledTimes(1);
  expect(valuationsRevision()).toBe(before + 1);
  expect(poll).toHaveBeenCalledTimes(3);
  stop();
});

test('a late value is asked for neither for ever nor after a sign-out', async () => {
  poll.mockResolvedValue({ IsValuated: false });
  watchForLateValue(7);
  await passLate(100);
  expect(poll).toHaveBeenCalledTimes(40);

  watchForLateValue(7);
  await passLate(1);
  announceSignOut();
  await passLate(5);
  expect(poll).toHaveBeenCalledTimes(41);
});
