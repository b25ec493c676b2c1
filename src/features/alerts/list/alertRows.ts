import { serviceMilliseconds } from '@/core/format';
import type { AlertListItem } from '@/core/records/alert';
import { foldText } from '@/core/text';

/** The alerts whose name contains the text, newest first. */
export function shownAlerts(rows: readonly AlertListItem[], searchText: string): AlertListItem[] {
  const wanted = foldText(searchText);
  return rows
    .filter(({ Name }) => foldText(Name ?? '').includes(wanted))
    .sort((a, b) => serviceMilliseconds(b.CreateDate) - serviceMilliseconds(a.CreateDate));
}
