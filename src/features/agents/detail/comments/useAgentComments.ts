import { useState } from 'react';
import { useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { showMessage } from '@/core/messages';
import { navigate } from '@/core/navigation';
import type { AgentCommentPage } from '@/core/records/agent';
import { usePagedRequest } from '@/core/requests';
import { dialogs } from '@/platform/dialogs';
import { deleteComment, fetchComments, toggleLike } from './api';
import { NEWEST } from './orders';

export type AgentComments = ReturnType<typeof useAgentComments>;

/**
 * An agent's comments, page by page. Without an agent it holds nothing and forgets its order. A new `revision` loads
 * them afresh, so that one that the user has just written shows.
 */
export function useAgentComments(userId: string | undefined, revision: number) {
  const { t, language } = useLanguageContext();
  const { theme } = useThemeContext();
  const { isLogin } = useUserContext();
  const [order, setOrder] = useState(NEWEST);
  const [round, setRound] = useState(0);
  const [scoreStat, setScoreStat] = useState<AgentCommentPage['scoreStat']>();
  if (!userId && order !== NEWEST) setOrder(NEWEST);

  const { rows, isLoading, isLoadingMore, hasMore, loadMore, setRows } = usePagedRequest(
    (page: number, signal: AbortSignal) => fetchComments({ userId, order, language }, page, signal),
    {
      key: [userId, order.value, round, revision],
      enabled: userId !== undefined,
      idOf: ({ commentId }) => commentId,
      onSuccess: (answer) => answer.scoreStat && setScoreStat(answer.scoreStat),
    },
  );
  const startAgain = () => setRound((count) => count + 1);

  // In the rows, not in the cards: a card is recycled for another comment.
  async function like(id: number) {
    if (!isLogin) return navigate('Login');
    const isMyLike = await toggleLike(id);
    if (isMyLike === undefined) return;
    setRows((held) =>
      held.map((row) =>
        row.commentId === id ? { ...row, isMyLike, likeCount: (row.likeCount ?? 0) + (isMyLike ? 1 : -1) } : row,
      ),
    );
  }

  function remove(id: number, withScore: boolean) {
    deleteComment(id, withScore).then(
      () => {
        setOrder(NEWEST);
        startAgain();
      },
      (error: unknown) => {
        console.error(`Error deleting comment (${withScore ? 'with' : 'without'} score):`, error);
        showMessage({ message: t.locale.error, type: 'danger' });
      },
    );
  }

  function askToRemove(id: number) {
    dialogs.alert(
      '',
      t.locale.agent_comment_delete,
      [
        { text: t.locale.agent_comment_delete_with_score, style: 'destructive', onPress: () => remove(id, true) },
        { text: t.locale.agent_comment_delete_without_score, onPress: () => remove(id, false) },
        { text: t.locale.agent_escape, style: 'cancel' },
      ],
      { userInterfaceStyle: theme },
    );
  }

  function refresh() {
    if (!isLoading && !isLoadingMore) startAgain();
  }

  return { rows, scoreStat, isLoading, hasMore, order, setOrder, loadMore, refresh, like, askToRemove };
}
