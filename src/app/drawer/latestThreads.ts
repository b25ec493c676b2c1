import type { ChatThreadRecord } from '@/core/records/chatThread';

const SHOWN_THREADS = 5;
const SHORTEST_WINDOW_WITH_THREADS = 800;

const leadingNumber = ({ title }: ChatThreadRecord) => Number.parseInt(title, 10);

/** Ordered by the number that a title starts with. A title without one keeps the place that the service gave it. */
export function latestThreads(threads: readonly ChatThreadRecord[], windowHeight: number): ChatThreadRecord[] {
  if (windowHeight < SHORTEST_WINDOW_WITH_THREADS) return [];
  return [...threads].sort((a, b) => leadingNumber(a) - leadingNumber(b) || 0).slice(0, SHOWN_THREADS);
}
