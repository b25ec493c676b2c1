import { useNotation } from '../notation';
import type { SubTabProps } from '../trendFilter';
import { RankedTable, RegionTable } from './RankedTable';
import { breakdownColumns, breakdownRows, priceChangeColumns, stockColumns } from './trendColumns';

export function PriceChange({ trend, selection }: SubTabProps) {
  const notation = useNotation();
  return <RegionTable columns={priceChangeColumns(selection, notation)} rows={trend.Static ?? []} />;
}

export function Stock({ trend, selection }: SubTabProps) {
  const notation = useNotation();
  return <RegionTable columns={stockColumns(selection, notation)} rows={trend.Static ?? []} />;
}

export function Breakdowns({ trend, selection }: SubTabProps) {
  const notation = useNotation();
  return (
    <RankedTable columns={breakdownColumns(selection, notation)} rows={breakdownRows(trend, selection, notation)} />
  );
}
