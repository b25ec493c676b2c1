import { radiusOfRegion } from './radius';

// At latitude 60 a degree of longitude is 55.66 km.
test.each([
  [0.05, false, 1391.5],
  [0.06, false, undefined],
  [0.5, true, 13_915],
  [0.6, true, undefined],
])('a span of %d degrees (signed in: %s) gives the radius %s', (longitudeDelta, isLogin, radius) => {
  expect(radiusOfRegion({ latitude: 60, longitude: 10, latitudeDelta: 1, longitudeDelta }, isLogin)).toBe(radius);
});
