/** A property's category: the `PropertyCategory` of properties, valuations and listing searches. */
export const ValuationType = { Housing: 1, Commercial: 2, LandPlot: 3 } as const;
export type ValuationType = (typeof ValuationType)[keyof typeof ValuationType];

/** The two kinds of `ValuationType.LandPlot`. `Plot` is for building on; `Land` is fields, vineyards and gardens. */
export const LandValuationType = { Plot: 1, Land: 2 } as const;
export type LandValuationType = (typeof LandValuationType)[keyof typeof LandValuationType];

/** Who published a listing: its `FromWhoInt`. */
export const FromWho = { Tavorin: -1, Other: 0, Owner: 1, Agent: 2, ConstructionCompany: 3, Bank: 4 } as const;
export type FromWho = (typeof FromWho)[keyof typeof FromWho];
