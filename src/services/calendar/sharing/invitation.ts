import dayjs from 'dayjs';
import { shareContent } from '@/core/links';
import type { CalendarEventItem, EventContactInfo } from '@/core/records/calendarEvent';
import type { UserRecord } from '@/core/records/user';
import type { LanguageFile } from '@/locales';
import { eventInstants } from '../eventTimes';
import { getDeviceTimezone, getTimezoneCity, toWallClock } from '../timezones';
import { linesOf, senderOf } from './details';

/** On the clocks of the event's own zone, in the date library's current locale. */
function whenText(event: CalendarEventItem): string {
  const instants = eventInstants(event);
  const start = dayjs(toWallClock(instants.start, event.timezone));
  const end = dayjs(toWallClock(instants.end, event.timezone));
  return start.isSame(end, 'day')
    ? `${start.format('DD MMM YYYY • HH:mm')} - ${end.format('HH:mm')}`
    : `${start.format('DD MMM YYYY, HH:mm')} - ${end.format('DD MMM YYYY, HH:mm')}`;
}

function invitationText(event: CalendarEventItem, t: LanguageFile, contact: EventContactInfo, user: UserRecord | null) {
  const { locale } = t;
  const zone = event.timezone ?? getDeviceTimezone();
  const details = linesOf([
    ['', event.title],
    ['📅 ', whenText(event)],
    [`🌍 ${locale.timezone}: `, zone === 'UTC' ? null : getTimezoneCity(zone)],
    ['📍 ', event.location],
    ['🔗 ', event.url],
  ]);

  function contactBlock(person: Partial<ReturnType<typeof senderOf>>) {
    const lines = linesOf([
      ['👤 ', person.name],
      ['🏢 ', person.office],
      ['📞 ', person.phone],
      ['✉️ ', person.email],
    ]);
    return lines.length > 0 ? [`${locale.contact_information}:`, ...lines].join('\n') : '';
  }

  const paragraphs = [
    `📅 ${locale.event_invitation}`,
    details.join('\n'),
    contactBlock({ phone: contact.phone, email: contact.email }),
    user && contactBlock(senderOf(user)),
    locale.event_details_shared,
  ];
  return paragraphs.filter(Boolean).join('\n\n');
}

/** Opens the share sheet with an invitation in plain text. Never fails. */
export async function handleEventShare(
  event: CalendarEventItem,
  t: LanguageFile,
  contactInfo: EventContactInfo,
  user: UserRecord | null,
): Promise<void> {
  try {
    const title = `${t.locale.event_invitation}: ${event.title}`;
    await shareContent({ message: invitationText(event, t, contactInfo, user), title, subject: title });
  } catch (error) {
    console.error('❌ Error sharing event:', error);
  }
}
