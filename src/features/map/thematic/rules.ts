import { formatLocaleNumber, formatPrice, toDecimals } from '@/core/format';
import type { LanguageOption } from '@/core/options';
import type { DemographyRecord } from '@/core/records/demography';
import type { ElectionOption } from '@/core/records/election';
import type { TrendRecord } from '@/core/records/trend';
import { Currencies, type CurrencyRates } from '@/core/reference';
import { type LanguageFile, lookupText } from '@/locales';
import { type Colouring, fieldOf, type HeatMapRange, type Scale } from './colouring';
import type { CountThematic } from './counts';

/** The user's language and currency, in which figures are written. */
export interface Notation {
  t: LanguageFile;
  language: LanguageOption;
  currency: number | undefined;
  rates: CurrencyRates | null;
}

export function trendColouring(trend: TrendRecord, { language, currency, rates }: Notation): Colouring | undefined {
  const { Static: rows, Filters: metric } = trend;
  if (!rows || !metric) return undefined;

  const isMoney = metric.key === 'UnitPrice' || metric.key === 'Price';
  const sentIn = (rows[0] ?? trend.General?.[0])?.CurrencyId ?? Currencies.Try;

  function format(value: unknown, row: object | undefined, isCompact: boolean): string {
    if (typeof value !== 'number' || metric?.unit === '%') {
      const percent = Number(toDecimals((Number(value) || 0) * (metric?.extraValue ?? 1), 2));
      return formatLocaleNumber(percent, language.isoCode, { minimumFractionDigits: 2 });
    }
    if (!isMoney) return formatLocaleNumber(value, language.isoCode);

    const convertedTo = fieldOf(row, 'ConvertedCurrencyId');
    const heldIn = typeof convertedTo === 'number' ? convertedTo : sentIn;
    return formatPrice(currency ?? heldIn, heldIn, value, rates, isCompact);
  }

  return {
    rows,
    field: metric.value,
    // Only a change can be 0. The service also sends 0 for a price that it doesn't know.
    isZeroEmpty: !metric.extraValue,
    figureOf: (value, row) => `${format(value, row, true)} ${metric.unit.trim()}`,
    legendOf: (_, drawn) =>
      drawn?.max
        ? {
            header: metric.head,
            type: trend.Type,
            symbol: metric.unit.trim(),
            min: format(drawn.min, rows[0], false),
            max: format(drawn.max, rows[0], false),
          }
        : undefined,
  };
}

const formatCount = (count: number, { language }: Notation, decimals = 0) =>
  formatLocaleNumber(count, language.isoCode, { maximumFractionDigits: decimals });

function countRange(header: string, symbol: string, notation: Notation, decimals?: number) {
  const format = (bound: number) => formatCount(bound, notation, decimals);
  return ({ min, max }: Scale) => (max ? { header, symbol, min: format(min), max: format(max) } : undefined);
}

/** Only these can be 0. An income or a household of 0 is one that the service doesn't know. */
const countedFields = ['PopulationTotal', 'TotalSale'];

export function demographyColouring(demography: DemographyRecord, notation: Notation): Colouring | undefined {
  const { SubRegionals: rows, Filter: type } = demography;
  if (!rows || !type) return undefined;

  return {
    rows,
    field: type.parameter,
    isCategorical: type.textRange,
    categories: type.categories,
    isZeroEmpty: !countedFields.includes(type.parameter),
    figureOf: (value) =>
      typeof value === 'number' ? formatCount(value, notation, type.decimals) : lookupText(notation.t, String(value)),
    legendOf: countRange(type.head, type.unit, notation, type.decimals),
  };
}

/** Below a county there are no figures for single regions, so the legend shows the figure of the whole place. */
export function demographyValue(demography: DemographyRecord, notation: Notation): HeatMapRange | undefined {
  const { Demography: place, Filter: type } = demography;
  const value = fieldOf(place ?? undefined, type?.parameter);
  if (!type || type.textRange || typeof value !== 'number' || value <= 0) return undefined;
  return countRange(type.head, type.unit, notation, type.decimals)({ min: value, max: value });
}

export function electionColouring(election: Pick<ElectionOption, 'SubRegions' | 'parties'>): Colouring | undefined {
  const { SubRegions: rows, parties: categories } = election;
  return rows && { rows, categories, field: 'Option', isCategorical: true, figureOf: String };
}

export function countColouring(rows: object[], thematic: CountThematic, notation: Notation): Colouring {
  const { locale } = notation.t;
  const unit = locale[thematic.unit];

  return {
    rows,
    field: thematic.field,
    figureOf: (count) => (count ? `${formatCount(Number(count), notation)} ${unit}` : undefined),
    legendOf: countRange(locale[thematic.header], unit, notation),
  };
}
