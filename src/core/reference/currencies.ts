export const Currencies = { Undefined: 0, Try: 1, Usd: 2, Eur: 3, Gbp: 4 } as const;
export type Currencies = (typeof Currencies)[keyof typeof Currencies];

export const turkishLira = '₺';

/**
 * The pound has no sign here, because users cannot choose to see prices in it. If an amount arrives in pounds and
 * cannot be converted, `symbolOf` returns an empty text for it.
 */
export const currencyToSymbol: Readonly<Record<number, string>> = {
  [Currencies.Try]: turkishLira,
  [Currencies.Usd]: '$',
  [Currencies.Eur]: '€',
};

/** Lira per unit of each currency on one day, keyed by `Currencies` code. The lira's own entry is 1. */
export interface CurrencyRates {
  date?: string;
  [currency: number]: number | undefined;
}

/** Lira per dollar, euro and pound, as the service reports them for a day or a month. */
export interface RateEntry {
  /** Starts with "YYYY-MM". */
  rateDate: string;
  usd?: number | null;
  eur?: number | null;
  gbp?: number | null;
}

export function toCurrencyRates({ rateDate, usd, eur, gbp }: RateEntry): CurrencyRates {
  return {
    date: rateDate,
    [Currencies.Try]: 1,
    [Currencies.Usd]: usd ?? undefined,
    [Currencies.Eur]: eur ?? undefined,
    [Currencies.Gbp]: gbp ?? undefined,
  };
}
