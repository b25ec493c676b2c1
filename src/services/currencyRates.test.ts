import { get } from '@/core/http';
import { createRateReads } from './currencyRates';

jest.mock('@/core/http', () => ({ ...jest.requireActual('@/core/http'), get: jest.fn() }));
const rates = { usd: 40, eur: 45, gbp: 52 };

beforeEach(() => jest.useFakeTimers({ now: new Date('2025-01-31T10:00:00Z') }));
afterEach(() => jest.useRealTimers());

test('an app that stays open reads the rates once a day, and again after a failure', async () => {
  const keep = jest.fn();
  const { readTodaysRates } = createRateReads(keep, jest.fn());

  jest.mocked(get).mockResolvedValueOnce(null).mockResolvedValue(rates);
  expect(await Promise.all([readTodaysRates(), readTodaysRates()])).toEqual([false, false]);
  expect([await readTodaysRates(), await readTodaysRates()]).toEqual([true, true]);
  expect(get).toHaveBeenCalledTimes(2);

  jest.setSystemTime(new Date('2025-02-01T10:00:00Z'));
  await readTodaysRates();
  expect(jest.mocked(get).mock.lastCall?.[0]).toContain('date=01.02.2025');
  expect(keep).toHaveBeenCalledTimes(2);
});
