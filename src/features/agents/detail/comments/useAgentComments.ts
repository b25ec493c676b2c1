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
 * An agent's comments, page by page. `userId` is the agent's id, or undefined while the agent's screen shows another
 * tab. Without it, the comments are dropped and their order is reset. They are reloaded after the user has written one,
 * but not at every return to the screen: a reload takes a reader back to the top.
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
      // The answer marks the viewer's own likes and comments, so it depends on the viewer.
      key: [userId, order.value, user?.information.id.value],
      enabled: userId !== undefined,
      idOf: ({ commentId }) => commentId,
      onSuccess: (answer) => answer.scoreStat && setScoreStat(answer.scoreStat),
      onError: (error) => console.error('Error fetching comments:', error),
    },
  );
  const { reload } = read;
  useEffect(() => onCommentWritten(() => void reload()), [reload]);

  // The like is kept in the rows and not in the card, since a card is recycled for another comment.
  function like(id: number) {
    if (!isLogin) return navigate('Login');
    // A second tap is ignored until the service has answered the first, because each request toggles the like.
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
