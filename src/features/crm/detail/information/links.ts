import { isSupportedCountry, isValidPhoneNumber } from 'libphonenumber-js';
import { encodeText, withPath } from '@/core/http';
import { settings } from '@/core/settings';
import { parsePhoneNumber } from '@/core/text';

// A contact's fields come from other people's address cards. Unencoded, they could add recipients or a text.

export const mailLink = (email: string) => `mailto:${encodeText(email.trim()).replace('%40', '@')}`;

export const messageLink = (phone: string) => `sms:${encodeText(phone).replace('%2B', '+')}`;

/** The chat service needs the country code. A number without one takes the region's, if it is valid there. */
export function chatLink(phone: string, region?: string): string | undefined {
  const isLocal = !!region && isSupportedCountry(region) && isValidPhoneNumber(phone, region);
  const digits = parsePhoneNumber(phone, isLocal ? region : undefined).replace(/[\s+()]/g, '');
  return digits ? withPath(settings.messagingUrl, digits) : undefined;
}
