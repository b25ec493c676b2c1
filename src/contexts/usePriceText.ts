import { priceWithSymbol } from '@/core/format';
import { useDataContext } from './DataContext';
import { useUserContext } from './user/UserContext';

/**
 * Writes an amount in the user's currency, with its sign: "1.250.000 ₺". While an exchange rate is missing, the amount
 * is not converted, and has the sign of its own currency.
 */
export function usePriceText() {
  const { currency } = useUserContext();
  const { currencies } = useDataContext();

  return (amount: number | null | undefined, from: number | null | undefined, { isCompact = false } = {}): string => {
    const { figure, symbol } = priceWithSymbol(currency?.value, from, amount, currencies, isCompact);
    return `${figure} ${symbol}`.trim();
  };
}
