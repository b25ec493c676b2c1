import { calendarItem } from '@testing/calendarItem';
import { fileByDay } from '@/contexts/calendar/days';
import { files, Languages } from '@/locales';
import { agendaTexts } from './agendaTexts';

const bothDays = 'Mar 3 - Mar 4';

test.each([
  ['03T10:00', '03T11:00', [{ times: '10:00 - 11:00', date: 'Mar 3, 2025' }]],
  ['03T00:00', '03T23:59', [{ date: 'Mar 3, 2025' }]],
  ['03T10:00', '05T12:00', [{ badge: 'Starts' }, { badge: 'Continues' }, { badge: 'Ends' }]],
  ['03T00:00', '04T00:00', ['Starts', 'Ends'].map((badge) => ({ badge, date: bothDays }))],
])('the cards of an event from %s to %s', (start, end, expected) => {
  const days = fileByDay([calendarItem({ start: `2025-03-${start}:00`, end: `2025-03-${end}:00` })]);
  const pieces = Object.values(days).flat();
  expect(pieces.map((piece) => agendaTexts(piece, files[Languages.En], 'en'))).toEqual(expected);
});
