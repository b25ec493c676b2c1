import dayjs from 'dayjs';
import type { CalendarCategory } from '@/core/records/calendarEvent';
import type { ContactRecord } from '@/core/records/contact';
import { settings } from '@/core/settings';
import { parsePhoneNumber } from '@/core/text';
import type { LanguageFile } from '@/locales';
import { CALENDAR_TYPES } from '@/services/calendar';
import { getFullName } from '@/services/contacts';

const nameOf = ({ Name, Surname }: ContactRecord, t: LanguageFile) =>
  getFullName({ Name: Name || t.locale.meeting_contact, Surname });

export function generateEventTitle(contact: ContactRecord | null, category: CalendarCategory, t: LanguageFile): string {
  const subject = contact ? `${t.locale.meeting_with}${nameOf(contact, t)}` : t.locale.new_meeting;
  return `${subject} - ${t.locale[CALENDAR_TYPES[category].nameKey]}`;
}

export const contactDetailsOf = ({ Phone1, Phone2, Email }: ContactRecord) => [
  parsePhoneNumber(Phone1),
  parsePhoneNumber(Phone2),
  Email,
];

/** The app searches stored notes for exactly this text, so the blanks around a missing detail have to stay. */
export function generateEventNotes(contact: ContactRecord, t: LanguageFile): string {
  const meeting = `${t.locale.meeting_with}${nameOf(contact, t)}${t.locale.contact_meeting}`;
  return [meeting, ...contactDetailsOf(contact).map((detail) => (detail ? `(${detail})` : ''))].join(' ').trim();
}

const ROOM_WORDS: Record<CalendarCategory, string> = {
  PORTFOLIO: 'port',
  BUYER: 'buyer',
  SELLER: 'seller',
  OFFICIAL: 'official',
  OTHER: 'other',
};

const slugOf = (name: string) =>
  name
    .toLowerCase()
    .replace(/[^a-z0-9\s]/g, '')
    .replace(/\s+/g, '-')
    .slice(0, 12);

/** No request is needed: the meeting service creates a room when the first person opens its link. */
export function generateMeetingLink(start: string, category: CalendarCategory, contact: ContactRecord | null): string {
  const name = contact && getFullName(contact);
  const suffix = Math.random().toString(36).slice(2, 6).padEnd(4, '0');
  const room = ['tavorin', name ? slugOf(name) : ROOM_WORDS[category], dayjs(start).format('MMDD-HHmm'), suffix];
  return `${settings.meetingUrl}/${room.join('-')}`;
}
