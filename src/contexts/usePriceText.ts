import { exchange, formatPrice } from '@/core/format';
import { currencyToSymbol } from '@/core/reference';
import { useDataContext } from './DataContext';
import { useUserContext } from './user/UserContext';

/**
 * Writes an amount in the user's currency, with its sign: "1.250.000 ₺". While a rate is missing the amount stays in
 * its own currency, and so does the sign.
 */
export function usePriceText() {
  const { currency } = useUserContext();
  const { currencies } = useDataContext();

  return (amount: number | null | undefined, from: number | null | undefined): string => {
    const isConverted = !from || exchange(1, from, currency?.value, currencies) !== undefined;
    const symbol = isConverted ? currency?.symbol : currencyToSymbol[from];
    return `${formatPrice(currency?.value, from, amount, currencies)} ${symbol ?? ''}`.trim();
  };
}
