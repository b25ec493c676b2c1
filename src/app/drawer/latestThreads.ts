import type { ChatThreadRecord } from '@/core/records/chatThread';
import { sortThreads } from '@/features/assistant/history/sortThreads';

const SHOWN_THREADS = 5;
const SHORTEST_WINDOW_WITH_THREADS = 800;

export function latestThreads(threads: readonly ChatThreadRecord[], windowHeight: number): ChatThreadRecord[] {
  return windowHeight < SHORTEST_WINDOW_WITH_THREADS ? [] : sortThreads(threads).slice(0, SHOWN_THREADS);
}
