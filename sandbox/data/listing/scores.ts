/*
 * Derives a listing's valuation and its investment analysis from its price, estimated value, rent,
 * age and attributes. The analysis turns these into four group scores and then one total, filling
 * the rest with draws seeded by the id. The order of those draws matters: moving one changes the
 * figures that follow it.
 */
import type { InvestmentAnalysisRecord, ListingValuation } from '../../../src/core/records/listing';
import { ancestorAt, Level } from '../../geography';
import { askingPrice } from '../prices';
import { seeded } from '../random';
import type { Listing } from './draw';

const toTenths = (number: number) => Math.round(number * 10) / 10;
/**
 * Scores are held between 8 and 98, however extreme the input.
 */
const asScore = (number: number) => toTenths(Math.min(98, Math.max(8, number)));

/** A year's rent against what the property costs, in per cent. */
function yieldOf({ isForRent, price, value, rent }: Listing): number {
  // For a rental, `price` is the monthly rent asked. For a sale, a rent of 1,000 against 240,000
  // gives 12,000 / 240,000, or 5.
  return (isForRent ? (price * 12) / value : (rent * 12) / price) * 100;
}

export function valuationOf(listing: Listing) {
  const { value, rent } = listing;
  // The ranges lie 13% either side of the estimates, not of the asking price. `Amortization` is in
  // years: a yield of 5 gives 20.
  return {
    SaleValueMin: askingPrice(value * 0.87),
    SaleValueMax: askingPrice(value * 1.13),
    RentValue: askingPrice(rent),
    RentValueMin: askingPrice(rent * 0.87),
    RentValueMax: askingPrice(rent * 1.13),
    Yield: Number(yieldOf(listing).toFixed(4)),
    Amortization: Math.round(100 / yieldOf(listing)),
    ValuationDate: listing.updatedAt,
    CurrencyId: listing.currency,
  } satisfies ListingValuation;
}

export function analysisOf(listing: Listing) {
  const { id, district, price, isForRent, rent, value, building, attributes } = listing;
  const random = seeded('listing analysis', id);
  // Per cent above the estimate: 220,000 against 200,000 is 10.
  const premium = (price / (isForRent ? rent : value) - 1) * 100;
  // Seeded by the region instead of the listing, so neighbours share the score, and `random` is
  // not advanced.
  const regionScore = (level: number) =>
    toTenths(seeded('region score', level, ancestorAt(district, level)?.id ?? 0).between(38, 86));
  const nearby = () => (random.chance(0.7) ? random.integer(1, 9) : 0);

  const regions = {
    RegionalAnalysisCityPoint: regionScore(Level.City),
    RegionalAnalysisCountyPoint: regionScore(Level.County),
    RegionalAnalysisDistrictPoint: regionScore(Level.District),
  };
  const amenities = {
    InvestTransportation: nearby(),
    InvestSchool: nearby(),
    InvestHealth: nearby(),
    InvestGreenAreas: nearby(),
    InvestSportsFacilities: nearby(),
    InvestEntertainment: nearby(),
  };
  // Without a building this is -16, the same as for a new one.
  const olderBy = (building?.age ?? 0) - 16;
  const moreFacilities = attributes.length - 6;
  // A premium of 10 scores 58 - 32 = 26 for price. Four amenities above zero score 10 + 52 = 62.
  const groups = {
    InvestmentPriceAnalysisPoint: asScore(58 - premium * 3.2),
    RegionalAnalysisTotalPoint: asScore(Object.values(regions).reduce((sum, score) => sum + score) / 3),
    InvestmentLocationAnalysisPoint: asScore(10 + Object.values(amenities).filter(Boolean).length * 13),
    InvestmentStructuralConditionPoint: asScore(55 - olderBy * 1.4 + moreFacilities * 4),
  };
  // The price counts twice.
  const total = Object.values(groups).reduce((sum, score) => sum + score, groups.InvestmentPriceAnalysisPoint) / 5;

  return {
    InvestmentTotalPoint: asScore(total),
    ...groups,
    ...regions,
    ...amenities,
    InvestYield: toTenths(-premium * 1.1),
    InvestUnitPriceSale: toTenths(premium + random.between(-4, 4)),
    InvestPriceComparison: toTenths(premium),
    InvestUnitPriceRent: toTenths(random.between(-9, 12)),
    InvestAge: olderBy,
    InvestFacilities: moreFacilities,
    InvestArea: random.integer(-25, 25),
    InvestUsageStatus: building?.usage === 2 ? random.integer(2, 8) : -random.integer(1, 5),
  } satisfies InvestmentAnalysisRecord;
}
