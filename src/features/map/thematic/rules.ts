import { formatLocaleNumber, formatPiece, formatPrice, toDecimals } from '@/core/format';
import type { LanguageOption } from '@/core/options';
import type { DemographyRecord } from '@/core/records/demography';
import type { ElectionOption } from '@/core/records/election';
import type { TrendRecord } from '@/core/records/trend';
import { Currencies, type CurrencyRates } from '@/core/reference';
import { type LanguageFile, lookupText } from '@/locales';
import { type Colouring, fieldOf, type HeatMapRange } from './colouring';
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
    figureOf: (value, row) => (value === undefined ? undefined : `${format(value, row, true)} ${metric.unit.trim()}`),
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

function countRange(header: string, symbol: string, { language }: Notation): NonNullable<Colouring['legendOf']> {
  return ({ min, max }) =>
    max ? { header, symbol, min: formatPiece(min, language.value), max: formatPiece(max, language.value) } : undefined;
}

export function demographyColouring(demography: DemographyRecord, notation: Notation): Colouring | undefined {
  const { SubRegionals: rows, Filter: type } = demography;
  if (!rows || !type) return undefined;

  return {
    rows,
    field: type.parameter,
    isCategorical: type.textRange,
    figureOf(value) {
      if (type.textRange) return value ? lookupText(notation.t, String(value)) : undefined;
      return typeof value === 'string' ? value : formatPiece(Number(value), notation.language.value);
    },
    legendOf: countRange(type.head, type.unit, notation),
  };
}

/** Below a county there are no figures for single regions, so the legend shows the figure of the whole place. */
export function demographyValue(demography: DemographyRecord, notation: Notation): HeatMapRange | undefined {
  const { Demography: place, Filter: type } = demography;
  const value = fieldOf(place ?? undefined, type?.parameter);
  if (!type || type.textRange || typeof value !== 'number' || value <= 0) return undefined;
  return countRange(type.head, type.unit, notation)({ min: value, max: value }, undefined);
}

export function electionColouring({ SubRegions: rows }: Pick<ElectionOption, 'SubRegions'>): Colouring | undefined {
  return (
    rows && { rows, field: 'Option', isCategorical: true, figureOf: (winner) => (winner ? String(winner) : undefined) }
  );
}

export function countColouring(rows: object[], thematic: CountThematic, notation: Notation): Colouring {
  const { t, language } = notation;
  const unit = t.locale[thematic.unit];

  return {
    rows,
    field: thematic.field,
    isZeroEmpty: true,
    figureOf: (count) =>
      typeof count === 'number' && count ? `${formatPiece(count, language.value)} ${unit}` : undefined,
    legendOf: countRange(t.locale[thematic.header], unit, notation),
  };
}
