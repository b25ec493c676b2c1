import type { TableHeader, TableRow } from '@/components';
import { formatLocaleNumber, formatPriceTrend, getLocaleForLanguage, priceWithSymbol } from '@/core/format';
import type { IconName } from '@/core/icons';
import type { DemographyField, DemographyRecord } from '@/core/records/demography';
import { Currencies, type CurrencyRates, graphColorKeys, type Levels } from '@/core/reference';
import { type LanguageFile, type Languages, lookupText, type TextKey } from '@/locales';
import type { BarPieCardProps, ChartEntry } from '../../cards/BarPieCard';
import type { InformationCardProps } from '../../cards/InformationCard';

/** A chart, a row of counters or a table. */
export type Card =
  BarPieCardProps | { counters: InformationCardProps[] } | { headers: TableHeader[]; rows: TableRow[] };

/** The user's language and currency, in which figures are written, and the map's level. */
export interface Reader {
  t: LanguageFile;
  language: Languages;
  currency: number | undefined;
  rates: CurrencyRates | null;
  level: Levels | undefined;
}

/** A chart's categories. Each one has its text and the record's fields that are added up for it. */
export type Categories = readonly (readonly [label: TextKey | `${number}${string}`, ...fields: DemographyField[]])[];

export type Counter = readonly [icon: IconName, title: TextKey, value: string, tag: string];

/** Returns 0 if the total is 0. */
export const percentOf = (part: number, total: number) => (total ? (part * 100) / total : 0);

export const wholePercentOf = (total: number) => (part: number) => Math.round(percentOf(part, total));

export type Sheet = ReturnType<typeof createSheet>;

/** Adds up a record's figures and formats them for the user. A figure that the record lacks counts as 0. */
export function createSheet(record: DemographyRecord, { t, language, currency, rates, level }: Reader) {
  const sum = (...fields: DemographyField[]) =>
    fields.reduce((total, field) => total + (record.Demography?.[field] ?? 0), 0);
  const price = (lira: number) => priceWithSymbol(currency, Currencies.Try, lira, rates);

  const entries = (categories: Categories, scale = (figure: number) => figure): ChartEntry[] =>
    categories.map(([label, ...fields], index) => ({
      label: lookupText(t, label),
      value: scale(sum(...fields)),
      color: graphColorKeys[index],
    }));

  return {
    record,
    level,
    locale: t.locale,
    people: t.locale.demographics_population_title,
    /** The symbol of the amounts that `price` and `convert` return. Without exchange rates it is the lira's. */
    symbol: price(0).symbol,
    sum,
    total: (categories: Categories) => sum(...categories.flatMap(([, ...fields]) => fields)),
    /** A count is whole, unless it is an average. */
    count: (figure: number, decimals = 0) =>
      formatLocaleNumber(figure, getLocaleForLanguage({ value: language }), { maximumFractionDigits: decimals }),
    price: (lira: number) => price(lira).figure,
    convert: (lira: number) => formatPriceTrend(currency, Currencies.Try, lira, rates),
    bars: entries,
    slices: (categories: Categories, toShare?: (figure: number) => number) =>
      entries(categories, toShare).map((entry) => ({
        ...entry,
        label: `${entry.label} (${entry.value}%)`,
      })),
    /** Returns no card if no counter is shown. */
    row: (...counters: (Counter | false)[]): Card | undefined => {
      const shown = counters
        .filter((counter) => counter !== false)
        .map(([iconName, title, value, tag]) => ({ iconName, title: t.locale[title], value, tag }));
      return shown.length > 0 ? { counters: shown } : undefined;
    },
  };
}

export type CardsOf = (sheet: Sheet) => (Card | undefined)[];
