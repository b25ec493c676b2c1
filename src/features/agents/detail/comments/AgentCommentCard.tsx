import { StyleSheet, View } from 'react-native';
import { Divider, Icon, OnLoadImage, StarRating, Text, TouchableOpacity } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { avatarOrDefault } from '@/core/domain/agents';
import { formatDate, formatDateString } from '@/core/format';
import type { AgentCommentRecord } from '@/core/records/agent';
import { CommentBar } from './CommentBar';
import { isAwaitingApproval, ratedCriteria } from './ratings';

interface AgentCommentCardProps {
  item: AgentCommentRecord;
  onLike: (commentId: number) => void;
  onDelete: (commentId: number) => void;
}

export function AgentCommentCard(props: AgentCommentCardProps) {
  const { item } = props;
  const { t, language } = useLanguageContext();
  const { colors } = useThemeContext();
  const isPending = isAwaitingApproval(item);

  return (
    <View
      testID="agent-comment"
      style={[styles.card, { backgroundColor: colors.backgroundSecond }, isPending && styles.faded]}
    >
      <OnLoadImage uri={avatarOrDefault(item.creatorAvatarURL)} style={styles.photo} />
      <View style={styles.column}>
        <View style={styles.row}>
          <Text type="label" numberOfLines={1} style={styles.fill}>
            {[item.creatorName, item.creatorSurname].filter(Boolean).join(' ')}
          </Text>
          <CommentAction {...props} />
        </View>
        <Text size={13} color={colors.textLight}>
          {formatDateString(formatDate(item.createDate), language)}
        </Text>
        {item.score ? <StarRating rate={item.score} showText /> : null}
        {ratedCriteria(t, item).map(({ scoreType, score, text }) => (
          <View key={scoreType} style={styles.row}>
            <CommentBar userScore={score} width={75} height={7} />
            <Text size={13} color={colors.textLight} style={styles.fill}>
              {text}
            </Text>
          </View>
        ))}
        <Divider style={styles.divider} />
        <Text size={16} selectable>
          {item.commentText}
        </Text>
        {isPending && (
          <View style={[styles.row, styles.note, { backgroundColor: colors.backgroundDark }]}>
            <Icon name="info" size={16} color={colors.text} />
            <Text size={13} style={styles.fill}>
              {t.locale.agent_comment_passive}.
            </Text>
          </View>
        )}
      </View>
    </View>
  );
}

/** Users can delete their own comments, and like those of others. */
function CommentAction({ item, onLike, onDelete }: AgentCommentCardProps) {
  const { commentId, isMyComment, isMyLike, likeCount } = item;
  const { t, labels } = useLanguageContext();
  const { colors } = useThemeContext();

  if (isMyComment) {
    return (
      <TouchableOpacity aria-label={t.locale.delete} onPress={() => onDelete(commentId)}>
        <Icon name="trash" size={17} color={colors.textLight} />
      </TouchableOpacity>
    );
  }

  const color = isMyLike ? colors.tavorinBlue : colors.textLight;
  return (
    <TouchableOpacity
      role="checkbox"
      aria-label={`${labels.like} (${likeCount ?? 0})`}
      aria-checked={!!isMyLike}
      onPress={() => onLike(commentId)}
      style={styles.like}
    >
      <Icon name={isMyLike ? 'thumbs-up' : 'thumbs-up-o'} size={16} color={color} />
      <Text size={14} color={color}>
        {likeCount ?? 0}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 10, marginHorizontal: 12, marginBottom: 10, padding: 12, borderRadius: 12 },
  faded: { opacity: 0.5 },
  photo: { width: 42, height: 42, borderRadius: 21 },
  column: { flex: 1, gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  fill: { flex: 1 },
  like: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  divider: { marginVertical: 4 },
  note: { marginTop: 4, padding: 8, borderRadius: 8 },
});
