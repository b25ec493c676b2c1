import {
  agendaOf,
  dayFromToday,
  deviceEvent,
  dragSlot,
  openCalendar,
  openTimeSheet,
  pickDay,
} from '../e2e/support/calendar';
import { expect, sampleAccounts, test } from '../e2e/support/fixtures';
import { watchRenders } from './support/renders';
import { report } from './support/report';

const DAYS = 80;
const HOURS = ['06', '07', '18', '19', '20'];

declare global {
  var dayMapWalks: number;
}

/** Runs in the page. Whatever copies the events by day, or derives marks from them, lists that record first. */
function countDayMapWalks(days: number) {
  const { entries } = Object;
  globalThis.dayMapWalks = 0;
  Object.entries = (record: object) => {
    const listed = entries(record);
    if (listed.length >= days && /^\d{4}-/.test(listed[0]?.[0] ?? '')) dayMapWalks++;
    return listed;
  };
}

test('dragging an edited event among 400 others', async ({ app, page }) => {
  const tomorrow = dayFromToday(1);
  const others = Array.from({ length: DAYS }, (_, day) =>
    HOURS.map((hour) => deviceEvent(`${day} ${hour}`, [dayFromToday(day), `${hour}:00`, `${hour}:45`])),
  );
  const rendersDuring = await watchRenders(page);
  const device = agendaOf(deviceEvent('Viewing', [tomorrow, '09:00', '10:00']), ...others.flat());
  await app.open({ as: sampleAccounts.agent, device });
  await openCalendar(page);
  await pickDay(page, tomorrow);
  await page.getByRole('button', { name: /^Viewing/ }).click({ delay: 800 });
  const sheet = await openTimeSheet(page);
  const slot = sheet.getByRole('slider', { name: 'Viewing' });
  await sheet.getByText('1 18', { exact: true }).waitFor();

  await page.evaluate(countDayMapWalks, DAYS);
  const renders = await rendersDuring(() => dragSlot(slot, 300));
  await expect(slot).toContainText('14:00 - 15:00');

  const name = 'Calendar: dragging a slot in 20 steps';
  report({
    name: `${name}, copies of the day map`,
    value: await page.evaluate(() => dayMapWalks),
    unit: 'copies',
    atMost: 0,
  });
  report({ name: `${name}, renders of its block`, value: renders.ChoiceBlock ?? 0, unit: 'renders', atMost: 44 });
  report({ name: `${name}, renders of other blocks`, value: renders.PlainBlock ?? 0, unit: 'renders', atMost: 0 });
  report({ name: `${name}, renders of the strip`, value: renders.WeekRow ?? 0, unit: 'renders', atMost: 0 });
});
