import type { ChatThreadRecord } from '@/core/records/chatThread';

const leadingNumber = ({ title }: ChatThreadRecord) => Number.parseInt(title, 10);

/** Ordered by the number that a title starts with. A title without one keeps the place that the service gave it. */
export function sortThreads(threads: readonly ChatThreadRecord[]): ChatThreadRecord[] {
  return [...threads].sort((a, b) => leadingNumber(a) - leadingNumber(b) || 0);
}
