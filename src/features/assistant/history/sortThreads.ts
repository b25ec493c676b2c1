import type { ChatThreadRecord } from '@/core/records/chatThread';
import type { LanguageFile } from '@/locales';

const leadingNumber = ({ title }: ChatThreadRecord) => Number.parseInt(title ?? '', 10);

/**
 * The threads that can be opened, ordered by the number that a title starts with. A title without such a number counts
 * as equal to any other, so titles without numbers stay in the service's order.
 */
export function sortThreads(threads: readonly ChatThreadRecord[]): ChatThreadRecord[] {
  return threads.filter(({ thread_id }) => thread_id).sort((a, b) => leadingNumber(a) - leadingNumber(b) || 0);
}

/** A thread that the service has given no title still needs a row that can be read and pressed. */
export const threadTitle = ({ title }: ChatThreadRecord, t: LanguageFile) => title || t.locale.chat_history;
