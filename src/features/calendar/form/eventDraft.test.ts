import { calendarItem } from '@testing/calendarItem';
import { setDeviceZone } from '@testing/deviceZone';
import type { EventForm } from '@/core/records/calendarEvent';
import { settings } from '@/core/settings';
import { files, Languages } from '@/locales';
import { completeEventForm, toEventForm } from '@/services/calendar';
import { completeContact } from '@/services/contacts';
import { shownAlarm, withShownAlarm } from './alarms';
import { getDefaultStartDate } from './defaultTimes';
import {
  finishedForm,
  openDraft,
  withAllDay,
  withCategory,
  withContact,
  withoutContact,
  withReadContact,
} from './eventDraft';
import { generateMeetingLink } from './generatedTexts';

const t = files[Languages.En];
const ali = completeContact({ Id: 1, RecordId: 'r1', Name: 'Ali', Surname: 'Taş', Phone1: '+905321112233' });
const eva = completeContact({ Id: 2, Name: 'Eva $&', Email: 'eva@example.com' });
const ALI = 'Meeting with Ali Taş (+90 532 111 22 33)';
const EVA = 'Meeting with Eva $&   (eva@example.com)';

const draftOf = (form: Partial<EventForm> = {}, isEditing = false) =>
  openDraft(completeEventForm(form, '2025-01-15'), { isEditing, currentCategory: 'BUYER', t });

beforeEach(() => setDeviceZone('Europe/Istanbul'));

test('a new event takes the filter, a title and alarms; an edited one keeps what it has', () => {
  const [fresh, edited] = [draftOf({ alarms: [] }), draftOf({ alarms: [] }, true)];
  expect(fresh).toMatchObject({ calendarCategory: 'BUYER', title: 'Meeting - Buyer Negotiation', alarms: [0, 15] });
  expect(edited).toMatchObject({ calendarCategory: 'PORTFOLIO', title: '', alarms: [] });

  expect(withCategory(withContact(fresh, ali, t), 'OTHER', t).title).toBe('Meeting with Ali Taş - Other');
  expect(withCategory(edited, 'OTHER', t).title).toBe('');
});

test('a title that was typed stays, whatever is chosen or read afterwards', () => {
  const typed = { ...draftOf({ contactId: ali.Id }), title: 'Signing at the notary' };
  const linked = { ...withContact(typed, ali, t), notes: '' };
  const later = [
    withReadContact(typed, ali, t),
    withCategory(typed, 'OFFICIAL', t),
    withContact(linked, eva, t),
    withoutContact(linked, t),
  ];
  expect(later.map(({ title }) => title)).toEqual(later.map(() => 'Signing at the notary'));
});

describe('the linked contact', () => {
  test.each([
    ['', [ali], ALI],
    ['Keys', [ali], `${ALI}\n\nKeys`],
    ['Keys', [ali, eva], `${EVA}\n\nKeys`],
    ['Notary (0212 555 11 22)', [ali, eva], `${EVA}\n\nNotary (0212 555 11 22)`],
    [`${ALI} late`, [ali], `${ALI} late`],
  ])('never costs typed notes: %j', (notes, contacts, expected) => {
    expect(contacts.reduce((draft, contact) => withContact(draft, contact, t), draftOf({ notes })).notes).toBe(
      expected,
    );
  });

  test('unlinking clears both ids, and the title only along with the notes', () => {
    const linked = withContact(draftOf(), ali, t);
    const unlinked = { contact: null, contactId: undefined, contactRecordId: null };
    expect(withoutContact(linked, t)).toMatchObject({ ...unlinked, title: linked.title, notes: ALI });
    expect(withoutContact({ ...linked, notes: ' ' }, t).title).toBe('Meeting - Buyer Negotiation');
  });

  test('once read, it writes the texts of a new event only, and nothing after another choice', () => {
    const given = { contactId: ali.Id, title: 'Tea' };
    expect(withReadContact(draftOf(given), ali, t)).toMatchObject({ notes: ALI, contactRecordId: 'r1' });
    expect(withReadContact(draftOf(given, true), ali, t)).toMatchObject({ title: 'Tea', notes: '', contact: ali });
    for (const changed of [withContact(draftOf(given), eva, t), withoutContact(draftOf(given), t)]) {
      expect(withReadContact(changed, ali, t)).toBe(changed);
    }
  });
});

describe('all day', () => {
  test.each([
    ['2025-01-15T14:20:00', '2025-01-15T15:20:00'],
    ['2025-01-15T23:00:00', '2025-01-16T01:00:00'],
  ])('on and off again restores %s to %s', (startDate, endDate) => {
    const whole = withAllDay(draftOf({ startDate, endDate }), true);
    expect(whole).toMatchObject({ startDate: '2025-01-15T00:00:00', endDate: '2025-01-15T23:59:00' });
    expect(withAllDay(whole, false)).toMatchObject({ startDate, endDate });
  });

  test('an event from midnight to midnight opens as one, and switched off takes the morning', () => {
    const draft = draftOf({ startDate: '2025-01-15T00:00:00', endDate: '2025-01-16T00:00:00' }, true);
    expect(draft.isAllDay).toBe(true);
    expect(withAllDay(draft, false)).toMatchObject({
      startDate: '2025-01-15T09:00:00',
      endDate: '2025-01-15T10:00:00',
    });
  });
});

