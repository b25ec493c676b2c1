import { simulator } from '../simulator';
import { system } from '../system';
import type { Calendars, DeviceCalendarEvent } from './interface';

function read() {
  if (simulator.read('permissions').calendar !== 'granted') throw new Error('Missing calendar permission');
  return simulator.read('calendars');
}

const writeEvents = (events: DeviceCalendarEvent[]) => simulator.write('calendars', { events });

function nextId(): string {
  const lastId = read().lastId + 1;
  simulator.write('calendars', { lastId });
  return `new-${lastId}`;
}

function requireWritable(calendarId: string) {
  const calendar = read().list.find(({ id }) => id === calendarId);
  if (!calendar?.isWritable) throw new Error(`Calendar ${calendarId} is missing or read-only`);
}

function findWritableEvent(id: string) {
  const event = read().events.find((each) => each.id === id);
  if (event?.isOccurrence) throw new Error('A repeating event cannot be changed');
  if (event) requireWritable(event.calendarId);
  return event;
}

function changeEvent(id: string, change: (event: DeviceCalendarEvent) => DeviceCalendarEvent) {
  const event = findWritableEvent(id);
  if (!event) throw new Error(`No event has the id ${id}`);
  writeEvents(read().events.map((each) => (each === event ? change(event) : each)));
}

function decoded(url: string): string {
  try {
    return decodeURIComponent(url);
  } catch {
    return '';
  }
}

/** Returns an event as the phones do: iOS decodes its link, and Android has no links. */
const handOver = (event: DeviceCalendarEvent) => ({ ...event, url: system.isIOS ? decoded(event.url) : '' });

export const calendars: Calendars = {
  async list() {
    simulator.check('calendars.list');
    return read().list;
  },
  async create({ title, color }) {
    simulator.perform('calendars.create', title, color);
    const id = nextId();
    simulator.write('calendars', { list: [...read().list, { id, title, color, isWritable: true, isHidden: false }] });
    return id;
  },
  async getEvents(calendarIds, from, to) {
    simulator.check('calendars.getEvents');
    const { list, events } = read();
    const shown = new Set(list.filter(({ id, isHidden }) => !isHidden && calendarIds.includes(id)).map(({ id }) => id));
    const isInRange = (start: Date, end: Date) =>
      system.isAndroid ? start >= from && end <= to : start < to && end > from;
    return events
      .filter((event) => shown.has(event.calendarId) && isInRange(new Date(event.startDate), new Date(event.endDate)))
      .sort((a, b) => Date.parse(a.startDate) - Date.parse(b.startDate))
      .map(handOver);
  },
  async getEvent(id) {
    simulator.check('calendars.getEvent');
    const event = read().events.find((each) => each.id === id);
    return event ? handOver(event) : null;
  },
  async createEvent(calendarId, details) {
    simulator.perform('calendars.createEvent', calendarId, details);
    requireWritable(calendarId);
    const id = nextId();
    writeEvents([...read().events, { ...details, id, calendarId }]);
    return id;
  },
  async updateEvent(id, details) {
    simulator.perform('calendars.updateEvent', id, details);
    changeEvent(id, ({ calendarId, url }) => ({ url, ...details, id, calendarId }));
  },
  async moveEvent(id, calendarId, details) {
    simulator.perform('calendars.moveEvent', id, calendarId, details);
    requireWritable(calendarId);
    const newId = nextId();
    changeEvent(id, ({ url }) => ({ url, ...details, id: newId, calendarId }));
    return newId;
  },
  async updateNotes(id, change) {
    simulator.perform('calendars.updateNotes', id);
    changeEvent(id, (event) => ({ ...event, notes: change(event.notes) }));
    return true;
  },
  async removeEvent(id) {
    simulator.perform('calendars.removeEvent', id);
    const event = findWritableEvent(id);
    writeEvents(read().events.filter((each) => each !== event));
  },
};
