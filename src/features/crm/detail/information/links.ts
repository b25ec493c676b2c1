import { encodeText, withPath } from '@/core/http';
import { settings } from '@/core/settings';
import { parsePhoneNumber } from '@/core/text';

// A contact's fields come from other people's address cards. Unencoded, they could add recipients or a text.

export const mailLink = (email: string) => `mailto:${encodeText(email.trim()).replace('%40', '@')}`;

export const messageLink = (phone: string) => `sms:${encodeText(phone).replace('%2B', '+')}`;

/** None without a number. */
export function chatLink(phone: string): string | undefined {
  const digits = parsePhoneNumber(phone).replace(/[\s+()]/g, '');
  return digits ? withPath(settings.messagingUrl, digits) : undefined;
}
