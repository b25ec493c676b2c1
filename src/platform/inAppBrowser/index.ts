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
  // A browser without custom tabs still shows the page, in a window of its own.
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
      // Inside the app's own task, Android closes the browser by itself when a link brings the app forward.
      createTask: false,
    });
  },
  close() {
    if (system.isIOS) dismissBrowser().catch(() => {});
  },
};
