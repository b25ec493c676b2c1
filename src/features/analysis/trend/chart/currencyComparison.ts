import { formatTime, toDecimals } from '@/core/format';
import type { LanguageOption, SelectOption } from '@/core/options';
import { Currencies, type RateEntry } from '@/core/reference';
import { firstByKey } from '@/core/text';
import { figureText, type Notation } from '../notation';
import { middleOfMonth } from '../trendMonths';

type Pair = 'EUR/USD' | 'TRY/USD' | 'TRY/EUR';
export type CurrencyPair = SelectOption<Pair>;

const pair = (value: Pair): CurrencyPair => ({ label: value, value });

export const currencyLabels = [pair('EUR/USD'), pair('TRY/USD'), pair('TRY/EUR')];

export function initialPair(currency: number | undefined): CurrencyPair {
  return pair(currency === Currencies.Usd || currency === Currencies.Eur ? 'EUR/USD' : 'TRY/USD');
}

function rateOf(entry: RateEntry | null | undefined, { value }: CurrencyPair): number | undefined {
  const { usd, eur } = entry ?? {};
  if (typeof usd !== 'number' || typeof eur !== 'number') return undefined;
  return { 'EUR/USD': usd && eur / usd, 'TRY/USD': usd, 'TRY/EUR': eur }[value];
}

export function todayText(now: RateEntry | null, chosen: CurrencyPair, notation: Pick<Notation, 'language'>): string {
  const rate = now?.usd && rateOf(now, chosen);
  return rate ? figureText(notation, rate, 2) : '-';
}

export type RatesOfMonth = (month: number) => RateEntry | undefined;

const yearOfEntry = ({ rateDate }: RateEntry) => Number(rateDate.slice(0, 4));
const monthOfEntry = (entry: RateEntry) => yearOfEntry(entry) * 12 + Number(entry.rateDate.slice(5, 7)) - 1;

/**
 * Indexes the history once, because a drag across the chart looks up many months. A month that the history lacks gets
 * the first entry if that entry is from the same year or later, and otherwise the last entry.
 */
export function getDatedCurrency(history: readonly RateEntry[]): RatesOfMonth {
  const byMonth = firstByKey(history, monthOfEntry);
  const [first] = history;

  return (month) =>
    byMonth.get(month) ?? (first && yearOfEntry(first) >= Math.floor(month / 12) ? first : history.at(-1));
}

/** An exchange rate's change in per cent, from the earlier month to the later. `undefined` if a rate is missing. */
export function rateChange(
  ratesOf: RatesOfMonth,
  chosen: CurrencyPair,
  ...months: [number, number]
): string | undefined {
  const start = rateOf(ratesOf(Math.min(...months)), chosen);
  const end = rateOf(ratesOf(Math.max(...months)), chosen);
  return start && end !== undefined ? toDecimals((end / start - 1) * 100, 2) : undefined;
}

export function rangeLabel(language: LanguageOption, ...months: [number, number]): string {
  return months.map((month) => formatTime(language, middleOfMonth(month), 'MMM YY')).join(' - ');
}
