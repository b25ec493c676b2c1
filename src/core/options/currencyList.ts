import { Currencies } from '../reference';

export interface CurrencyOption {
  label: string;
  value: Currencies;
  symbol: string;
}

export const euroOption: CurrencyOption = { label: '€ EUR', value: Currencies.Eur, symbol: '€' };
export const liraOption: CurrencyOption = { label: '₺ TRY', value: Currencies.Try, symbol: '₺' };
const dollarOption: CurrencyOption = { label: '$ USD', value: Currencies.Usd, symbol: '$' };

/** The currencies that prices can be shown in. The first is the default. */
export const currencyList: readonly [CurrencyOption, ...CurrencyOption[]] = [euroOption, liraOption, dollarOption];

/** Finds a currency by its server code, given as a number or as a text such as "2". */
export function findCurrency(code: number | string | null | undefined): CurrencyOption | undefined {
  const value = Number.parseInt(String(code), 10);
  return currencyList.find((currency) => currency.value === value);
}
