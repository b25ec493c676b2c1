/*
 * Searches for investment opportunities, sorts them by the requested figure and returns one page
 * of rows.
 */
import { convert } from '../data/currencyRates';
import { analysisOf, investmentRow, type Listing, searchResult } from '../data/listings';
import { opportunitiesFor } from '../data/opportunities';
import { get, refuse } from '../server';

/**
 * Prices and rents are converted to this currency before sorting, as listings may differ in
 * theirs.
 */
const LIRA = 1;

/** By `Sort` code: the figure of which the smallest comes first. */
const orders: Record<number, (listing: Listing) => number> = {
  // A minus sign puts the largest first: a rent of 20 on a price of 4000 ranks at -0.005, ahead of
  // 16 on the same price at -0.004.
  1: ({ rent, price }) => -rent / price,
  4: ({ price, currency }) => convert(price, currency, LIRA),
  6: ({ rent, price }) => price / rent,
  7: ({ updatedAt }) => -Date.parse(updatedAt),
  9: ({ createdAt }) => -Date.parse(createdAt),
  10: ({ createdAt }) => Date.parse(createdAt),
  11: (listing) => -analysisOf(listing).InvestmentTotalPoint,
  14: ({ price, value }) => price / value,
  15: ({ rent, currency }) => -convert(rent, currency, LIRA),
};

export const investmentRoutes = [
  get('appUrl', '/investment/search', ({ query, settings }) => {
    const rankOf = orders[query.number('Sort')] ?? refuse(400, 'There is no such order.');
    const page = { number: query.number('ActivePageNumber'), size: query.number('ItemSize') };
    const { matches, currency, total } = opportunitiesFor(query);
    // The rank is worked out once per listing, not at each comparison. Equal ranks keep the order
    // in which the matches came.
    const sorted = matches
      .map((listing) => ({ listing, rank: rankOf(listing) }))
      .sort((a, b) => a.rank - b.rank)
      .map(({ listing }) => listing);

    return {
      ...searchResult(sorted, page, (listing) => investmentRow(settings, listing)),
      TotalCount: total(),
      DefaultCurrencyId: currency,
    };
  }),
];
