import { webStorage } from '@/platform/webStorage';
import { settings } from '../settings';

/** Clears what the site's pages have stored. They are opened with the user's tokens, and may have kept them. */
export function clearSiteStorage(): void {
  for (const site of new Set([settings.websiteUrl, settings.productionWebsiteUrl])) webStorage.clear(site);
}
