/*
 * Builds three sub-tabs from one trend answer by pairing column builders with rows. Two use the
 * child regions in `Static`; the third uses the buckets of the chosen breakdown.
 */
import { useNotation } from '../notation';
import type { SubTabProps } from '../trendFilter';
import { RankedTable, RegionTable } from './RankedTable';
import { breakdownRows, breakdownsTableHeaders, priceChangeTableHeaders, stockTableHeaders } from './trendColumns';

export function PriceChange({ trend, selection }: SubTabProps) {
  const notation = useNotation();
  return <RegionTable columns={priceChangeTableHeaders(selection, notation)} rows={trend.Static ?? []} />;
}

export function Stock({ trend, selection }: SubTabProps) {
  const notation = useNotation();
  return <RegionTable columns={stockTableHeaders(selection, notation)} rows={trend.Static ?? []} />;
}

export function Breakdowns({ trend, selection }: SubTabProps) {
  // `RankedTable` is used directly, because these columns already start with the bucket's name.
  const notation = useNotation();
  return (
    <RankedTable
      columns={breakdownsTableHeaders(selection, notation)}
      rows={breakdownRows(trend, selection, notation)}
    />
  );
}
