import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync, WebBrowserResultType } from 'expo-web-browser';
import { system } from '@/platform/system';
import { safeOpenURL } from './open';

jest.mock('expo-web-browser');
jest.mock('../settings', () => ({ settings: { productionWebsiteUrl: 'https://www.site.example' } }));

test("Android is told a browser for the site's own pages, which it would hand back, and for no others", async () => {
  jest
    .mocked(getCustomTabsSupportingBrowsersAsync)
    .mockResolvedValue({ browserPackages: [], servicePackages: ['org.browser'] });
  jest.mocked(openBrowserAsync).mockResolvedValue({ type: WebBrowserResultType.OPENED });
  await safeOpenURL(null, 'https://site.example/en/terms');
  await safeOpenURL(null, 'https://chat.example/123');

  const named = jest.mocked(openBrowserAsync).mock.calls.map(([, options]) => options?.browserPackage);
  expect(named).toEqual([system.isAndroid ? 'org.browser' : undefined, undefined]);
});
