import type { Pair } from 'polygon-clipping';
import {
  contains,
  distance,
  isWithin,
  Level,
  type Place,
  type Point,
  placeAt,
  pointsIn,
  randomPlaceIn,
  samplePoints,
} from '../geography';
import { boundsOf, METRES_PER_DEGREE, narrowingAt, roundDegrees } from '../geography/shapes';
import { refuse } from '../server/refusal';
import { drawListing, type Listing } from './listing/draw';
import { seeded } from './random';

export { type Listing, Source } from './listing/draw';
export { listingFilter, sourceFilter } from './listing/filters';
export { investmentRow, listingDetail, listingRow, priceHistoryOf, searchResult } from './listing/records';
export { analysisOf, valuationOf } from './listing/scores';

// Listings are not stored. The land is ruled into cells of a thousandth of a degree, each holding a few, and an id
// spells its cell and its place in it. So every spot has listings, and an id alone brings its listing back.
const CELLS_PER_DEGREE = 1000;
const LISTINGS_PER_CELL = 6;
const ORIGIN = { latitude: 20, longitude: -40 };
const COLUMNS = 100_000;

/** A search looks this many metres far at most, and at about this many cells to each side, skipping the others. */
const LONGEST_REACH = 3000;
const MOST_STEPS = 7;

const rowAt = ({ latitude }: Point) => Math.floor((latitude - ORIGIN.latitude) * CELLS_PER_DEGREE);
const columnAt = ({ longitude }: Point) => Math.floor((longitude - ORIGIN.longitude) * CELLS_PER_DEGREE);

/** `undefined` for an id that no listing has. */
export function listingById(id: number): Listing | undefined {
  if (!Number.isSafeInteger(id) || id % 10 >= LISTINGS_PER_CELL) return undefined;

  const cell = Math.floor(id / 10);
  const random = seeded('listing', id);
  const point = {
    latitude: roundDegrees(ORIGIN.latitude + (Math.floor(cell / COLUMNS) + random.next()) / CELLS_PER_DEGREE),
    longitude: roundDegrees(ORIGIN.longitude + ((cell % COLUMNS) + random.next()) / CELLS_PER_DEGREE),
  };
  const district = placeAt(point, Level.District);
  return district && drawListing(id, district, point, random);
}

function listingsOfCell(row: number, column: number): Listing[] {
  const firstId = (row * COLUMNS + column) * 10;
  return Array.from({ length: LISTINGS_PER_CELL }, (_, i) => listingById(firstId + i) ?? []).flat();
}

/** Nearest first: about forty within 150 metres, and at most some nine hundred however large the radius. */
export function listingsAround(center: Point, radius: number): Listing[] {
  const reach = Math.min(radius, LONGEST_REACH);
  const offsets = (metresPerCell: number) => {
    const cells = Math.ceil(reach / metresPerCell);
    const steps = Math.min(cells, MOST_STEPS);
    return Array.from({ length: 2 * steps + 1 }, (_, i) => Math.round(((i - steps) * cells) / (steps || 1)));
  };
  const cellHeight = METRES_PER_DEGREE / CELLS_PER_DEGREE;
  const columns = offsets(cellHeight * narrowingAt(center.latitude));

  return offsets(cellHeight)
    .flatMap((up) => columns.flatMap((right) => listingsOfCell(rowAt(center) + up, columnAt(center) + right)))
    .filter(({ point }) => distance(center, point) <= reach)
    .sort((a, b) => distance(center, a.point) - distance(center, b.point));
}

/**
 * Those of a district or a larger place: about five for each of a district's `spots`, and some six hundred for the
 * others.
 */
export function listingsIn(place: Place, spots = 60): Listing[] {
  const random = seeded('listings', place.level, place.id);
  const points =
    place.level === Level.District
      ? pointsIn(place, spots, random)
      : Array.from({ length: 6 }, () => pointsIn(randomPlaceIn(place, Level.District, random), 20, random)).flat();

  const listings = points
    .flatMap((point) => listingsOfCell(rowAt(point), columnAt(point)))
    .filter(({ district }) => isWithin(district, place));
  return [...new Map(listings.map((listing) => [listing.id, listing])).values()];
}

export function listingsInPolygon(wkt: string): Listing[] {
  const ring = [...wkt.matchAll(/(-?[\d.]+) (-?[\d.]+)/g)].map(([, x, y]): Pair => [Number(x), Number(y)]);
  if (!wkt.startsWith('POLYGON') || ring.length < 4) refuse(400, 'Wkt must be a closed polygon.');

  const { west, south, east, north } = boundsOf([[ring]]);
  const center = { latitude: (south + north) / 2, longitude: (west + east) / 2 };
  const reach = distance(center, { latitude: north, longitude: east });
  return listingsAround(center, reach).filter(({ point }) => contains([[ring]], point));
}

/** What the investment search offers: scored homes that are still for sale. */
export const isOpportunity = ({ isInvestment, isActive, isForRent }: Listing) => isInvestment && isActive && !isForRent;

/** For sample records and tests: the listings nearest to a sample point that pass the test. */
export function sampleListings(
  count: number,
  test: (listing: Listing) => boolean = isOpportunity,
  near: keyof typeof samplePoints = 'kadikoy',
): Listing[] {
  for (const radius of [200, 700]) {
    const found = listingsAround(samplePoints[near], radius).filter(test);
    if (found.length >= count) return found.slice(0, count);
  }
  throw new Error(`There are no ${count} such listings near ${near}.`);
}

export function sampleListing(test?: (listing: Listing) => boolean, near?: keyof typeof samplePoints): Listing {
  const [listing] = sampleListings(1, test, near);
  if (!listing) throw new Error('There is no such listing.');
  return listing;
}