test('the finished form is on the clocks of a zone chosen later, but for whole days', () => {
  const draft = { ...draftOf({ startDate: '2025-07-15T10:00:00' }), timezone: 'Europe/London' };
  expect(finishedForm(draft)).toMatchObject({
    startDate: '2025-07-15T08:00:00',
    endDate: '2025-07-15T09:00:00',
    timezoneInfo: { originalTimezone: 'Europe/London', utcOffset: 60, isDST: true },
  });
  expect(finishedForm(withAllDay(draft, true))).toMatchObject({
    startDate: '2025-07-15T00:00:00',
    endDate: '2025-07-15T23:59:00',
    timezone: 'Europe/Istanbul',
    timezoneInfo: { originalTimezone: 'Europe/Istanbul' },
  });
});

test('a form that is opened or saved after a flight, with the app in front all the way, is on the new clocks', () => {
  jest.useFakeTimers({ now: new Date('2025-01-15T11:31:00Z') });
  const [start, end] = ['2025-01-15T00:00:00', '2025-01-15T23:59:00'];
  const draft = draftOf({ startDate: start, endDate: end });
  const steps = [
    () => finishedForm(draft),
    () => toEventForm(calendarItem({ start, end })),
    () => completeEventForm({}, '2025-01-15'),
  ];
  const zone = jest.spyOn(Intl.DateTimeFormat.prototype, 'resolvedOptions');
  const forms = steps.map((step) => {
    setDeviceZone('Europe/Istanbul');
    // On a phone, `Date` follows only once the system has been asked for its zone.
    zone.mockImplementationOnce(() => {
      setDeviceZone('Europe/Madrid');
      return { timeZone: 'Europe/Madrid' } as Intl.ResolvedDateTimeFormatOptions;
    });
    return step();
  });
  zone.mockRestore();
  expect(forms).toMatchObject([
    { startDate: start, endDate: end },
    { startDate: start, endDate: end },
    { startDate: '2025-01-15T12:45:00', endDate: '2025-01-15T13:45:00' },
  ]);
});

test.each([
  ['2025-01-15T11:30:59Z', '2025-01-15', '2025-01-15T14:00:00'],
  ['2025-01-15T11:31:00Z', '2025-01-15', '2025-01-15T15:00:00'],
  ['2025-01-15T11:31:00Z', '2025-01-16', '2025-01-16T09:00:00'],
])('at %s a form for %s without times starts at %s', (now, day, start) => {
  jest.useFakeTimers({ now: new Date(now) });
  expect(getDefaultStartDate(day)).toBe(start);
});

test.each([
  ['2025-03-30T02:30:00', '2025-03-30T03:15:00', '2025-03-30T03:30:00', '2025-03-30T04:15:00'],
  ['2025-03-30T02:30:00', undefined, '2025-03-30T03:30:00', '2025-03-30T04:30:00'],
  ['2025-10-26T02:30:00', undefined, '2025-10-26T02:30:00', '2025-10-26T03:30:00'],
])('a slot from %s to %s keeps its length while the clocks change', (start, end, startDate, endDate) => {
  setDeviceZone('Europe/Madrid');
  expect(finishedForm(draftOf({ startDate: start, endDate: end }))).toMatchObject({ startDate, endDate });
});

test.each([
  [[0, 10], -1, []],
  [[], 30, [30]],
  [[], 0, [0]],
  [[0], 30, [0, 30]],
  [[0, 10], 0, [0]],
  [[30], 60, [60]],
  [[5, 30], 60, [5, 60]],
  [[0, 10, 60], 60, [0, 60]],
  [[10, 30], 5, [10, 5]],
  [[10, 0], 30, [10, 30]],
  [[5, 10, 30], 60, [5, 60, 30]],
])('alarms %j become, with a choice of %d, %j, which the field shows', (alarms, minutes, expected) => {
  expect(withShownAlarm(alarms, minutes)).toEqual(expected);
  expect(shownAlarm(expected)).toBe(minutes);
});

test.each([
  [null, 'port'],
  [ali, 'ali-ta'],
  [completeContact({ Name: 'Şükrü/../Can', Surname: 'Karaosmanoğlu' }), 'krcan-karaos'],
])('a meeting room is named after the contact, in plain letters', (contact, slug) => {
  const link = generateMeetingLink('2025-03-05T09:30:00', 'PORTFOLIO', contact);
  expect(link.slice(settings.meetingUrl.length)).toMatch(new RegExp(`^/tavorin-${slug}-0305-0930-[a-z0-9]{4}$`));
});
