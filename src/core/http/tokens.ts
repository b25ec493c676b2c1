import { createListeners } from '@/platform/listeners';
import { transport } from '@/platform/transport';
import { endpoints } from '../endpoints';
import { formatDate } from '../format/dates';
import { getStorageJson, removeStorageItem, setStorageItem, TOKEN_KEY } from '../storage';
import { isObject } from '../text/records';

/** The expirations are UTC times without a zone. */
export interface AuthTokenRecord {
  accessToken: string;
  accessTokenExpiration: string;
  refreshToken: string;
  refreshTokenExpiration: string;
}

const TOKEN_FIELDS = ['accessToken', 'accessTokenExpiration', 'refreshToken', 'refreshTokenExpiration'];

function isTokenRecord(value: unknown): value is AuthTokenRecord {
  return isObject(value) && TOKEN_FIELDS.every((field) => typeof value[field] === 'string');
}

const instantOf = (expiration: string) => formatDate(expiration).getTime();

/** The stored pair as it is, without a refresh. */
export const getStoredTokens = () => getStorageJson(TOKEN_KEY, isTokenRecord);

const refusals = createListeners<{ status: number }>();

/** Tells when the service refuses to refresh the stored pair. Returns the way to stop listening. */
export const onRefreshRefused = refusals.add;

async function refresh(expired: AuthTokenRecord, headers: Record<string, string>) {
  const response = await transport.send(endpoints.auth.refreshToken, {
    method: 'POST',
    headers,
    body: JSON.stringify(expired, TOKEN_FIELDS),
  });
  const answer = response.ok ? await response.json() : null;

  // The user may have signed out meanwhile, and the answer must not sign them in again.
  const stored = await getStoredTokens();
  if (stored?.refreshToken !== expired.refreshToken) return stored;

  if (!response.ok) refusals.emit({ status: response.status });
  if (!isTokenRecord(answer)) return expired;
  await setStorageItem(TOKEN_KEY, JSON.stringify(answer));
  return answer;
}

async function readAndRefresh(headers: Record<string, string>) {
  const tokens = await getStoredTokens();
  const now = Date.now();
  const hasExpired = tokens !== null && now > instantOf(tokens.accessTokenExpiration);
  if (!hasExpired) return tokens;
  if (now < instantOf(tokens.refreshTokenExpiration)) return refresh(tokens, headers);
  await removeStorageItem(TOKEN_KEY);
  return null;
}

let pending: Promise<AuthTokenRecord | null> | undefined;

/** The pair to send. A refresh token buys one new pair only, so requests that ask together share one refresh. */
export function getCurrentTokens(refreshHeaders: Record<string, string>): Promise<AuthTokenRecord | null> {
  pending ??= readAndRefresh(refreshHeaders).finally(() => {
    pending = undefined;
  });
  return pending;
}
