import { setDeviceZone } from '@testing/deviceZone';
import { files, Languages } from '@/locales';
import { simulator } from '@/platform/simulator';
import { getTimezoneAbbreviation } from './names';
import { formatTimezoneOffset, getTimezoneOffset } from './offsets';
import { calculateTimezones } from './timezoneInfo';
import { zoneTable } from './zoneTable';

const [JANUARY, JULY] = [new Date('2025-01-15T12:00Z'), new Date('2025-07-15T12:00Z')];
const HOUR = 3_600_000;
const calculate = (options: Partial<Parameters<typeof calculateTimezones>[0]> = {}) =>
  calculateTimezones({ t: files[Languages.En], isSignedIn: true, ...options });

beforeEach(() => {
  simulator.reset();
  setDeviceZone('Europe/Istanbul');
  jest.useFakeTimers({ now: JULY });
});

test("the table's offsets are the zone database's", () => {
  for (const row of zoneTable) {
    const [january, july] = [getTimezoneOffset(row.id, JANUARY), getTimezoneOffset(row.id, JULY)];
    const offsets = [january, Math.min(january, july), Math.max(january, july)].map(formatTimezoneOffset);
    expect([row.id, row.offset, row.standardTimeOffset, row.summerTimeOffset]).toEqual([row.id, ...offsets]);
  }
});

test.each([
  ['Europe/Berlin', JULY, 'CEST (UTC+02:00)'],
  ['Australia/Sydney', JULY, 'AEST (UTC+10:00)'],
  ['America/Halifax', JANUARY, 'AST (UTC-04:00)'],
  ['Europe/Lisbon', JULY, 'WE (UTC+01:00)'],
  ['America/St_Johns', JANUARY, 'SJ (UTC-03:30)'],
  ['Asia/Yerevan', JANUARY, 'YERE (UTC+04:00)'],
  ['Mars/Olympus_Mons', JANUARY, 'Olympus_Mons'],
])('%s on %s is %s', (zone, instant, text) => {
  expect(getTimezoneAbbreviation(zone, instant)).toBe(text);
});

test("the options begin with the device's zone and show what is in force now", async () => {
  const { timezoneOptions } = await calculate();
  expect(timezoneOptions).toHaveLength(67);
  expect(timezoneOptions[0]).toEqual({
    label: '🏠 Istanbul (Europe) UTC+03:00',
    value: 'Europe/Istanbul',
    isRecommended: true,
  });
  const turkish = await calculate({ t: files[Languages.Tr] });
  expect(turkish.timezoneOptions[0]?.label).toBe('🏠 İstanbul (Avrupa) UTC+03:00');
  expect(timezoneOptions.filter(({ value }) => /Berlin|Sydney/.test(value))).toMatchObject([
    { label: 'Berlin (Europe) UTC+02:00 (DST)', abbreviation: 'CEST (UTC+02:00)' },
    { label: 'Sydney (Australia & Pacific) UTC+10:00', abbreviation: 'AEST (UTC+10:00)' },
  ]);
});

test('signed out there are no lists', async () => {
  expect(await calculate({ isSignedIn: false })).toMatchObject({ timezoneList: [], timezoneOptions: [] });
});

test('the stored record serves for a day, unless a refresh is forced', async () => {
  await calculate();
  jest.advanceTimersByTime(23 * HOUR);
  expect((await calculate()).lastCalculated).toBe(JULY.getTime());
  jest.advanceTimersByTime(HOUR);
  expect((await calculate()).lastCalculated).toBe(Date.now());
  jest.advanceTimersByTime(HOUR);
  expect((await calculate({ forceRefresh: true })).lastCalculated).toBe(Date.now());
});

test('a record of another zone or language is rebuilt, even when it cannot be stored', async () => {
  await calculate();
  setDeviceZone('Europe/Lisbon');
  expect((await calculate()).timezoneOptions[0]?.label).toBe('🏠 Lisbon (Device) UTC+01:00');

  jest.spyOn(console, 'error').mockImplementation(() => {});
  simulator.fail('keyValueStore.setItem');
  expect((await calculate({ t: files[Languages.Tr] })).deviceTimezoneInfo.name).toBe('Lisbon (Cihaz)');
});
