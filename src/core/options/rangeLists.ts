import { fillPlaceholders, type LanguageFile } from '@/locales';
import { Currencies, squareMeters } from '../reference';
import type { CurrencyOption } from './currencyList';

/** One of the two number fields that bound a price or an area. */
export interface MinMaxOption {
  key: 'minimum' | 'maximum';
  label: string;
  /** A plain decimal text; "0" is no bound. */
  value: string;
  /** The step of the field's plus and minus buttons. */
  amount: number;
  /** Whether the value is money in the user's currency. */
  currency: boolean;
}

function bounds(
  t: LanguageFile,
  subject: string,
  unit: string,
  field: Pick<MinMaxOption, 'amount' | 'currency'>,
): MinMaxOption[] {
  return [
    { key: 'minimum', label: fillPlaceholders(t.locale.least_amount, { subject, unit }), value: '0', ...field },
    { key: 'maximum', label: fillPlaceholders(t.locale.greatest_amount, { subject, unit }), value: '0', ...field },
  ];
}

/** The step of a field that holds the price of a property. */
export const priceStepOf = (currency: Currencies | undefined) => (currency === Currencies.Try ? 50000 : 500);

export function comparableMinMaxList(t: LanguageFile, { value, symbol }: CurrencyOption): MinMaxOption[] {
  return bounds(t, t.locale.fiyat, symbol, { amount: priceStepOf(value), currency: true });
}

export function comparableMinMaxRentList(t: LanguageFile, { value, symbol }: CurrencyOption): MinMaxOption[] {
  return bounds(t, t.locale.sorting_rentalincome, symbol, {
    amount: value === Currencies.Try ? 1000 : 100,
    currency: true,
  });
}

export function comparableAreaList(t: LanguageFile): MinMaxOption[] {
  return bounds(t, t.locale.valuation_types_th6, squareMeters, { amount: 5, currency: false });
}
