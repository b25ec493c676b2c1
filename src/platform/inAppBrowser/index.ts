import {
  dismissBrowser,
  getCustomTabsSupportingBrowsersAsync,
  openBrowserAsync,
  WebBrowserPresentationStyle,
} from 'expo-web-browser';
import { system } from '../system';
import type { InAppBrowser } from './interface';

async function findBrowserPackage(): Promise<string> {
  const found = await getCustomTabsSupportingBrowsersAsync();
  // If no browser has custom tabs, the page opens in a browser's own window.
  const name =
    found.preferredBrowserPackage ??
    found.defaultBrowserPackage ??
    found.servicePackages[0] ??
    found.browserPackages[0];
  if (!name) throw new Error('The device has no browser');
  return name;
}

export const inAppBrowser: InAppBrowser = {
  async open(url, colors, onlyInBrowser) {
    await openBrowserAsync(url, {
      browserPackage: onlyInBrowser ? await findBrowserPackage() : undefined,
      toolbarColor: colors?.background,
      secondaryToolbarColor: colors?.background,
      controlsColor: colors?.text,
      dismissButtonStyle: 'close',
      presentationStyle: WebBrowserPresentationStyle.AUTOMATIC,
      showTitle: true,
      readerMode: false,
      enableBarCollapsing: false,
      enableDefaultShareMenuItem: false,
      showInRecents: false,
      // The browser runs in the app's own task, so that Android closes it by itself when a link brings the app to the
      // front.
      createTask: false,
    });
  },
  close() {
    if (system.isIOS) dismissBrowser().catch(() => {});
  },
};
