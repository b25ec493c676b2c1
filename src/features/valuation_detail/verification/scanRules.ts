import type { CameraError } from '@/platform/QrScanner/interface';

/**
 * Returns the scanned address if it has the site's protocol and belongs to the site or one of its subdomains. Returns
 * `undefined` for any other text. The address is in its parsed form, so that the app opens exactly what was checked.
 */
export function reportAddressOf(code: string, websiteUrl: string): string | undefined {
  try {
    const [scanned, site] = [new URL(code), new URL(websiteUrl)];
    const domain = site.hostname.replace(/^www\./, '');
    const isOnSite = scanned.protocol === site.protocol && `.${scanned.hostname}`.endsWith(`.${domain}`);
    return isOnSite ? scanned.href : undefined;
  } catch {
    return undefined;
  }
}

/** Whether the device has no camera, or another app is using it. */
export function isCameraUnavailable({ message, code = '', cause = message }: CameraError): boolean {
  return (
    /Device reporting less cameras than anticipated|Available cameras: 0/.test(cause) ||
    /camera-unavailable|unknown/.test(code) ||
    /camera is already in use|camera could not be started/i.test(message)
  );
}
