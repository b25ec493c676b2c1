import { endpoints } from '@/core/endpoints';
import { get } from '@/core/http';
import { device } from '@/platform/device';
import { system } from '@/platform/system';

interface StoreVersions {
  AndroidLabel?: string | null;
  IOSLabel?: string | null;
}

const numbersOf = (version: string) => version.split('.').map((part) => Number.parseInt(part, 10));

/**
 * Compares versions number by number, since as text 3.10.0 would be older than 3.9.10. Returns false for an unreadable
 * version.
 */
export function isNewerVersion(candidate: string, installed: string): boolean {
  const [a, b] = [numbersOf(candidate), numbersOf(installed)];
  const at = a.findIndex((number, i) => number !== (b[i] ?? 0));
  return at >= 0 && (a[at] ?? 0) > (b[at] ?? 0);
}

/** Whether the app must be updated. Returns null if the request for the newest version has failed. */
export async function isUpdateRequired(): Promise<boolean | null> {
  try {
    const versions = await get<StoreVersions>(`${endpoints.version.mobile}?os=${system.os}`, { skipsRefresh: true });
    if (!versions) return null;
    const label = system.isAndroid ? versions.AndroidLabel : versions.IOSLabel;
    return typeof label === 'string' && isNewerVersion(label, device.appVersion);
  } catch (error) {
    console.error('Failed to fetch app version:', error);
    return null;
  }
}
