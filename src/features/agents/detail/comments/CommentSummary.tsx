/*
 * Renders the pinned first row of the comment list from the state that `useAgentComments` returns.
 * The left side shows a spinner while loading, a zero when there are no comments, or one bar for
 * each rating that was given. The sort button on the right hands the chosen order to `setOrder`,
 * which changes the key of the paged request in the hook.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Icon, Select, Text } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { CommentBar } from './CommentBar';
import { commentOrders } from './orders';
import { starCounts } from './ratings';
import type { AgentComments } from './useAgentComments';

/** Shows how many comments gave each rating, and lets the user choose the order of the comments. */
export function CommentSummary({ rows, scoreStat, isLoading, order, setOrder }: AgentComments) {
  const { t, labels } = useLanguageContext();
  const { colors, windowWidth } = useThemeContext();
  // Each option carries its `CommentOrder` object, because the order is compared by identity, both
  // for `selected` below and against `NEWEST` in the hook. A copy with equal fields would not
  // match.
  const options = commentOrders.map((choice) => ({ value: choice.value, label: t.locale[choice.label], choice }));
  // The hook replaces `scoreStat` when an answer brings one but does not clear it when the rows
  // are dropped. Without the check on `rows`, an empty list could show the counts of an earlier
  // answer.
  const counts = rows.length > 0 ? starCounts(scoreStat) : [];

  return (
    <View testID="comment-summary" style={[styles.band, { backgroundColor: colors.background }]}>
      <View style={[styles.box, { backgroundColor: colors.backgroundSecond }]}>
        <View style={styles.counts}>
          {isLoading && <ActivityIndicator size="small" color={colors.textLight} />}
          {!isLoading && rows.length === 0 && <Text size={14}>0 {t.locale.Yorum}</Text>}
          {counts.map(({ stars, count }) => (
            <View key={stars} style={styles.count}>
              <CommentBar isStatus userScore={stars} width={windowWidth / 5} height={8} />
              <Text size={14} color={colors.textLight}>
                {count} {t.locale.Yorum}
              </Text>
            </View>
          ))}
        </View>
        <Select
          type="bubble"
          title={labels.sort}
          options={options}
          selected={options.find(({ choice }) => choice === order)}
          setSelected={({ choice }) => setOrder(choice)}
        >
          <View style={styles.sort}>
            <Icon name="sort-alt" size={20} color={colors.text} />
          </View>
        </Select>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { paddingTop: 4, paddingBottom: 10, paddingHorizontal: 12 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 8,
    paddingLeft: 12,
    paddingRight: 4,
    borderRadius: 12,
  },
  counts: { flex: 1, alignItems: 'flex-start', gap: 3 },
  count: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  sort: { padding: 8 },
});
