import type { Coordinate } from '@/core/geometry';
import { findCenter } from '@/core/geometry/findCenter';
import { report } from './support/report';
import { fastest } from './support/timing';

const SHORT_SIDE = 1e-4;

/** A rectangle with fifty corners on each side. */
function parcelOf(aspect: number): Coordinate[] {
  const shares = Array.from({ length: 50 }, (_, i) => i / 50);
  const at = (x: number, y: number) => ({ longitude: 29 + x * aspect * SHORT_SIDE, latitude: 41 + y * SHORT_SIDE });
  return [
    ...shares.map((share) => at(share, 0)),
    ...shares.map((share) => at(1, share)),
    ...shares.map((share) => at(1 - share, 1)),
    ...shares.map((share) => at(0, 1 - share)),
  ];
}

test('the interior point of a long, thin parcel', async () => {
  const [square, strip] = [parcelOf(1), parcelOf(1000)];
  const squareTime = await fastest(() => findCenter(square));
  const stripTime = await fastest(() => findCenter(strip));

  const { latitude = 0, longitude = 0 } = findCenter(strip) ?? {};
  for (const share of [(latitude - 41) / SHORT_SIDE, (longitude - 29) / SHORT_SIDE / 1000]) {
    expect(share).toBeGreaterThan(0);
    expect(share).toBeLessThan(1);
  }

  report({ name: 'Parcel search: interior point of a square with 200 corners', value: squareTime, unit: 'ms' });
  report({
    name: 'Parcel search: sides of 1 to 1,000 against that square',
    value: stripTime / squareTime,
    unit: '×',
    atMost: 50,
  });
});
