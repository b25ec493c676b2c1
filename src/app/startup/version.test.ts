import { isNewerVersion } from './version';

test.each([
  ['3.10.0', '3.9.10', true],
  ['3.9.10', '3.10.0', false],
  ['3.2.1', '3.2', true],
  ['3.2', '3.2.0', false],
  ['', '3.2.0', false],
  ['latest', '3.2.0', false],
])('store %s against installed %s forces an update: %s', (store, installed, forced) => {
  expect(isNewerVersion(store, installed)).toBe(forced);
});
