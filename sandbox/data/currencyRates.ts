import { seeded } from './random';
import { monthStart, serverTime } from './time';

/** Lira for one unit of each currency. */
export interface Rates {
  rateDate: string;
  usd: number;
  eur: number;
  gbp: number;
}

/** Prices reach six years back from this month. */
export const HISTORY_MONTHS = 72;
/** The published rates begin later, so the oldest prices can't be converted. */
export const RATE_MONTHS = 54;

/** Round figures that never change, so tests can work out a conversion by hand. */
export const todaysRates = { usd: 40, eur: 45, gbp: 52 };

export function ratesOf(monthsAgo: number): Rates {
  const random = seeded('rates', monthsAgo);
  const past = (rate: number) => {
    const wobble = monthsAgo === 0 ? 1 : random.between(0.992, 1.008);
    return Number((rate * wobble * liraStrength(monthsAgo)).toFixed(4));
  };
  const { usd, eur, gbp } = todaysRates;
  return { rateDate: serverTime(monthStart(monthsAgo)), usd: past(usd), eur: past(eur), gbp: past(gbp) };
}

/** The lira loses about a quarter a year, in waves. */
function liraStrength(monthsAgo: number): number {
  return Math.exp(-0.024 * monthsAgo + 0.08 * Math.sin(monthsAgo / 7));
}

/** Between the service's currency codes (1 lira, 2 dollar, 3 euro, 4 pound), at today's rates. */
export function convert(amount: number, from: number, to: number): number {
  const lira: Record<number, number> = { 2: todaysRates.usd, 3: todaysRates.eur, 4: todaysRates.gbp };
  return (amount * (lira[from] ?? 1)) / (lira[to] ?? 1);
}
