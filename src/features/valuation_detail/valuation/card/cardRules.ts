import dayjs from 'dayjs';
import { formatDate } from '@/core/format';
import { optionList } from '@/core/options';
import type { PropertyContactLink } from '@/core/records/contact';
import type { PropertyRecord } from '@/core/records/property';
import type { ValuationHistoryEntry, ValuationRecord } from '@/core/records/valuation';
import { ValuationType } from '@/core/reference';
import type { LanguageFile, TextKey } from '@/locales';
import { getContactTypeInfo, getFullName } from '@/services/contacts';
import { SUMMARY_METHOD, selectedOf, selectedResult, sideOf } from '../results';
import { calculateEffectiveArea, categoryOf, isFarmland } from '../storedProperty';

/** A price, and how long it would take to sell or let the property for it. */
export interface PeriodPrice {
  /** 0 when it is not known. */
  amount: number;
  period: TextKey;
}

/** For a signed-in user, the card shows the value first; for a visitor, the price of a quick sale. */
export function cardPrices(
  property: PropertyRecord,
  result: ValuationRecord | undefined,
  { isRent, isLogin }: { isRent: boolean; isLogin: boolean },
): { main: PeriodPrice; second: PeriodPrice; upper: PeriodPrice; perSquareMetre?: number } {
  const side = sideOf(result, isRent);
  const stated = (isRent ? property.RentStatementValue : property.SaleStatementValue) ?? 0;
  const usual: PeriodPrice = { amount: property.HasStatementValue ? stated : side.value, period: 'value_per3' };
  const quick: PeriodPrice = { amount: side.min, period: 'value_per1' };
  const area = calculateEffectiveArea(property);
  const divided = isLogin ? side.value : quick.amount;

  return {
    main: isLogin ? usual : quick,
    second: isLogin ? quick : usual,
    upper: { amount: side.max, period: 'value_per2' },
    perSquareMetre: area > 0 && divided ? divided / area : undefined,
  };
}

/** Whether the value (for a visitor, the price of a quick sale) has risen or fallen since the previous valuation. */
export function changeDirection(
  history: readonly ValuationHistoryEntry[],
  { isRent, isLogin }: { isRent: boolean; isLogin: boolean },
): 'up' | 'down' | undefined {
  const [before, latest] = selectedOf(history, isRent)
    .slice(-2)
    .map((entry) => sideOf(entry, isRent)[isLogin ? 'value' : 'min']);
  if (!before || !latest || latest === before) return undefined;
  return latest > before ? 'up' : 'down';
}

/** Whether the property was valued today, in the phone's time zone. It can be valued only once a day. */
export function wasValuedToday(results: readonly ValuationRecord[]): boolean {
  const selected = selectedResult(results);
  const result =
    selected?.ValuationMethod === SUMMARY_METHOD
      ? results.find(({ ValuationMethod }) => ValuationMethod === selected.OriginalMethod)
      : selected;
  return !!result?.CreateDate && dayjs().isSame(formatDate(result.CreateDate), 'day');
}

export const NO_PERIOD = 60;

export const automaticValuationList = optionList([
  ['off', NO_PERIOD],
  ['monthly', 20],
  ['quarterly', 40],
  ['half_yearly', 50],
  ['yearly', 30],
]);

export interface PeriodRequest {
  propertyId: number;
  valuationPeriod: number;
  category?: PropertyRecord['PropertyCategory'];
  valuationPeriodCount?: 1;
}

export function periodRequest(
  { Id: propertyId, PropertyCategory: category }: PropertyRecord,
  valuationPeriod: number,
): PeriodRequest {
  return valuationPeriod === NO_PERIOD
    ? { propertyId, valuationPeriod }
    : { category, propertyId, valuationPeriod, valuationPeriodCount: 1 };
}

export function categoryLabel(property: PropertyRecord): TextKey {
  const category = categoryOf(property);
  if (category === ValuationType.Housing) return 'valuation_res';
  if (category === ValuationType.Commercial) return 'proCommercial';
  return isFarmland(property) ? 'valuation_land' : 'valuation_plot';
}

/** "B | Ada Yılmaz": the initial of the contact's first type, and the name. */
export function contactBadgeText(contact: PropertyContactLink, t: LanguageFile, locale: string): string {
  const name = getFullName(contact) || `Contact ${contact.ContactId}`;
  const initial = getContactTypeInfo(contact.Types, t)?.label.charAt(0).toLocaleUpperCase(locale);
  return initial ? `${initial} | ${name}` : name;
}
