/*
 * Makes up the sale and rental listings that support one valuation result, scattered around the
 * valued property. The method sets how many there are and how far they reach, and prices are
 * spread around the result's own value and rent. Draws are seeded by the valuation's id and taken
 * in a fixed order.
 */
import type { MethodComparable } from '@/core/records/valuation';
import { moved, placeFields } from '../geography';
import { askingPrice, type PriceCategory } from './prices';
import type { StoredProperty } from './properties';
import { seeded } from './random';
import { kindOf, type StoredValuation } from './valuations';

/** By method: how many listings of each price type it looks at, and within how many metres. The others use none. */
// biome-ignore format: a table
const reaches: Record<number, [count: number, metres: number]> = {
  90: [9, 400], 100: [18, 900], 110: [32, 1800], 120: [14, 1500], 130: [8, 700], 140: [11, 1100],
};

const typeNames: Record<PriceCategory, string> = {
  housing: 'Apartman Dairesi',
  commercial: 'Dükkan & Mağaza',
  plot: 'Konut İmarlı',
  land: 'Tarla',
};

/** The listings, for sale and for rent, around a property that one method's result rests on. */
export function comparablesOf({ record, place }: StoredProperty, result: StoredValuation): MethodComparable[] {
  // A method that is not in the table gets a count of 0, and so an empty list.
  const [count, reach] = reaches[result.ValuationMethod] ?? [0, 0];
  const random = seeded('method comparables', result.ValuationId);
  const center = { latitude: Number(record.Latitude), longitude: Number(record.Longitude) };
  const kind = kindOf(record);
  // `||` passes over a zero as well as a missing area, and 100 is the last resort.
  const area = record.Area || record.GroundFloorClosedArea || record.WarehouseStoreArea || 100;

  // Sales come first, then as many rentals: method 90 has sales at 0 to 8 and rentals at 9 to 17.
  return Array.from({ length: 2 * count }, (_, index) => {
    const isForRent = index >= count;
    const [Distance, bearing, size] = [random.integer(40, reach), random.between(0, 6.28), random.between(0.8, 1.2)];
    const point = moved(center, Distance * Math.sin(bearing), Distance * Math.cos(bearing));
    // `size` scales price and area together, so the price per square metre stays within about 10%
    // of the result's. With a value of 200,000, an area of 100, a size of 1.1 and a second draw of
    // 1.05, 231,000 for 110 is 2,100 against 2,000.
    return {
      PropertyPriceTypeId: isForRent ? 2 : 1,
      AdjustedPrice: askingPrice((isForRent ? result.RentValue : result.Value) * size * random.between(0.9, 1.1)),
      Lat: point.latitude.toFixed(6),
      Long: point.longitude.toFixed(6),
      Distance,
      Time: random.integer(3, 180),
      DistrictName: placeFields(place).DistrictName,
      BrutArea: Math.round(area * size),
      PropertyType: typeNames[kind],
      ...(kind === 'housing' && {
        Bahtroom: random.integer(1, 3),
        Age: random.integer(0, 35),
        FloorSegment: random.pick(['Giriş', 'Ara Kat', 'En Üst']),
      }),
    };
  });
}
