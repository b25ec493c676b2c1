/*
 * Holds the requests behind the comment list, and the signal that a new comment was written.
 * `useAgentComments` calls the requests and subscribes with `onCommentWritten`, so
 * `announceComment` makes a mounted list reload without either side knowing the other.
 */
import { endpoints } from '@/core/endpoints';
import { del, post, postForAnswer, rowsWith } from '@/core/http';
import type { LanguageOption } from '@/core/options';
import type { AgentCommentPage } from '@/core/records/agent';
import { confirmWrite } from '@/core/requests';
import { createListeners } from '@/platform/listeners';
import type { CommentOrder } from './orders';

const PAGE_SIZE = 100;

const written = createListeners<void>();

/** Calls the listener when the user has sent a comment of their own. */
export const onCommentWritten = written.add;
export const announceComment = written.emit;

interface CommentQuery {
  userId: string | undefined;
  order: CommentOrder;
  language: LanguageOption;
}

export async function fetchComments({ userId, order, language }: CommentQuery, page: number, signal: AbortSignal) {
  const { sortBy, orderBy } = order;
  const body = { userId, activePageNumber: page, itemSize: PAGE_SIZE, language: language.value, term: null };
  const answer = await postForAnswer<AgentCommentPage>(
    endpoints.userComment.list,
    { ...body, sortBy, orderBy },
    { language, signal, whenEmpty: {} },
  );
  if (!answer) return null;

  // There is more if the rows up to and including this page are fewer than the total. With a total
  // of 250, page 2 gives 100 + 100 < 250, and page 3 gives 200 + 50, which ends the list. An empty
  // page ends it too, whatever the total says, so that loading cannot go on for ever.
  const results = answer.results ?? [];
  const hasMore = results.length > 0 && (page - 1) * PAGE_SIZE + results.length < (answer.totalCount ?? 0);
  return { rows: rowsWith('commentId', results), hasMore, scoreStat: answer.scoreStat };
}

/** Whether the comment is now liked; `undefined` when nothing changed. */
export async function toggleLike(commentId: number): Promise<boolean | undefined> {
  type Answer = { result?: boolean; message?: string };
  const answer = await post<Answer>(endpoints.userComment.like, { commentId }, { silent: true });
  // The service toggles the like and names the new state in `message`, so any other message of a
  // successful answer counts as no longer liked.
  return answer?.result ? answer.message === 'Like' : undefined;
}

export function deleteComment(commentId: number, deleteScore: boolean) {
  return confirmWrite(del(endpoints.userComment.delete, { commentId, deleteScore }));
}
