import { useStateAbout } from '@/core/useStateAbout';
import { createComparer, type SortDirection, type TableHeader, type TableRow } from './tableRows';

export interface Sort {
  /** The column's position. Its label would not do, because two columns may have the same label in some language. */
  column: number;
  direction: SortDirection;
}

/**
 * Sorts by the column that was tapped last. Rows with equal values there keep the order that earlier taps gave them.
 */
function applySorts(rows: readonly TableRow[], headers: readonly TableHeader[], sorts: Sort[]): TableRow[] {
  const sorted = [...rows];
  for (const { column, direction } of sorts) {
    sorted.sort(createComparer(column, headers[column]?.type, direction === 'asc'));
  }
  return sorted;
}

/** The initial sort only marks a column: the rows keep the caller's order until a header is tapped. */
export function useTableSort(headers: readonly TableHeader[], rows: readonly TableRow[], initial: Sort) {
  const labels = headers.map(({ label }) => label);
  const [sorts, setSorts] = useStateAbout<Sort[]>([labels, initial], () => []);
  const sort = sorts.at(-1) ?? initial;

  function sortBy(column: number) {
    const direction = sort.column === column && sort.direction === 'asc' ? 'desc' : 'asc';
    setSorts([...sorts.filter((earlier) => earlier.column !== column), { column, direction }]);
  }

  return { sortedRows: applySorts(rows, headers, sorts), sort, sortBy };
}
