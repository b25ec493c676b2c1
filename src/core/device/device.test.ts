import { Dimensions } from 'react-native';
import { files, Languages } from '@/locales';
import { simulator } from '@/platform/simulator';
import { getCurrentLocation, getResponsiveDimensions, isLocationRefused, percentWidthPixel } from '.';

test.each([
  [320, 568, false, 'small', 160],
  [375, 667, false, 'medium', 180],
  [799, 1280, false, 'medium', 268],
  [1024, 1366, true, 'large', 349],
  [1200, 800, true, 'xl', 411],
])('%i × %i (tablet: %s) is %s, with cards %i high', (width, height, isTablet, screenCategory, cardHeight) => {
  expect(getResponsiveDimensions(width, height, isTablet)).toMatchObject({
    screenCategory,
    card: { height: cardHeight },
  });
});

test.each([
  [1000, 600, undefined, 300],
  [600, 1000, undefined, 150],
  [1000, 600, 0.7, 350],
  [600, 1000, 0.7, 300],
])('half of the content in a split %i × %i window with the factor %s is %i', (width, height, factor, pixels) => {
  Dimensions.set({ window: { width, height, scale: 1, fontScale: 1 } });
  expect(percentWidthPixel(50, true, factor)).toBeCloseTo(pixels);
});

test('on Android a refused permission is a refusal, and no position is asked for', async () => {
  simulator.write('device', { os: 'android' });
  simulator.write('permissionAnswers', { location: 'denied' });
  expect(await getCurrentLocation(files[Languages.En]).catch(isLocationRefused)).toBe(true);
  expect(simulator.callsTo('location.getCurrentPosition')).toEqual([]);
});
