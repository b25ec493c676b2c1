import { webStorage } from '@/platform/webStorage';
import { settings } from '../settings';

/** The site's pages are opened with the user's tokens, and may have stored them. */
export function clearSiteStorage(): void {
  for (const site of new Set([settings.websiteUrl, settings.productionWebsiteUrl])) webStorage.clear(site);
}
