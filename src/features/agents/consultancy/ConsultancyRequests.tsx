/*
 * Shows the whole request list as a screen and keeps it fresh: it loads when the screen gains
 * focus and when the user pulls the list down. List, loading and failure state live in the
 * context, while the screen itself holds only the pull state and the request chosen for the
 * closure sheet.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnimatedFlatList, Layout, ListFooter, NoData } from '@/components';
import { useConsultancyRequestsContext, useLanguageContext, useUserContext } from '@/contexts';
import type { ConsultancyRequestRecord } from '@/core/records/consultancy';
import { ConsultancyClosureSheet } from './closure/ConsultancyClosureSheet';
import { consultancyRows, keyOfRow, totalOf } from './consultancyRows';
import { RequestRow } from './RequestRow';

/** Every request that the user has sent or received. */
export function ConsultancyRequests() {
  const { t } = useLanguageContext();
  const { isLogin } = useUserContext();
  const {
    consultancyRequestList: list,
    isLoading,
    hasFailed,
    fetchConsultancyRequests,
  } = useConsultancyRequestsContext();
  const { bottom } = useSafeAreaInsets();
  const isFocused = useIsFocused();
  const [selected, setSelected] = useState<ConsultancyRequestRecord>();
  // Kept apart from `isLoading`, so that the load on focus does not show the pull indicator.
  const [isRefreshing, setIsRefreshing] = useState(false);

  // `fetchConsultancyRequests` is a dependency, so it has to keep its identity between renders; a
  // new function each time would start another load while the screen is in focus.
  useEffect(() => {
    if (isFocused) void fetchConsultancyRequests();
  }, [isFocused, fetchConsultancyRequests]);

  async function refresh() {
    // A pull during a running load is dropped, so it starts no second one.
    if (isLoading) return;
    setIsRefreshing(true);
    await fetchConsultancyRequests();
    setIsRefreshing(false);
  }

  const rows = consultancyRows(list, { showAgentRequests: isLogin });
  // While there is no list, a load or a failure leaves the count unknown, and the title goes
  // without a number rather than claim zero. Once a list is there, its count stays through later
  // loads and failures.
  const isCounted = list !== null || !(isLoading || hasFailed);
  const empty = (
    <View style={styles.empty}>
      <NoData icon="analysis" text={t.locale.no_consultancy_requests} />
    </View>
  );

  return (
    <Layout header={{ left: 'back', title: isCounted ? `${t.locale.requests} (${totalOf(list)})` : t.locale.requests }}>
      <AnimatedFlatList
        testID="consultancy-list"
        data={rows}
        keyExtractor={keyOfRow}
        getItemType={({ type }) => type}
        renderItem={({ item }) => (
          <View style={styles.row}>
            <RequestRow row={item} setSelectedConsultancy={setSelected} />
          </View>
        )}
        read={{ hasFailed, reload: fetchConsultancyRequests }}
        refreshing={isRefreshing}
        onRefresh={refresh}
        ListEmptyComponent={isLoading ? <ListFooter /> : empty}
        contentContainerStyle={[styles.content, { paddingBottom: bottom }]}
      />
      <ConsultancyClosureSheet request={selected} onClose={() => setSelected(undefined)} />
    </Layout>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 15, paddingHorizontal: 15 },
  row: { width: '100%', maxWidth: 700, alignSelf: 'center', paddingBottom: 16 },
  empty: { flex: 1, justifyContent: 'center' },
});
