import { boundsOfPolygons, type GeoMap, geoMapToPolygons, type Ring } from '@/core/geometry';
import { report } from './support/report';
import { fastest } from './support/timing';

/** Half of the points lie in one ring, like a long coastline; the rest are spread over a hundred regions. */
function levelWith(points: number): GeoMap {
  const ring = (length: number): Ring => Array.from({ length }, (_, i) => [29 + Math.cos(i), 41 + Math.sin(i)]);
  const rings = [ring(points / 2), ...Array.from({ length: 100 }, () => ring(points / 200))];
  return { features: rings.map((outline, id) => ({ id, geometry: { type: 'Polygon', coordinates: [outline] } })) };
}

function timeToConvertAndBound(points: number): Promise<number> {
  const level = levelWith(points);
  return fastest(() => boundsOfPolygons(geoMapToPolygons(level)));
}

test('a level of 200,000 points', async () => {
  const whole = await timeToConvertAndBound(200_000);
  const quarter = await timeToConvertAndBound(50_000);

  report({ name: 'Geography: converting and bounding 200,000 points', value: whole, unit: 'ms' });
  report({
    name: 'Geography: time for each point, 200,000 against 50,000',
    value: whole / quarter / 4,
    unit: '×',
    atMost: 2,
  });
});
