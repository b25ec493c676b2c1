import type { LanguageFile } from '@/locales';
import { location } from '@/platform/location';
import { LocationError, type Position } from '@/platform/location/interface';
import { permissions } from '@/platform/permissions';
import { system } from '@/platform/system';

const TIMEOUT_MS = 20_000;

async function isGrantedOnRequest({ locale }: LanguageFile): Promise<boolean> {
  const rationale = {
    title: locale.allow_location,
    message: locale.location_notice,
    buttonPositive: locale.grant_allow,
    buttonNegative: locale.Cancel,
  };
  return (await permissions.request('location', rationale).catch(() => 'denied')) === 'granted';
}

/**
 * Rejects when there is no position; `isLocationRefused` tells whether the user refused it. Shows no message of its
 * own.
 */
export async function getCurrentLocation(t: LanguageFile, { isAskedFor = false } = {}): Promise<Position> {
  if (system.isAndroid && !(await isGrantedOnRequest(t))) throw new LocationError('UNAUTHORIZED');
  return location.getCurrentPosition({ timeoutMs: TIMEOUT_MS, mayOfferToSwitchOn: isAskedFor });
}

export function isLocationRefused(error: unknown): boolean {
  return error instanceof LocationError && error.code === 'UNAUTHORIZED';
}
