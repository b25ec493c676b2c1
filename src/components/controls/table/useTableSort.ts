import { useState } from 'react';
import { createComparer, type SortDirection, type TableHeader, type TableRow } from './tableRows';

export interface Sort {
  /** By position: two columns may read the same in some language. */
  column: number;
  direction: SortDirection;
}

/** Earlier taps still order the rows that the latest one finds equal. */
function applySorts(rows: readonly TableRow[], headers: readonly TableHeader[], sorts: Sort[]): TableRow[] {
  const sorted = [...rows];
  for (const { column, direction } of sorts) {
    sorted.sort(createComparer(column, headers[column]?.type, direction === 'asc'));
  }
  return sorted;
}

/** The initial sort only marks a column: the rows keep the caller's order until a header is tapped. */
export function useTableSort(headers: readonly TableHeader[], rows: readonly TableRow[], initial: Sort) {
  const table = JSON.stringify([headers.map(({ label }) => label), initial]);
  const [taps, setTaps] = useState<{ table: string; sorts: Sort[] }>();
  const sorts = taps?.table === table ? taps.sorts : [];
  const sort = sorts.at(-1) ?? initial;

  function sortBy(column: number) {
    const direction = sort.column === column && sort.direction === 'asc' ? 'desc' : 'asc';
    setTaps({ table, sorts: [...sorts.filter((earlier) => earlier.column !== column), { column, direction }] });
  }

  return { sortedRows: applySorts(rows, headers, sorts), sort, sortBy };
}
