import { serviceMilliseconds } from '@/core/format';
import type { NotificationRecord } from '@/core/records/notification';
import type { Page } from '@/core/requests';

/** What has been loaded of the service's notifications, or of the push platform's inbox. Both send the newest first. */
export interface Source {
  rows: NotificationRecord[];
  /** Null once the last page has been loaded. */
  nextPage: number | null;
}

export const EMPTY_SOURCE: Source = { rows: [], nextPage: null };

const timeOf = ({ createdDate }: NotificationRecord) => serviceMilliseconds(createdDate);

/** Adds a page. A new notification moves the older ones to later pages, so the same row can arrive twice. */
export function withPage(source: Source, page: number, { rows, hasMore }: Page<NotificationRecord>): Source {
  const byId = new Map([...source.rows, ...rows].map((row) => [row.id, row]));
  return { rows: [...byId.values()], nextPage: hasMore ? page + 1 : null };
}

/** The time of the oldest loaded row, or 0 if there are no further pages. Every newer row has been loaded too. */
function completeDownTo({ rows, nextPage }: Source): number {
  const times = rows.map(timeOf).filter(Boolean);
  return nextPage && times.length > 0 ? Math.min(...times) : 0;
}

/** Merges the rows, newest first. A row is held back while another source may still load a newer one. */
export function mergeSources(...sources: Source[]): NotificationRecord[] {
  const oldest = Math.max(...sources.map(completeDownTo));
  return sources
    .flatMap(({ rows }) => rows.map((row) => ({ row, time: timeOf(row) })))
    .filter(({ time }) => oldest === 0 || time >= oldest)
    .sort((a, b) => b.time - a.time)
    .map(({ row }) => row);
}
