/*
 * Makes up market trends and investment scores, drawing from generators seeded with values of the
 * query and the place. For a trend, the query gives a category, a narrowing by filters and a local
 * factor. These are joined with the place into one `Market`, from which the region rows, months
 * and breakdowns are worked out. The investment route scores the place and its child regions, and
 * encrypts the list.
 */
import type { InvestmentScoreRecord, TrendRecord, TrendRegionRow } from '../../src/core/records/trend';
import type { PriceCategory } from '../data/prices';
import { seeded } from '../data/random';
import { breakdownsOf } from '../data/trend/buckets';
import { type Market, marketFigures, monthRows, rounded } from '../data/trend/market';
import { ancestorAt, childrenOf, Level, type Place, placeFields, requestedPlace } from '../geography';
import { encrypted, type Fields, get, refuse } from '../server';

const LEVELS_WITH_REGIONS: number[] = [Level.World, Level.Country, Level.City, Level.County];
const LEVELS_WITH_BLOCKS: number[] = [Level.BlockDistrict, Level.Block];

/**
 * Category 3 is split by the property type: 2 is land, and other types are plots. Categories 1 and
 * 2 pick from the pair by index, and a number such as 0 or 4 finds nothing there and is refused.
 */
function categoryOf(query: Fields): PriceCategory {
  const category = query.number('PropertyCategory');
  if (category === 3) return query.number('PropertyType') === 2 ? 'land' : 'plot';
  return (['housing', 'commercial'] as const)[category - 1] ?? refuse(400, `There is no category ${category}.`);
}

/** Each filter that is not at its "all" code leaves a part of the market, with prices of its own. */
function narrowing(query: Fields, category: PriceCategory) {
  const choices = {
    PropertyType: query.number('PropertyType'),
    Rooms: query.number('Rooms'),
    BuildYear: query.number('BuildYear'),
  };
  // The "all" codes stand in the order of `choices`: property type, rooms, build year. Changing
  // one order without the other would compare a filter with the wrong code.
  const all = { housing: [4, 5, 5], commercial: [5, 4, 5], plot: [1, 5, 5], land: [2, 5, 5] }[category];
  const part = { priceFactor: 1, areaFactor: 1, share: 1 };

  for (const [index, [name, code]] of Object.entries(choices).entries()) {
    // A 5 is skipped for every filter, even where the table has another code.
    if (code === all[index] || code === 5) continue;
    // The seed holds the filter's name and code, so each filter has draws of its own. The price is
    // drawn before the share, and swapping the two would change the figures.
    const random = seeded('trend filter', category, name, code);
    part.priceFactor *= random.between(0.88, 1.18);
    // Room code 2 gives 0.25 + 0.6 = 0.85 of the usual area, and code 3 gives 1.15. Other filters
    // leave the area alone.
    part.areaFactor *= name === 'Rooms' ? 0.25 + 0.3 * code : 1;
    part.share *= random.between(0.2, 0.5);
  }
  return part;
}

/** A circle or a drawn polygon differs a little from the district that it lies in. */
function localFactor(query: Fields): number {
  // The shape fields are read just for the level that needs them, so a plain region may leave out
  // `Wkt`, `Lat`, `Long` and `Radius`.
  const level = query.number('Level');
  if (level === Level.DrawnPolygon) return seeded('trend shape', query.text('Wkt')).between(0.94, 1.06);
  if (level !== Level.Point) return 1;
  return seeded('trend shape', query.number('Lat'), query.number('Long'), query.number('Radius')).between(0.97, 1.03);
}

function regionRow(market: Market): TrendRegionRow {
  const { place } = market;
  return {
    ...placeFields(place),
    BlockId: ancestorAt(place, Level.Block)?.id ?? 0,
    ParcelId: ancestorAt(place, Level.Parcel)?.id ?? 0,
    ...marketFigures(market),
  };
}

function scoresOf(place: Place, category: PriceCategory, budget: number): InvestmentScoreRecord {
  // Depends on the place alone, so a region's scores stay near one standing whatever the category
  // or budget. With up to 10 added or taken away, they lie between 28 and 96.
  const standing = seeded('region score', place.level, place.id).between(38, 86);
  const random = seeded('investment scores', place.level, place.id, category, budget);
  const [toSell = 0, toLet = 0, toKeep = 0] = [1, 2, 3].map(() => Math.round(standing + random.between(-10, 10)));
  // Plots and land count by the selling score alone. For other categories 60, 66 and 72 give a
  // total of 66.
  const total = category === 'plot' || category === 'land' ? toSell : (toSell + toLet + toKeep) / 3;

  return {
    ...placeFields(place),
    Level: place.level,
    TotalInvestmentScore: rounded(total, 0),
    BuyAndSaleMidTerm_Total: toSell,
    BuyAndRent_Total: toLet,
    BuyLongTerm_Total: toKeep,
  };
}

export const trendRoutes = [
  get('appUrl', '/dynamictrend', ({ query }): TrendRecord => {
    query.require('Details', 'FloorNumber', 'HeatType');
    const wants = { regions: query.flag('Static'), months: query.flag('Trend'), buckets: query.flag('Types') };
    const category = categoryOf(query);
    const part = narrowing(query, category);
    const priceFactor = part.priceFactor * localFactor(query);
    const place = requestedPlace(query);
    if (!place) return { General: [], Trend: [], Static: [] };

    // `priceFactor` must come after the spread, or the part's own factor, without the local one,
    // would win.
    const market: Market = { ...part, place, category, priceFactor };
    const hasChildren = [...LEVELS_WITH_REGIONS, ...LEVELS_WITH_BLOCKS].includes(query.number('Level'));
    const Static =
      wants.regions && hasChildren ? childrenOf(place).map((child) => regionRow({ ...market, place: child })) : [];
    // The world has no figures of its own, just those of its children.
    if (place.level === Level.World) return { General: [], Trend: [], Static };

    // Spreading `false` adds nothing, so without the `Types` flag the breakdown fields are absent
    // and not empty.
    return {
      General: [regionRow(market)],
      Trend: wants.months ? monthRows(market) : [],
      Static,
      ...(wants.buckets && breakdownsOf(market)),
    };
  }),

  get('appUrl', '/investment', ({ query }) => {
    query.require('CurrencyId', 'InvestmentPurpose');
    const [category, budget] = [categoryOf(query), query.number('Budget')];
    const place = requestedPlace(query);
    if (!place) return encrypted([]);

    // A place at another level, such as a block, is scored alone, without its children.
    const children = LEVELS_WITH_REGIONS.includes(place.level) ? childrenOf(place) : [];
    return encrypted([place, ...children].map((region) => scoresOf(region, category, budget)));
  }),
];
