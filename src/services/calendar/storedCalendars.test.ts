import { addDeviceCalendar, resetCalendarDevice } from '@testing/calendarDevice';
import { simulator } from '@/platform/simulator';
import {
  getCalendarMapFromStorage,
  getCalendarsFromStorage,
  saveCalendarToStorage,
  validateAndFixCalendarStorage,
} from './storedCalendars';

const store = (value: unknown) => simulator.shelves.store.set('tavorin_calendars', JSON.stringify(value));
const other = (id: string, title = 'Tavorin | Other') => ({ id, title, type: 'OTHER' as const, color: '#FF9800' });

beforeEach(() => {
  resetCalendarDevice();
  simulator.write('permissions', { calendar: 'denied' });
});

test.each([
  ['the older record', { BUYER: '7' }, { BUYER: '7' }],
  ['equal titles', [other('9'), other('10')], { OTHER: '10' }],
  ['a better title', [other('2', 'Tavorin | Diğer'), other('1')], { OTHER: '2' }],
  ['colours alone', [{ id: '1', color: '#4CAF50' }, { id: '2' }, { id: '3' }], { BUYER: '1', PORTFOLIO: '3' }],
])('a map is read from %s', async (_, stored, map) => {
  store(stored);
  expect(await getCalendarMapFromStorage()).toEqual(map);
});

test('with the permission, the device wins over what is stored', async () => {
  store([other('gone')]);
  simulator.write('permissions', { calendar: 'granted' });
  addDeviceCalendar('found', 'Tavorin | Other');
  expect(await getCalendarMapFromStorage()).toEqual({ OTHER: 'found' });
});

test('a title corrects its category, and a saved entry takes the place of that category', async () => {
  store([
    { ...other('1'), type: 'PORTFOLIO' },
    { ...other('2', 'Tavorin'), type: 'BUYER' },
  ]);
  expect(await validateAndFixCalendarStorage()).toEqual({ fixed: 1, total: 2, errors: [] });
  await saveCalendarToStorage(other('3'));
  expect(await getCalendarsFromStorage()).toMatchObject([other('3'), { id: '2', type: 'BUYER' }]);
});
