/*
 * Builds the query for the investment scores and interprets the rows that come back.
 * investmentQuery turns the place, the filter and the budget into the request; hasScores and
 * ownScores then decide whether the answer is usable and which row belongs to the place itself.
 * The remaining functions pick the score fields and write the headings, with land treated apart
 * from other real estate throughout.
 */
import { convertCurrency } from '@/core/format';
import type { InvestmentScoreField, InvestmentScoreRecord } from '@/core/records/trend';
import { Countries, Currencies, Levels } from '@/core/reference';
import { fillPlaceholders, type LanguageFile } from '@/locales';
import { idsByLevel } from '../../query/idsByLevel';
import type { MapPlace } from '../../query/mapPlace';
import { type Notation, todaysPrice } from '../notation';
import type { TrendSelection } from '../trendFilter';
import { isLand, RealEstate } from '../trendOptions';
import { categoryOf } from '../trendQuery';

/**
 * Derived from the builder, so a field added there reaches the type of the request by itself.
 */
export type InvestmentScoreQuery = ReturnType<typeof investmentQuery>;

/** The budget is sent in the country's currency. A polygon that the user has drawn is not sent. */
export function investmentQuery(
  place: MapPlace,
  { realEstate, category, budget }: TrendSelection,
  { currency, rates }: Notation,
) {
  // A place without a country counts as Turkey, and its budget is therefore sent in lira.
  const { CountryId = Countries.Turkey, CityId, CountyId, DistrictId, Level } = idsByLevel(place);
  const CurrencyId =
    CountryId === Countries.Spain || CountryId === Countries.Portugal ? Currencies.Eur : Currencies.Try;

  // The budget is taken to be in the display currency. The property type is set for land alone,
  // where the category tells the kinds of land apart.
  return {
    Budget: convertCurrency(budget, currency, CurrencyId, rates),
    CurrencyId,
    PropertyCategory: categoryOf(realEstate.value),
    PropertyType: isLand(realEstate.value) ? category.value : undefined,
    CountryId,
    CityId,
    CountyId,
    DistrictId,
    Level,
    InvestmentPurpose: 1,
  };
}

export function hasScores(rows: readonly InvestmentScoreRecord[]): boolean {
  // Several rows pass even if their totals are 0, because the ranking has its own check. A single
  // row needs a total.
  return rows.length > 1 || !!rows[0]?.TotalInvestmentScore;
}

/**
 * Returns the scores of the place itself. The rows are grouped by level, and the place's own row is the last one of the
 * first group.
 */
export function ownScores(rows: readonly InvestmentScoreRecord[]): InvestmentScoreRecord | undefined {
  // With levels 2, 2, 3, 3 the row at index 1 is found, as its successor has another level. A
  // single row has no successor, so it is found itself.
  const own = rows.find((row, index) => row.Level !== rows[index + 1]?.Level);
  // A total of 0 counts as no score, like a missing one.
  return own?.TotalInvestmentScore ? own : undefined;
}

export interface Score {
  label: string;
  field: InvestmentScoreField;
}

/** Land has only the score for buying and selling. */
export function partialScores({ locale }: LanguageFile, kind: RealEstate): Score[] {
  const buyAndSell: Score = { label: locale.buymid_investment_score, field: 'BuyAndSaleMidTerm_Total' };
  if (isLand(kind)) return [buyAndSell];

  // Commercial property differs in the label only; the field is the same.
  const toKeep =
    kind === RealEstate.Commercial ? locale.buylong_investment_score_commercial : locale.buylong_investment_score;
  return [
    buyAndSell,
    { label: locale.buyrent_investment_score, field: 'BuyAndRent_Total' },
    { label: toKeep, field: 'BuyLongTerm_Total' },
  ];
}

/**
 * The total comes first. Land leaves it out and keeps its one partial score.
 */
export function investmentTableList(t: LanguageFile, kind: RealEstate): Score[] {
  const total: Score[] = isLand(kind)
    ? []
    : [{ label: t.locale.total_investment_score, field: 'TotalInvestmentScore' }];
  return [...total, ...partialScores(t, kind)];
}

export function scoreHeading(
  { locale }: LanguageFile,
  { activeLevel, city, county, district, districtBlock }: MapPlace,
): string {
  // Starts from the neighbourhood, where a block's label goes before that of its district, and
  // replaces both name and level if a city or county is active. A missing label leaves the place
  // empty in the heading.
  let [place, level] = [(districtBlock ?? district)?.label, locale.Mahalle];
  if (activeLevel === Levels.City) [place, level] = [city?.label, locale.İl];
  if (activeLevel === Levels.County) [place, level] = [county?.label, locale.İlçe];
  return fillPlaceholders(locale.investment_score_of, { place: place ?? '', level });
}

export function scoreSubject({ realEstate, category, budget }: TrendSelection, notation: Notation): string {
  const kind = isLand(realEstate.value) ? category.label : realEstate.label;
  if (budget <= 0) return kind;
  // Gives the display currency as the budget's own, so source and target are the same and the
  // amount stays as entered.
  const { figure, symbol } = todaysPrice(notation, { CurrencyId: notation.currency }, budget);
  return `${kind} - ${notation.t.locale.budget} ${figure} ${symbol}`;
}
