import { seeded } from '../data/random';
import { METRES_PER_DEGREE, narrowingAt, type Point, roundDegrees } from './shapes';

// Hills, roads and villages are made up, and cover the whole earth: the app also asks far from the three countries.

/** Each with its height and its length from crest to crest, in metres. */
const waves = [
  [180, 41_000],
  [45, 5300],
  [9, 1100],
] as const;

const SEA_CLEARANCE = 260;

/** In metres. */
export function elevationAt({ latitude, longitude }: Point): number {
  const north = latitude * METRES_PER_DEGREE;
  const east = longitude * METRES_PER_DEGREE * narrowingAt(Math.round(latitude));
  const swing = (metres: number, length: number) => Math.sin((2 * Math.PI * metres) / length);
  return waves.reduce(
    (sum, [height, length]) => sum + height * swing(north, length) * swing(east, length),
    SEA_CLEARANCE,
  );
}

const ROAD_SPACING = 0.035;

/** Roads run from west to east, some four kilometres apart. */
export function nearestRoad({ latitude, longitude }: Point): { number: number; position: Point } {
  const row = Math.round(latitude / ROAD_SPACING);
  return { number: Math.abs(row) % 1000, position: { latitude: roundDegrees(row * ROAD_SPACING), longitude } };
}

export interface Village {
  id: string;
  name: string;
  isTown: boolean;
  position: Point;
}

const VILLAGE_SPACING = 0.06;
const villageNames = ['Akpınar', 'Çamlıca', 'Esentepe', 'Karacaören', 'Ortaköy', 'Söğütlü', 'Yenice', 'Yeşilyurt'];

function villageOf(row: number, column: number): Village {
  const random = seeded('village', row, column);
  const within = (cell: number) => roundDegrees((cell + random.between(0.2, 0.8)) * VILLAGE_SPACING);
  return {
    id: `village-${row}-${column}`,
    name: random.pick(villageNames),
    isTown: random.chance(0.3),
    position: { latitude: within(row), longitude: within(column) },
  };
}

/** There is one in each cell of a grid: these are the nine around the point. */
export function villagesAround({ latitude, longitude }: Point): Village[] {
  const cellsAround = (degrees: number) => [-1, 0, 1].map((step) => Math.floor(degrees / VILLAGE_SPACING) + step);
  return cellsAround(latitude).flatMap((row) => cellsAround(longitude).map((column) => villageOf(row, column)));
}
