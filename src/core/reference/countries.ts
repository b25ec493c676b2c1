/** The countries that the service covers in depth, by their `CountryId`. */
export const Countries = { Turkey: 1, Spain: 2, Portugal: 3 } as const;
export type Countries = (typeof Countries)[keyof typeof Countries];
