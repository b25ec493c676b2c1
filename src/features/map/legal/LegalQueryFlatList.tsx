import { StyleSheet, View } from 'react-native';
import { ListFooter, ReadFailure, SheetList, Text, TouchableOpacity } from '@/components';
import { useLanguageContext, useMapContext, useThemeContext } from '@/contexts';
import type { Coordinate } from '@/core/geometry';
import { safeOpenURL } from '@/core/links';
import { usePagedRequest } from '@/core/requests';
import { fetchLegalNotices } from '../api';
import {
  type LegalQueryRecord,
  legalQueryBody,
  mayHaveMore,
  type NoticeKind,
  noticeText,
  noticeUrl,
  PAGE_SIZE,
} from './notices';

interface LegalQueryFlatListProps {
  point: Coordinate | undefined;
  kind: NoticeKind;
  /** While the notices of another kind are shown, this list keeps its own notices but draws nothing. */
  isShown: boolean;
}

export function LegalQueryFlatList({ point, kind, isShown }: LegalQueryFlatListProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { radius } = useMapContext();

  const { rows, lastPage, isLoading, isLoadingMore, loadMore, hasFailed, hasNextPageFailed, reload } = usePagedRequest(
    async (page) => {
      const start = (page - 1) * PAGE_SIZE;
      const notices = point && (await fetchLegalNotices(legalQueryBody(point, kind, start, radius)));
      return notices ? { rows: notices, start, hasMore: true } : null;
    },
    { onError: (error) => console.error('Error fetching legal query:', error) },
  );

  if (!isShown) return null;
  if (isLoading) return <ListFooter />;
  if (hasFailed) return <ReadFailure isCompact onRetry={reload} style={styles.failure} />;
  if (!lastPage || rows.length === 0) {
    return (
      <Text color={colors.textLight} style={styles.empty}>
        {t.locale.not_found_header}
      </Text>
    );
  }

  return (
    <View style={styles.fill}>
      {/* Hidden rather than removed while a page loads, so that the reader keeps their place. */}
      <View style={[styles.fill, isLoadingMore && styles.hidden]}>
        <SheetList
          data={rows}
          renderItem={({ item }) => <Notice notice={item} />}
          onEndReached={() => !hasNextPageFailed && mayHaveMore(rows.length, lastPage.start) && loadMore()}
          ListFooterComponent={
            <View style={styles.foot}>
              {hasNextPageFailed && <ReadFailure isCompact onRetry={loadMore} style={styles.failure} />}
            </View>
          }
        />
      </View>
      {isLoadingMore && (
        <View style={StyleSheet.absoluteFill}>
          <ListFooter />
        </View>
      )}
    </View>
  );
}

function Notice({ notice }: { notice: LegalQueryRecord }) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const url = noticeUrl(notice);
  const text = noticeText(notice);

  if (!text) return null;
  return (
    <View style={styles.notice}>
      <Text size={16} color={colors.textLight} aria-hidden>
        •
      </Text>
      <TouchableOpacity role="link" disabled={!url} onPress={() => safeOpenURL(t, url)} style={styles.fill}>
        <Text style={styles.summary}>{text}</Text>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  hidden: { opacity: 0 },
  empty: { textAlign: 'center', marginVertical: 35 },
  notice: { flexDirection: 'row', gap: 8, paddingHorizontal: 16, paddingTop: 14 },
  summary: { lineHeight: 22, textDecorationLine: 'underline' },
  failure: { marginHorizontal: 16 },
  foot: { height: 120 },
});
