import { endpoints } from '@/core/endpoints';
import { encodeText, type GetOptions, get, getCaptcha, postForAnswer, withQuery } from '@/core/http';
import { url as siteUrl } from '@/core/links';
import type { LanguageOption } from '@/core/options';
import { settings } from '@/core/settings';
import { isObject } from '@/core/text';
import { transport } from '@/platform/transport';
import type { Channel } from '../code/channels';
import { sentCode } from '../code/sentCode';
import { withoutBlanks } from './phoneText';

/** Whether an account uses the address or the number; `null` when the service gives no answer. */
export async function fetchIsInUse(field: Channel['key'], value: string, options?: GetOptions) {
  const url = withQuery(endpoints.users.anyUser, { [field]: withoutBlanks(value) });
  const answer = await get<{ result?: boolean | null }>(url, options);
  return answer && answer.result === true;
}

/** If the outside e-mail validator answers with one of these as `status`, it rejects the address. */
const REFUSING_STATUSES = [305, 401];

/**
 * Returns false if the outside validator rejects the address, or if its answer has no numeric `status`. The request
 * carries none of the app's headers.
 */
export async function checkEmailCorrect(email: string, signal: AbortSignal): Promise<boolean> {
  if (!settings.emailValidatorUrl) return true;
  const response = await transport.send(endpoints.emailValidator, {
    method: 'POST',
    headers: {
      'Content-Type': 'application/x-www-form-urlencoded',
      Host: new URL(endpoints.emailValidator).host,
      Referer: siteUrl,
    },
    body: `EmailAddress=${encodeText(withoutBlanks(email))}&APIKey=${encodeText(settings.eValid)}`,
    signal,
  });
  // If the validator itself fails, the address counts as correct.
  const answer = response.ok ? await response.json() : null;
  return !isObject(answer) || (typeof answer.status === 'number' && !REFUSING_STATUSES.includes(answer.status));
}

export async function sendCode(channel: Channel, address: string, language: LanguageOption) {
  const verificationAddress = channel.key === 'phone' ? address.replace('+', '') : address;
  const body = { language: language.value, verificationAddress, verificationType: channel.value };
  const captchaToken = await getCaptcha();
  return sentCode(postForAnswer(endpoints.auth.sendCode, body, { language, captchaToken }));
}

export function validateCode(verificationToken: string, code: string, language: LanguageOption) {
  return postForAnswer<{ success?: boolean }>(endpoints.auth.validateCode, { verificationToken, code }, { language });
}
