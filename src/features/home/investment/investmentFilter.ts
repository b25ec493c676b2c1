import { dividerSet, listingSets, moneySet, multipleSet, singleSet } from '@/core/filters';
import {
  type CurrencyOption,
  comparableHousingCategoryList,
  comparableMinMaxRentList,
  comparableSourceList,
  optionList,
} from '@/core/options';
import { Countries } from '@/core/reference';
import type { LanguageFile } from '@/locales';

export const BY_INVESTMENT_SCORE = 11;
export const ALL_HOMES = 4;

export const orderOptions = optionList([
  ['sorting_investment', BY_INVESTMENT_SCORE],
  ['sorting_priceadvantage', 14],
  ['value_filter_analysis_2', 15],
  ['value_yield', 1],
  ['sorting_amortization', 6],
  ['Fiyat', 4],
  ['sorting_young', 9],
  ['sorting_old', 10],
  ['sorting_youngupdate', 7],
]);

interface FilterSubject {
  currency: CurrencyOption;
  countryId: number | undefined;
  isAdmin: boolean;
}

export type InvestmentFilter = ReturnType<typeof initialInvestmentFilter>;

/** The filter as it starts: every home for sale. */
export function initialInvestmentFilter(t: LanguageFile, { currency, countryId, isAdmin }: FilterSubject) {
  const { room, roomCount, bathroom, area, price, site, usageStatus, credit, ...building } = listingSets(
    t,
    currency,
    countryId,
  );
  // Turkish homes are counted in room types, such as "3+1".
  const hasRoomTypes = countryId === Countries.Turkey;

  return {
    category: singleSet(t.locale.value_filter_category, comparableHousingCategoryList(t), ALL_HOMES),
    divider3: dividerSet,
    room: { ...room, isHide: !hasRoomTypes },
    roomCount: { ...roomCount, isHide: hasRoomTypes },
    bathroom,
    divider6: dividerSet,
    area,
    divider: dividerSet,
    price,
    divider2: dividerSet,
    rent: moneySet(t.locale.sorting_rentalincome, currency, comparableMinMaxRentList(t, currency)),
    divider5: dividerSet,
    ...building,
    divider4: dividerSet,
    site,
    usageStatus,
    credit,
    divider7: { ...dividerSet, isHide: !isAdmin },
    source: { ...multipleSet(t.locale.comparable_publisher, comparableSourceList(t)), isHide: !isAdmin },
  };
}
