import { isSupportedCountry, isValidPhoneNumber } from 'libphonenumber-js';
import { withPath } from '../http';
import { settings } from '../settings';
import { parsePhoneNumber } from '../text';

/**
 * The link to a chat with this number. The chat service needs a country code. A number without one gets the code of
 * `region`, if the number is valid in that region.
 */
export function chatLink(phone: string, region?: string): string | undefined {
  const isLocal = !!region && isSupportedCountry(region) && isValidPhoneNumber(phone, region);
  const digits = parsePhoneNumber(phone, isLocal ? region : undefined).replace(/[\s+()]/g, '');
  return digits ? withPath(settings.messagingUrl, digits) : undefined;
}
