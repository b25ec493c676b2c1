import { act, renderHook } from '@testing-library/react-native';
import { fetchReports } from '../api';
import { useReportPoll } from './useReportPoll';

jest.mock('../api');
jest.mock('@/contexts', () => ({ useUserContext: () => ({ user: { information: { id: { value: 'u1' } } } }) }));
const ask = jest.mocked(fetchReports);

beforeEach(() => {
  jest.useFakeTimers();
  ask.mockReset();
});
afterEach(() => jest.useRealTimers());

/** Lets one poll be answered with reports of these statuses, or not at all. */
function answerWith(statuses: (number | string)[] | null) {
  ask.mockResolvedValue(
    statuses?.map((Status, id) => ({ TasinmazDegeriId: id, Status, Name: '', CreateDate: '' })) ?? null,
  );
  return act(() => jest.advanceTimersByTimeAsync(500));
}

test.each([
  [[], { isLoading: false, isPreparing: false }, 1],
  [[100, '40'], { isLoading: false, isPreparing: false }, 1],
  [[100, 10], { isLoading: false, isPreparing: true }, 2],
  [[20], { isLoading: true, isPreparing: false }, 2],
  [null, { isLoading: true, isPreparing: false }, 2],
])('the statuses %j give %j, after %d of two polls', async (statuses, state, polls) => {
  const { result } = renderHook(() => useReportPoll(7, true));
  await answerWith(statuses);
  await answerWith(statuses);

  expect(result.current).toMatchObject(state);
  expect(ask).toHaveBeenCalledTimes(polls);
});

test('a repeated or an empty answer changes nothing, and a restart follows the reports again', async () => {
  const { result } = renderHook(() => useReportPoll(7, true));
  await answerWith([10]);
  const { list } = result.current;
  await answerWith([10]);
  await answerWith(null);
  expect(result.current.list).toBe(list);

  await answerWith([100]);
  act(() => result.current.restart());
  expect(result.current.isLoading).toBe(false);
  await answerWith([100, 10]);
  expect(result.current.isPreparing).toBe(true);
});

test('failures in a row are told, until an answer comes, even the one from before', async () => {
  const { result } = renderHook(() => useReportPoll(7, true));
  for (const statuses of [[10], null, null, null]) await answerWith(statuses);
  expect(result.current).toMatchObject({ hasFailed: true, isPreparing: false, list: [{ Status: 10 }] });

  await answerWith([10]);
  expect(result.current).toMatchObject({ hasFailed: false, isPreparing: true });
});
