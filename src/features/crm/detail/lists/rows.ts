import { serviceMilliseconds } from '@/core/format';
import type { SharedListRecord } from '@/core/records/contact';

/** The service sends one row for each listing. The first row of each list stands for the whole list. */
export function sharedListsOf(rows: readonly SharedListRecord[]): SharedListRecord[] {
  const lists = new Map<string, SharedListRecord>();
  for (const row of rows) if (row.SharedId && !lists.has(row.SharedId)) lists.set(row.SharedId, row);
  return [...lists.values()];
}

/** Rows without a date come last. */
export function newestFirst<Row extends { CreateDate?: string | null }>(rows: readonly Row[]): Row[] {
  const timeOf = ({ CreateDate }: Row) => serviceMilliseconds(CreateDate);
  return [...rows].sort((a, b) => timeOf(b) - timeOf(a));
}
