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

/** Headers for the service. Adds the user's token, refreshed if need be, unless `extraHeaders` has `Authorization`. */
export async function getHeaders(
  extraHeaders?: RequestHeaders,
  { skipsRefresh = false } = {},
): Promise<RequestHeaders> {
  const headers = { ...defaultHeaders, ...extraHeaders };
  if (headers.Authorization) return headers;
  const tokens = await (skipsRefresh ? getUnexpiredTokens() : getCurrentTokens(headers));
  return tokens ? { ...headers, Authorization: `Bearer ${tokens.accessToken}` } : headers;
}

/** The address of the speech service and the headers that it needs. It answers with raw audio bytes. */
export function getOpenAIHeaders(): { baseURL: string; headers: RequestHeaders } {
  return {
    baseURL: settings.speechUrl,
    headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${settings.pInterface}` },
  };
}
