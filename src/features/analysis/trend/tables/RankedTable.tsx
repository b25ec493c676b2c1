import { Table } from '@/components';
import { useLanguageContext, useMapContext } from '@/contexts';
import type { RegionNames } from '@/core/records/trend';
import { FlushPanel } from '../../screen/cardParts';
import { type Column, rankedRows, regionColumn } from './columns';

interface RankedTableProps<Row> {
  columns: readonly Column<Row>[];
  rows: readonly Row[];
}

/** Names in the first column, ranked by the second. */
export function RankedTable<Row>({ columns, rows }: RankedTableProps<Row>) {
  return (
    <FlushPanel>
      <Table
        headers={columns}
        rows={rankedRows(columns, rows)}
        initialSortColumn={columns[1]?.label}
        initialSortDirection="desc"
      />
    </FlushPanel>
  );
}

/** One row for each child region of the map's place. `columns` are the figures after the name. */
export function RegionTable<Row extends RegionNames>({ columns, rows }: RankedTableProps<Row>) {
  const { t } = useLanguageContext();
  const { activeLevel } = useMapContext();
  const region = regionColumn(t, activeLevel);

  return region && <RankedTable<Row> columns={[region, ...columns]} rows={rows.filter(region.names)} />;
}
