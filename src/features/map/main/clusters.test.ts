import { createClusterIndex } from './clusters';

const size = { width: 400, height: 800 };
const city = { latitude: 41, longitude: 29, latitudeDelta: 1.5, longitudeDelta: 1 };
const listings = (count: number, apart: number) =>
  Array.from({ length: count }, (_, i) => ({ coordinate: { latitude: 41, longitude: 29 + i * apart } }));

test('four listings stay apart, and one without a position is left out', () => {
  const markers = [{ coordinate: { latitude: Number.NaN, longitude: 29 } }, ...listings(4, 0.001)];
  expect(createClusterIndex(markers).within(city, size)).toEqual({ clusters: [], singles: [1, 2, 3, 4] });
});

test.each([0.001, 0])('five listings %d degrees apart cluster, and all show in the expansion region', (apart) => {
  const index = createClusterIndex(listings(5, apart));
  const [cluster] = index.within(city, size).clusters;
  expect(cluster?.count).toBe(5);

  const expanded = cluster && index.within(index.expansionRegion(cluster, size), size);
  expect(expanded).toMatchObject({ clusters: [], singles: { length: 5 } });
});
