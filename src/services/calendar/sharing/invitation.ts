import { shareContent } from '@/core/links';
import type { CalendarEventItem, EventContactInfo } from '@/core/records/calendarEvent';
import type { UserRecord } from '@/core/records/user';
import type { LanguageFile } from '@/locales';
import { eventInstants } from '../eventTimes';
import { getDeviceTimezone, getTimezoneCity } from '../timezones';
import { formatDateInTimezone } from '../timezones/zonedTexts';
import { linesOf, senderOf } from './details';

/** The event's date and times in its own time zone, written in the date library's current locale. */
function whenText(event: CalendarEventItem): string {
  const { start, end } = eventInstants(event);
  const write = (instant: Date, pattern: string) => formatDateInTimezone(instant, event.timezone, pattern);
  return write(start, 'YYYY-MM-DD') === write(end, 'YYYY-MM-DD')
    ? `${write(start, 'DD MMM YYYY • HH:mm')} - ${write(end, 'HH:mm')}`
    : `${write(start, 'DD MMM YYYY, HH:mm')} - ${write(end, 'DD MMM YYYY, HH:mm')}`;
}

function invitationText(event: CalendarEventItem, t: LanguageFile, contact: EventContactInfo, user: UserRecord | null) {
  const { locale } = t;
  const zone = event.timezone ?? getDeviceTimezone();
  const details = linesOf([
    ['', event.title],
    ['📅 ', whenText(event)],
    [`🌍 ${locale.timezone}: `, zone === 'UTC' ? null : getTimezoneCity(zone, t)],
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
