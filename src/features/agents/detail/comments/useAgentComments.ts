import { useEffect, useState } from 'react';
import { useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { navigate } from '@/core/navigation';
import type { AgentCommentPage } from '@/core/records/agent';
import { usePagedRequest, useWrite } from '@/core/requests';
import { dialogs } from '@/platform/dialogs';
import { deleteComment, fetchComments, onCommentWritten, toggleLike } from './api';
import { NEWEST } from './orders';

export type AgentComments = ReturnType<typeof useAgentComments>;

/**
 * An agent's comments, page by page. Without an agent it holds nothing and forgets its order. They are read again
 * once the user has written one, and not at every return to the page, which would take a reader back to the top.
 */
export function useAgentComments(userId: string | undefined) {
  const { t, language } = useLanguageContext();
  const { theme } = useThemeContext();
  const { isLogin, user } = useUserContext();
  const [order, setOrder] = useState(NEWEST);
  const removal = useWrite<number>('runsAlongside');
  const liking = useWrite<number>('runsAlongside');
  const [scoreStat, setScoreStat] = useState<AgentCommentPage['scoreStat']>();
  if (!userId && order !== NEWEST) setOrder(NEWEST);

  const { setRows, ...read } = usePagedRequest(
    (page: number, signal: AbortSignal) => fetchComments({ userId, order, language }, page, signal),
    {
      // Likes and comments are marked as the viewer's own.
      key: [userId, order.value, user?.information.id.value],
      enabled: userId !== undefined,
      idOf: ({ commentId }) => commentId,
      onSuccess: (answer) => answer.scoreStat && setScoreStat(answer.scoreStat),
      onError: (error) => console.error('Error fetching comments:', error),
    },
  );
  const { reload } = read;
  useEffect(() => onCommentWritten(() => void reload()), [reload]);

  // In the rows, not in the cards: a card is recycled for another comment.
  function like(id: number) {
    if (!isLogin) return navigate('Login');
    // The service only flips a like, so a second tap on a slow line would take it back.
    void liking.run(() => toggleLike(id), {
      name: id,
      onDone(isMyLike) {
        if (isMyLike === undefined) return;
        setRows((held) =>
          held.map((row) =>
            row.commentId === id ? { ...row, isMyLike, likeCount: (row.likeCount ?? 0) + (isMyLike ? 1 : -1) } : row,
          ),
        );
      },
    });
  }

  function remove(id: number, withScore: boolean) {
    void removal.run(() => deleteComment(id, withScore), {
      name: id,
      logLine: `Error deleting comment (${withScore ? 'with' : 'without'} score):`,
      failureMessage: t.locale.error,
      onDone() {
        setRows((held) => held.filter(({ commentId }) => commentId !== id));
        if (order === NEWEST) void read.reload();
        else setOrder(NEWEST);
      },
    });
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
    if (!read.isLoading && !read.isLoadingMore) void read.reload();
  }

  return { ...read, scoreStat, order, setOrder, refresh, like, askToRemove };
}
