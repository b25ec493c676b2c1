import { isCameraUnavailable, reportAddressOf } from './scanRules';

test.each([
  ['https://www.site.example/report/1', true],
  ['https://SITE.example/report/1', true],
  ['https://reports.site.example/1', true],
  ['http://www.site.example/report/1', false],
  ['javascript://site.example/%0aalert(1)', false],
  ['https://evilsite.example/', false],
  ['https://site.example.evil.test/', false],
  ['https://site.example@evil.test/', false],
  ['https://evil.test/site.example?to=https://site.example', false],
  ['site.example/report/1', false],
])('%s opens: %s', (code, opens) => {
  expect(reportAddressOf(code, 'https://www.site.example') !== undefined).toBe(opens);
});

test.each([
  [{ message: 'Available cameras: 0' }, true],
  [{ message: 'Failed', cause: 'Device reporting less cameras than anticipated' }, true],
  [{ message: 'Failed', code: 'device/camera-unavailable' }, true],
  [{ message: 'The Camera is already in use' }, true],
  [{ message: 'Camera could not be started, it may be unavailable or in use by another app: No value' }, true],
  [{ message: 'Camera session was reset' }, false],
])('%j means that there is no camera to be had: %s', (error, isUnavailable) => {
  expect(isCameraUnavailable(error)).toBe(isUnavailable);
});
