/** The query of an `investment.search` request, which the map reuses for its investment layer. */
export type InvestmentQuery = Record<string, string | number | boolean | null | undefined>;
