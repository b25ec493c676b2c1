/** The query of an `investment.search` request. The map counts the listings in each region with the same filter. */
export type InvestmentQuery = Record<string, string | number | boolean | null | undefined>;
