import type { CalendarEventItem } from '@/core/records/calendarEvent';
import type { UserRecord } from '@/core/records/user';
import { settings } from '@/core/settings';
import { fillPlaceholders, type LanguageFile } from '@/locales';
import { eventInstants } from '../eventTimes';
import { extractContactInfoFromNotes } from '../notes/eventMetadata';
import { extractUserNotes } from '../notes/metadataBlock';
import {
  formatTimezoneOffset,
  getDeviceTimezone,
  getTimezoneCity,
  getTimezoneOffset,
  isValidTimezone,
  toWallClock,
} from '../timezones';
import { linesOf, senderOf } from './details';

const escapeText = (text: string) =>
  text
    .replace(/[\\;,]/g, '\\$&')
    .replaceAll('\r', '')
    .replaceAll('\n', '\\n');

/**
 * Breaks a long line into several, as iCalendar requires. Never breaks within an emoji, as half of one cannot be
 * encoded.
 */
const foldLine = (line: string) => line.match(/[\s\S]{1,75}/gu)?.join('\r\n ');

const stampOf = (instant: Date, zone: string) => toWallClock(instant, zone).replace(/[-:]/g, '');
const utcStampOf = (instant: Date) => `${stampOf(instant, 'UTC')}Z`;

/** The zone is described by one fixed offset. An event during which the clocks change is therefore written in UTC. */
function timeLines(event: CalendarEventItem): { zoneBlock: string[]; times: string[] } {
  const zone = event.timezone ?? getDeviceTimezone();
  const { start, end } = eventInstants(event);
  const minutes = getTimezoneOffset(zone, start);

  if (zone === 'UTC' || !isValidTimezone(zone) || minutes !== getTimezoneOffset(zone, end)) {
    return { zoneBlock: [], times: [`DTSTART:${utcStampOf(start)}`, `DTEND:${utcStampOf(end)}`] };
  }
  const offset = formatTimezoneOffset(minutes).replace(/UTC|:/g, '');
  const localStart = stampOf(start, zone);
  return {
    zoneBlock: [
      'BEGIN:VTIMEZONE',
      `TZID:${zone}`,
      'BEGIN:STANDARD',
      `DTSTART:${localStart.slice(0, 4)}0101T000000`,
      `TZOFFSETFROM:${offset}`,
      `TZOFFSETTO:${offset}`,
      `TZNAME:${getTimezoneCity(zone)}`,
      'END:STANDARD',
      'END:VTIMEZONE',
    ],
    times: [`DTSTART;TZID=${zone}:${localStart}`, `DTEND;TZID=${zone}:${stampOf(end, zone)}`],
  };
}

/** With `user`, gives the contact details of that user and leaves out the event's notes, which are private. */
function descriptionOf(event: CalendarEventItem, { locale }: LanguageFile, user: UserRecord | null): string {
  const { phone, email } = event.contactInfo ?? extractContactInfoFromNotes(event.summary, event.title);
  const person: Partial<ReturnType<typeof senderOf>> = user ? senderOf(user) : { phone, email };
  const contact = linesOf([
    [`${locale.name}: `, person.name],
    [`${locale.company}: `, person.office],
    [`${locale.agent_phone}: `, person.phone],
    [`${locale.forgot_pwd_placeholder}: `, person.email],
  ]);
  const notes = linesOf([['', user ? null : extractUserNotes(event.summary)]]);
  return [...notes, ...(contact.length > 0 ? ['', `${locale.contact_information}:`, ...contact] : [])].join('\n');
}

function uniqueIdOf(event: CalendarEventItem): string {
  const random = Math.random().toString(36).slice(2, 11).padEnd(9, '0');
  return `${event.id || Date.now()}-${random}@${new URL(settings.productionWebsiteUrl).hostname}`;
}

/** The event as an iCalendar object (RFC 5545). */
export function generateCalDAVEvent(event: CalendarEventItem, t: LanguageFile, user: UserRecord | null): string {
  const title = event.title || 'Event';
  const { zoneBlock, times } = timeLines(event);
  const alarm = (trigger: string, text: string) => [
    'BEGIN:VALARM',
    'ACTION:DISPLAY',
    `TRIGGER:${trigger}`,
    `DESCRIPTION:${escapeText(`${text}: ${title}`)}`,
    'END:VALARM',
  ];

  const lines = [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Tavorin//Event Sharing//EN',
    'CALSCALE:GREGORIAN',
    'METHOD:PUBLISH',
    ...zoneBlock,
    'BEGIN:VEVENT',
    `UID:${escapeText(uniqueIdOf(event))}`,
    `DTSTAMP:${utcStampOf(new Date())}`,
    ...times,
    ...linesOf([
      ['SUMMARY:', escapeText(title)],
      ['DESCRIPTION:', escapeText(descriptionOf(event, t, user))],
      ['LOCATION:', escapeText(event.location)],
      ['URL:', escapeText(event.url)],
    ]),
    'STATUS:CONFIRMED',
    'TRANSP:OPAQUE',
    ...alarm('-PT10M', fillPlaceholders(t.locale.event_in_minutes, { minutes: 10 })),
    ...alarm('PT0M', t.locale.event_starting_now),
    'END:VEVENT',
    'END:VCALENDAR',
  ];
  return lines.map(foldLine).join('\r\n');
}
