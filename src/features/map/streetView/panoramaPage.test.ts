import { settings } from '@/core/settings';
import { themeColors } from '@/core/theme/palette';
import { isMapSitePage, panoramaPage } from './panoramaPage';

test.each([
  '{"latitude": "41};alert(1);({", "longitude": 29}',
  '{"latitude": 41, "longitude": "</script>"}',
  '{"latitude": null, "longitude": 29}',
  '{"latitude": 1e999, "longitude": 29}',
])('there is no page for %s', (point) => {
  expect(panoramaPage(JSON.parse(point), themeColors.light)).toBeUndefined();
});

test("the viewer may go only to the platform's map pages", () => {
  const site = settings.mapSiteUrl;
  const addresses = [`${site}/maps/@41,29`, `${site}/account`, `${site}.example.com/maps`, `${site}@example.com/maps`];
  expect(addresses.map(isMapSitePage)).toEqual([true, false, false, false]);
});
