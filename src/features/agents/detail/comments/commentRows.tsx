import { ListFooter, type ListProps, NoData, ReadFailure } from '@/components';
import { useLanguageContext } from '@/contexts';
import type { AgentCommentRecord } from '@/core/records/agent';
import { AgentCommentCard } from './AgentCommentCard';
import { CommentSummary } from './CommentSummary';
import type { AgentComments } from './useAgentComments';

const SUMMARY = 'summary';
const PINNED = [0];

type Row = AgentCommentRecord | typeof SUMMARY;

/** Props for the agent page's list: the comments under a pinned summary, or no rows while another tab is chosen. */
export function commentRows(comments: AgentComments, isShown: boolean): ListProps<Row> {
  // If the comments could not be read, there is no summary either.
  const hasRows = isShown && (comments.rows.length > 0 || !comments.hasFailed);

  return {
    data: hasRows ? [SUMMARY, ...comments.rows] : [],
    stickyHeaderIndices: hasRows ? PINNED : undefined,
    keyExtractor: (row) => (row === SUMMARY ? row : String(row.commentId)),
    getItemType: (row) => (row === SUMMARY ? row : 'comment'),
    renderItem: ({ item }) =>
      item === SUMMARY ? (
        <CommentSummary {...comments} />
      ) : (
        <AgentCommentCard item={item} onLike={comments.like} onDelete={comments.askToRemove} />
      ),
    // If there are no comments to show, a failed request is reported by `CommentsFooter` and not by the list.
    read: comments.rows.length > 0 ? comments : undefined,
    onEndReached: comments.loadMore,
    refreshing: comments.isRefreshing && !comments.isLoading,
    onRefresh: comments.refresh,
    isRefreshEnabled: isShown,
    // iOS has no pull to refresh without the bounce.
    bounces: isShown,
  };
}

export function CommentsFooter({ rows, isLoading, hasFailed, hasMore, reload }: AgentComments) {
  const { t } = useLanguageContext();

  if (hasMore) return <ListFooter />;
  if (rows.length > 0 || isLoading) return null;
  return hasFailed ? <ReadFailure onRetry={reload} /> : <NoData text={t.locale.agent_no_comment} />;
}
