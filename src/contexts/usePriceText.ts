import { priceWithSymbol } from '@/core/format';
import { useDataContext } from './DataContext';
import { useUserContext } from './user/UserContext';

/**
 * Writes an amount in the user's currency, with its sign: "1.250.000 ₺". While a rate is missing the amount stays in
 * its own currency, and so does the sign.
 */
export function usePriceText() {
  const { currency } = useUserContext();
  const { currencies } = useDataContext();

  return (amount: number | null | undefined, from: number | null | undefined, { isCompact = false } = {}): string => {
    const { figure, symbol } = priceWithSymbol(currency?.value, from, amount, currencies, isCompact);
    return `${figure} ${symbol}`.trim();
  };
}
