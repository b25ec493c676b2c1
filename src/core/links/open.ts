import type { LanguageFile } from '@/locales';
import { dialogs } from '@/platform/dialogs';
import { inAppBrowser } from '@/platform/inAppBrowser';
import type { BrowserColors } from '@/platform/inAppBrowser/interface';
import { links } from '@/platform/links';
import { system } from '@/platform/system';
import { settings } from '../settings';
import { webHostOf } from './webHost';

type Link = string | null | undefined;

async function succeeds(attempt: () => Promise<void>, failureLine: string): Promise<boolean> {
  try {
    await attempt();
    return true;
  } catch (error) {
    console.warn(failureLine, error);
    return false;
  }
}

/** Opens a link in the in-app browser or, if that fails, in the system's. Returns whether either opened it. */
async function openInAppBrowser(url: Link, colors?: BrowserColors): Promise<boolean> {
  if (!url) return false;
  // Android opens the web site's links in this app. If the app has no screen for such a link, it calls this function.
  // The link must then go to a browser, or it would come back here again and again.
  const wouldComeBack = system.isAndroid && webHostOf(url) === webHostOf(settings.productionWebsiteUrl);
  if (await succeeds(() => inAppBrowser.open(url, colors, wouldComeBack), 'Error opening URL in InAppBrowser:')) {
    return true;
  }
  return !wouldComeBack && succeeds(() => links.open(url), 'Error opening URL in fallback browser:');
}

async function openInOtherApp(url: string): Promise<boolean> {
  const canOpen = await links.canOpen(url).catch((error: unknown) => {
    console.warn(`Error checking if URL can be opened: ${url}`, error);
    return false;
  });
  return canOpen && succeeds(() => links.open(url), 'Error opening URL:');
}

/**
 * Opens a web address in the in-app browser, and any other link in the app that handles it. If no app can open such a
 * link, an alert says so. Never rejects.
 */
export async function safeOpenURL(
  t: LanguageFile | null | undefined,
  url: Link,
  colors?: BrowserColors,
): Promise<boolean> {
  if (!url) return false;
  if (url.startsWith('http')) return openInAppBrowser(url, colors);
  if (await openInOtherApp(url)) return true;

  const notice =
    t?.locale.no_application_for_link ?? 'No application found on your device that can open this type of link:';
  dialogs.alert(t?.locale.valuation_tab_error ?? 'Error', `${notice} ${url}`);
  return false;
}

export function callNumber(phoneNumber: string, t: LanguageFile): void {
  void safeOpenURL(t, `${system.isAndroid ? 'tel' : 'telprompt'}:${phoneNumber.replaceAll(' ', '')}`);
}
