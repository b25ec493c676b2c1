import { dismissBrowser, openBrowserAsync, WebBrowserPresentationStyle } from 'expo-web-browser';
import type { InAppBrowser } from './interfaces/inAppBrowser';
import { system } from './system';

export const inAppBrowser: InAppBrowser = {
  async open(url, colors) {
    await openBrowserAsync(url, {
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
