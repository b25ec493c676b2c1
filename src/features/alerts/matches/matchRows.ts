import { serviceMilliseconds } from '@/core/format';
import { optionList } from '@/core/options';
import type { ComparableRecord } from '@/core/records/listing';
import { foldText } from '@/core/text';

export const MatchOrder = { Newest: 1, Oldest: 2, Lowest: 3, Highest: 4 } as const;
export type MatchOrder = (typeof MatchOrder)[keyof typeof MatchOrder];

export const matchOrderList = optionList<MatchOrder>([
  ['order_date_asc', MatchOrder.Newest],
  ['order_date_desc', MatchOrder.Oldest],
  ['order_price_asc', MatchOrder.Lowest],
  ['order_price_desc', MatchOrder.Highest],
]);

type Match = Pick<ComparableRecord, 'Title' | 'UpdateDate' | 'CurrencyId'> &
  Partial<Record<'RealtyPrice' | 'AdjustedPrice', number | string | null>>;

const updatedAt = ({ UpdateDate }: Match) => serviceMilliseconds(UpdateDate);

/** The price may come as a number, or as a text with dots between the thousands. */
function priceOf({ RealtyPrice, AdjustedPrice }: Match): number {
  const price = RealtyPrice || AdjustedPrice || 0;
  return typeof price === 'number' ? price : Number.parseInt(price.replaceAll('.', ''), 10) || 0;
}

/** Converts an amount to the currency in which the cards show their prices. */
type Convert = (amount: number, from: Match['CurrencyId']) => number;

const ranks: Record<MatchOrder, (match: Match, convert: Convert) => number> = {
  [MatchOrder.Newest]: (match) => -updatedAt(match),
  [MatchOrder.Oldest]: updatedAt,
  [MatchOrder.Lowest]: (match, convert) => convert(priceOf(match), match.CurrencyId),
  [MatchOrder.Highest]: (match, convert) => -convert(priceOf(match), match.CurrencyId),
};

/** The matches whose title contains the text. Without an `order`, they stay as the service sorted them. */
export function shownMatches<Row extends Match>(
  rows: readonly Row[],
  searchText: string,
  order: MatchOrder | undefined,
  convert: Convert,
): Row[] {
  const wanted = foldText(searchText);
  const found = rows.filter(({ Title }) => foldText(Title ?? '').includes(wanted));
  if (!order) return found;

  return found
    .map((row) => ({ row, rank: ranks[order](row, convert) }))
    .sort((a, b) => a.rank - b.rank)
    .map(({ row }) => row);
}
