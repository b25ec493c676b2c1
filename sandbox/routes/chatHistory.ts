/*
 * Lists and deletes the conversations of the user named in the query, kept per user id in a store
 * that starts with three sample threads for each sample account.
 */
import type { ChatThreadRecord } from '@/core/records/chatThread';
import { sampleAccounts } from '../data/sampleAccounts';
import { daysAgo } from '../data/time';
import { type Call, defineStore, del, get, refuse } from '../server';

const sampleTitles = ['What is my flat in Moda worth?', 'Rental yields in Kadıköy', 'Agents near Fenerbahçe'];

function sampleThreads(userId: string): ChatThreadRecord[] {
  // A user id ending in 1234 gets thread-1234-1 to thread-1234-3, dated 1, 5 and 9 days ago, which
  // keeps the newest first.
  return sampleTitles.map((title, index) => ({
    thread_id: `thread-${userId.slice(-4)}-${index + 1}`,
    title,
    update_date: daysAgo(1 + index * 4),
    message_count: 2,
  }));
}

/** Each user's conversations with the assistant, newest first, by user id. */
export const chatThreadsStore = defineStore(
  () => new Map<string, ChatThreadRecord[]>(Object.values(sampleAccounts).map(({ id }) => [id, sampleThreads(id)])),
);

function threadsOf({ query, state, requireCaptcha }: Call): ChatThreadRecord[] {
  requireCaptcha();
  return state(chatThreadsStore).get(query.text('user_id')) ?? [];
}

export const chatHistoryRoutes = [
  get('quibUrl', '/history', (call) => ({ threads: threadsOf(call) })),

  del('quibUrl', '/history', (call) => {
    const threads = threadsOf(call);
    const index = threads.findIndex(({ thread_id }) => thread_id === call.query.text('thread_id'));
    // Must come before splice, which would read -1 as the last thread and delete that.
    if (index < 0) refuse(404, 'There is no such thread.');
    threads.splice(index, 1);
    return { success: true };
  }),
];
