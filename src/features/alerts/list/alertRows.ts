import { serviceMilliseconds } from '@/core/format';
import type { AlertListItem } from '@/core/records/alert';

/** Those whose name holds the text, newest first. */
export function shownAlerts(rows: readonly AlertListItem[], searchText: string): AlertListItem[] {
  const wanted = searchText.toLowerCase();
  return rows
    .filter(({ Name }) => (Name ?? '').toLowerCase().includes(wanted))
    .sort((a, b) => serviceMilliseconds(b.CreateDate) - serviceMilliseconds(a.CreateDate));
}

/** The rows with one of them changed, as a card's `onSwitched` reports it. */
export function withAlert(rows: readonly AlertListItem[] | undefined, changed: AlertListItem) {
  return rows?.map((row) => (row.Id === changed.Id ? changed : row));
}
