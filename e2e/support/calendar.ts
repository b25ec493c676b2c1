import { expect, type Locator, type Page } from '@playwright/test';
import dayjs from 'dayjs';
import type { DeviceCalendarEvent } from '@/platform/calendars/interface';
import type { DeviceSeed } from './device';
import { mainTab } from './frame';
import { dragBy } from './gestures';

const HOUR_HEIGHT = 50;
/** Journeys run on a device in Istanbul, which has no summer time. */
const DEVICE_OFFSET_MS = 3 * 3_600_000;

/** "YYYY-MM-DD" on the device's clocks, some days from today. */
export const dayFromToday = (days: number) =>
  new Date(Date.now() + DEVICE_OFFSET_MS + days * 86_400_000).toISOString().slice(0, 10);

/** The instant at which the device's clocks show "HH:mm" on a day. */
export const instantOf = (day: string, clock: string) => new Date(`${day}T${clock}:00+03:00`).toISOString();

const calendarTitles = {
  buyer: 'Tavorin | Buyer Negotiations',
  seller: 'Tavorin | Seller Negotiations',
  official: 'Tavorin | Administrative Proceedings',
};

export function deviceEvent(
  title: string,
  [day, from, to]: [day: string, from: string, to: string],
  fields: Partial<DeviceCalendarEvent> & { calendarId?: keyof typeof calendarTitles } = {},
): DeviceCalendarEvent {
  const times = { startDate: instantOf(day, from), endDate: instantOf(day, to) };
  return { id: title, calendarId: 'buyer', title, ...times, notes: '', location: '', url: '', alarms: [], ...fields };
}

/** For `app.open({ device })`: all is allowed, and the first sync takes these events over. */
export function agendaOf(...events: DeviceCalendarEvent[]): DeviceSeed {
  const list = Object.entries(calendarTitles)
    .filter(([id]) => events.some(({ calendarId }) => calendarId === id))
    .map(([id, title]) => ({ id, title, isWritable: true, isHidden: false }));
  return {
    permissions: { calendar: 'granted', notifications: 'granted', contacts: 'granted' },
    ...(events.length > 0 && { calendars: { list, events } }),
  };
}

/** The CRM hub opens on its agenda. */
export const openCalendar = (page: Page) => mainTab(page, 'CRM').click();

export const eventForm = (page: Page) => page.getByRole('dialog', { name: /^(Add Event|Edit)$/ });
export const eventViewer = (page: Page) => page.getByRole('dialog', { name: 'Event Details' });
const timeSheet = (page: Page) => page.getByRole('dialog', { name: 'Date & Time' });

/** Presses a window's check button, and waits for the window to go. */
export async function confirm(window: Locator): Promise<void> {
  await window.getByRole('button', { name: 'Ok', exact: true }).first().click();
  await window.waitFor({ state: 'hidden' });
}

export const strip = (scope: Page | Locator) =>
  scope.getByTestId('expandable-calendar').filter({ visible: true }).last();

export const stripDay = (scope: Page | Locator, day: string) =>
  strip(scope).getByRole('button', { name: dayjs(day).format('dddd, MMMM D, YYYY'), exact: true });

/** Turns the strip on to a day of this week or a later one, and presses it. */
export async function pickDay(scope: Page | Locator, day: string): Promise<void> {
  const next = strip(scope).getByRole('button', { name: 'Next week' });
  await next.waitFor();
  await expect(async () => {
    if ((await stripDay(scope, day).count()) === 0) await next.click();
    expect(await stripDay(scope, day).count()).toBe(1);
  }).toPass({ timeout: 15_000, intervals: [100] });
  await stripDay(scope, day).click();
}

/** Holds the shown day's timeline at an hour, such as 9.5, near its right edge, where no block reaches. */
export async function longPressTimeline(scope: Page | Locator, day: string, hour: number): Promise<void> {
  const background = scope.getByTestId(`timeline-${day}`).last();
  const width = (await background.boundingBox())?.width ?? 0;
  await background.click({ position: { x: width - 4, y: hour * HOUR_HEIGHT }, delay: 800 });
}

/** Strictly sideways, at noon. The day is taller than the screen, so its visible middle is not its own. */
export async function swipeTimeline(page: Page, day: string, distance: number): Promise<void> {
  const timeline = page.getByTestId(`timeline-${day}`);
  await timeline.hover();
  await dragBy(timeline, distance);
}

/** Drags the chosen time's block, or one of its handles, by the mouse. */
export async function dragSlot(grip: Locator, minutes: number): Promise<void> {
  const { mouse } = grip.page();
  await grip.hover();
  const box = await grip.boundingBox();
  if (!box) throw new Error(`${grip} is not on the screen.`);
  await mouse.down();
  await mouse.move(box.x + box.width / 2, box.y + box.height / 2 + (minutes / 60) * HOUR_HEIGHT, { steps: 20 });
  await mouse.up();
}

export async function openTimeSheet(page: Page): Promise<Locator> {
  await eventForm(page).getByRole('button', { name: 'Date & Time' }).click();
  await strip(timeSheet(page)).getByRole('heading').click();
  return timeSheet(page);
}

/** In the time sheet's precise mode. `time` is "YYYY-MM-DDTHH:mm". */
export async function setPreciseTime(page: Page, field: 'Start Time' | 'End Time', time: string): Promise<void> {
  await timeSheet(page).getByRole('button', { name: field }).click();
  const dialog = page.getByRole('alertdialog');
  await dialog.locator('input').fill(time);
  await dialog.getByRole('button', { name: 'Ok' }).click();
}
