import { device } from '@/platform/device';
import { system } from '@/platform/system';
import { settings } from '../settings';
import { getCurrentTokens, getUnexpiredTokens } from './tokens';

export type RequestHeaders = Record<string, string>;

const userAgent = `tavorin-mobile/${system.os}/${device.appVersion}`;

export const defaultHeaders: Readonly<RequestHeaders> = {
  Accept: 'application/json',
  Referer: `${settings.websiteUrl}/`,
  'Content-Type': 'application/json',
  'User-Agent': userAgent,
  Origin: 'Tavorin-Mobile',
};

/** The headers of one request to the service, with the user's token, refreshed if need be. A token of its own stays. */
export async function getHeaders(
  extraHeaders?: RequestHeaders,
  { skipsRefresh = false } = {},
): Promise<RequestHeaders> {
  const headers = { ...defaultHeaders, ...extraHeaders };
  if (headers.Authorization) return headers;
  const tokens = await (skipsRefresh ? getUnexpiredTokens() : getCurrentTokens(headers));
  return tokens ? { ...headers, Authorization: `Bearer ${tokens.accessToken}` } : headers;
}

/** Where the speech service is and what it wants. It answers with raw audio bytes. */
export function getOpenAIHeaders(): { baseURL: string; headers: RequestHeaders } {
  return {
    baseURL: settings.speechUrl,
    headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${settings.pInterface}` },
  };
}
