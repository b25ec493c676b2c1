/*
 * Produces the valuation records of one run for a property. The property is reduced to a weighted
 * area times a quality factor, which is multiplied by the local price per square metre for sale
 * and for rent. Each method of the property's price category then varies that worth a little and
 * scores itself, and the best sale score supplies the summary. Draws are seeded by property, run
 * and method, so a new run brings new figures.
 */
import type { PropertyRecord } from '@/core/records/property';
import type { ValuationRecord } from '@/core/records/valuation';
import type { Place } from '../geography';
import type { Complete } from './complete';
import { askingPrice, currencyOf, type PriceCategory, pricePerSquareMetre } from './prices';
import { seeded } from './random';
import { daysAgo } from './time';

export const Category = { Housing: 1, Commercial: 2, LandPlot: 3 } as const;
const SUMMARY_METHOD = 80;

const LAND_TYPES = [225, 230, 235];

// biome-ignore format: a table
const methods: Record<PriceCategory, [code: number, name: string][]> = {
  housing: [[90, 'Dar Piyasa'], [100, 'Derin Piyasa'], [110, 'Yaygın Piyasa'], [30, 'Modelleme']],
  commercial: [[120, 'Piyasa Analizi'], [130, 'Çarpan Analizi'], [30, 'Modelleme']],
  plot: [[120, 'Piyasa Analizi'], [140, 'Mahalle Analizi'], [200, 'Gelir Paylaşımı']],
  land: [[120, 'Piyasa Analizi'], [140, 'Konum Analizi']],
};

/**
 * Whatever is neither housing nor commercial ends up as land or plot. A missing Type counts as 0,
 * which is not in LAND_TYPES, and so gives a plot.
 */
export function kindOf({ PropertyCategory, Type }: PropertyRecord): PriceCategory {
  if (PropertyCategory === Category.Housing) return 'housing';
  if (PropertyCategory === Category.Commercial) return 'commercial';
  return LAND_TYPES.includes(Type ?? 0) ? 'land' : 'plot';
}

/** The square metres that carry the value. Side floors and open space count in part. */
function valuedArea(property: PropertyRecord): number {
  // Areas may come as text, hence Number; null and undefined add nothing.
  const sum = (...areas: (number | string | null | undefined)[]) =>
    areas.reduce<number>((total, area) => total + Number(area ?? 0), 0);

  if (property.Type === 350) return 0.35 * sum(property.WarehouseStoreArea, property.WarehouseOfficeArea);
  // A closed ground floor of 100, side floors of 50 and a store area of 40 give 100 + 20 + 10 =
  // 130.
  if (property.Type === 340) {
    const sideFloors = sum(property.Entresol, property.FloorAreasAboveTheEnterance, property.GroundFloorArea);
    return sum(property.GroundFloorClosedArea) + 0.4 * sideFloors + 0.25 * sum(property.StoreArea);
  }
  return sum(property.Area) + 0.3 * sum(property.ExtraArea) + 0.1 * sum(property.TotalOpenArea);
}

/** So that an edit shows in the value. */
function qualityFactor({ Age, Possibilities, Views, KAKS }: PropertyRecord): number {
  // Wear stops growing at 50 years, where it takes off 20%.
  const wear = 0.004 * Math.min(Age ?? 0, 50);
  const extras = 0.008 * (Possibilities?.length ?? 0) + 0.04 * (Views?.filter((view) => view >= 70).length ?? 0);
  // A KAKS of 1 changes nothing, 2 gives 1.4 and 0.5 gives 0.8; a missing or zero one is left out.
  return (1 - wear + extras) * (KAKS ? 0.6 + 0.4 * KAKS : 1);
}

/** Only the summary names the methods chosen. */
export type StoredValuation = ValuationRecord &
  Complete<Omit<ValuationRecord, 'OriginalMethod' | 'OriginalMethodRent'>>;

export interface RunOptions {
  /** 1 for a property's first valuation. It keeps the ids of the runs apart. */
  run: number;
  /**
   * Sets the age of the run: it moves both the creation date and the month whose prices are used,
   * so 45 days back means 1.5 months.
   */
  daysBack?: number;
  /** No method passes the consistency checks. */
  isInconclusive?: boolean;
}

/** One run of the valuation: the summary, which is the selected result, and then each method's own. */
export function valuationsOf(property: PropertyRecord, place: Place, options: RunOptions): StoredValuation[] {
  const { run, daysBack = 0, isInconclusive = false } = options;
  const category = kindOf(property);
  const size = valuedArea(property) * qualityFactor(property);
  const worth = (forRent: boolean) =>
    size * pricePerSquareMetre(place, { category, forRent, monthsAgo: daysBack / 30 });
  // Property 12 in run 1 gets 12010 for the summary and 12011 onwards for its methods. Ids stay
  // apart while `run` is below 100 and a category has fewer than ten methods.
  const idOf = (index: number) => property.Id * 1000 + run * 10 + index;

  const results = methods[category].map(([ValuationMethod, Description], index): StoredValuation => {
    const random = seeded('valuation', property.Id, run, ValuationMethod);
    const [sale, rent] = [worth(false) * random.between(0.95, 1.05), worth(true) * random.between(0.95, 1.05)];
    // The pass mark below is 60. Only the third method can miss it in an ordinary run, while an
    // inconclusive run stays under it throughout.
    const score = () => (isInconclusive ? random.integer(15, 45) : random.integer(index === 2 ? 45 : 68, 96));
    const [saleScore, rentScore] = [score(), score()];
    // A score of 90 gives a deviation of (280 - 216) / 10 = 6.4. A sale value of 2,520,000 against
    // a rent of 10,000 is 21 years, shown as 19 to 23.
    return {
      ValuationId: idOf(index + 1),
      PropertyId: property.Id,
      UniqueId: random.uuid(),
      ValuationMethod,
      Description,
      IsReport: false,
      IsSelected: false,
      IsSelectedRent: false,
      Value: askingPrice(sale),
      ValueMin: askingPrice(sale * 0.93),
      ValueMax: askingPrice(sale * 1.07),
      RentValue: askingPrice(rent),
      RentValueMin: askingPrice(rent * 0.91),
      RentValueMax: askingPrice(rent * 1.09),
      CurrencyId: currencyOf(place),
      CreateDate: daysAgo(daysBack),
      QualityControl: saleScore >= 60,
      QualityControlRent: rentScore >= 60,
      QualityControlScore: saleScore,
      QualityControlScoreRent: rentScore,
      YearsOfRoiMin: Math.floor((sale / rent / 12) * 0.95),
      YearsOfRoiMax: Math.ceil((sale / rent / 12) * 1.05),
      StandardDeviation: Math.round(280 - 2.4 * saleScore) / 10,
      StandardDeviationRent: Math.round(280 - 2.4 * rentScore) / 10,
    };
  });

  // Only the sale score decides, and on a tie the earlier method stays. Without a starting value,
  // reduce needs at least one method in the category.
  const best = results.reduce((a, b) => (b.QualityControlScore > a.QualityControlScore ? b : a));
  // The spread comes first so that the fields after it override the copy. The summary needs its
  // own id and UniqueId, as the method it copies is returned too.
  const summary: StoredValuation = {
    ...best,
    ValuationId: idOf(0),
    UniqueId: seeded('summary', property.Id, run).uuid(),
    ValuationMethod: SUMMARY_METHOD,
    OriginalMethod: best.ValuationMethod,
    OriginalMethodRent: null,
    Description: 'Sonuç',
    IsSelected: true,
    IsSelectedRent: true,
  };
  return [summary, ...results];
}
