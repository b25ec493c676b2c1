/*
 * Splits a market into named buckets, by rooms or age for example, and gives each one figures of
 * its own. Fixed tables hold the usual shares and factors; the shares are varied a little by place
 * and scaled to add up to one. Each bucket is then passed to `marketFigures` as a smaller market,
 * so its figures come from the same calculation as any other market's.
 */
import type { TrendBucketRow, TrendDimension } from '../../../src/core/records/trend';
import { seeded } from '../random';
import { type Market, marketFigures, rounded } from './market';

/** A name as the service sends it, and the bucket's share, unit price and area against the whole market's. */
type Bucket = [name: string, share: number, priceFactor: number, areaFactor: number];

// biome-ignore format: a table
const buckets = {
  rooms: [['Stüdyo', 0.03, 1.25, 0.35], ['1+1', 0.16, 1.15, 0.52], ['2+1', 0.35, 1, 0.8], ['3+1', 0.32, 0.96, 1.15], ['3+2', 0.02, 0.9, 1.5], ['4+1', 0.09, 1.04, 1.6], ['5 ve üzeri', 0.03, 1.1, 2.3]],
  heating: [['Doğalgaz/Kombi', 0.78, 1, 1], ['VRF', 0.08, 1.35, 1.3], ['FanCoil', 0.06, 1.25, 1.1], ['Jeotermal', 0.02, 0.95, 1], ['Yok', 0.06, 0.7, 0.85]],
  floors: [['Giriş altı', 0.07, 0.72, 0.75], ['Giriş', 0.16, 0.86, 0.85], ['Giriş üstü', 0.2, 0.98, 1], ['Ara Kat', 0.34, 1.06, 1], ['Ara üstü', 0.12, 1.12, 1.05], ['En üst', 0.11, 1.02, 1.25]],
  ages: [['0-4', 0.3, 1.2, 0.95], ['5-10', 0.22, 1.07, 1], ['11-15', 0.15, 0.95, 1.05], ['16 ve üzeri', 0.33, 0.8, 1]],
  floorAreas: [['0-75 m²', 0.34, 1.2, 0.3], ['76-150 m²', 0.31, 1.02, 0.7], ['151-300 m²', 0.22, 0.92, 1.3], ['301+ m²', 0.13, 0.8, 3]],
  plotAreas: [['0-500 m²', 0.45, 1.18, 0.55], ['501-1000 m²', 0.33, 1, 1.15], ['1001+ m²', 0.22, 0.78, 3]],
  fieldAreas: [['0-5000 m²', 0.48, 1.25, 0.35], ['5001-15000 m²', 0.36, 0.95, 1.15], ['15001+ m²', 0.16, 0.7, 3.4]],
} satisfies Record<string, Bucket[]>;

function bucketRows(market: Market, list: Bucket[]): TrendBucketRow[] {
  // The seed holds only the place, so the same place gets the same rows on each request.
  const random = seeded('trend buckets', market.place.level, market.place.id);
  const weighted = list.map(([name, share, price, area]) => ({
    name,
    price,
    area,
    weight: share * random.between(0.75, 1.25),
  }));
  // The varied shares no longer add up to 1, so each is divided by their sum. Plot shares of 0.45,
  // 0.33 and 0.22 varied by 1.2, 1 and 0.8 give 0.54, 0.33 and 0.176, together 1.046; the first
  // bucket ends at about 0.516.
  const total = weighted.reduce((sum, { weight }) => sum + weight, 0);

  return weighted.map(({ name, price, area, weight }) => {
    const share = weight / total;
    return {
      ...marketFigures({
        ...market,
        priceFactor: market.priceFactor * price,
        areaFactor: market.areaFactor * area,
        share: market.share * share,
      }),
      ListingType: name,
      ListingPeriodForSale: rounded(random.between(45, 110), 3),
      ListingPeriodForRent: rounded(random.between(22, 60), 3),
      CountForSaleRatio: rounded(share, 4),
      CountForRentRatio: rounded(share, 4),
    };
  });
}

/**
 * Plots and land are split by area alone, each with its own size bands; any other category gets
 * all five dimensions.
 */
export function breakdownsOf(market: Market): Partial<Record<TrendDimension, TrendBucketRow[]>> {
  if (market.category === 'plot') return { AreaSegment: bucketRows(market, buckets.plotAreas) };
  if (market.category === 'land') return { AreaSegment: bucketRows(market, buckets.fieldAreas) };
  return {
    HouseType: bucketRows(market, buckets.rooms),
    Heating: bucketRows(market, buckets.heating),
    FloorSergment: bucketRows(market, buckets.floors),
    Age: bucketRows(market, buckets.ages),
    AreaSegment: bucketRows(market, buckets.floorAreas),
  };
}
