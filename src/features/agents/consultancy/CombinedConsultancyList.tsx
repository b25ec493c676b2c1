/*
 * Shows the first rows of the shared request list, or nothing at all when there are none. The rows
 * come from the context's list through `consultancyRows`, and the parent can force a reload with
 * `refresh`. An agent's card puts its request into `selected`, which opens the closure sheet;
 * closing the sheet empties it.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SeeAll, sharedStyles, Text, TouchableOpacity } from '@/components';
import { useConsultancyRequestsContext, useLanguageContext, useUserContext } from '@/contexts';
import { navigate } from '@/core/navigation';
import type { ConsultancyRequestRecord } from '@/core/records/consultancy';
import type { TextKey } from '@/locales';
import { ConsultancyClosureSheet } from './closure/ConsultancyClosureSheet';
import { consultancyRows, keyOfRow, type RowFilter, totalOf } from './consultancyRows';
import { RequestRow } from './RequestRow';
import { RequestsPlaceholder } from './RequestsPlaceholder';

/**
 * A fixed delay, which does not wait for the requests to arrive.
 */
const REFRESH_MS = 250;

interface CombinedConsultancyListProps extends RowFilter {
  maxItems: number;
  /** Setting this to true reloads the requests. `onRefresh` is called shortly after, and must set it back to false. */
  refresh?: boolean;
  onRefresh?: () => void;
}

/**
 * Only sent requests give the "out" title, only received ones "in", and both together "all".
 */
function titleKeyOf(showsOwner: boolean, showsAgent: boolean): TextKey {
  if (!showsAgent) return 'consultancy_requests_out';
  return showsOwner ? 'all_consultancy_requests' : 'consultancy_requests_in';
}

/** The few most urgent requests as a section of another screen, under a header that leads to all of them. */
export function CombinedConsultancyList({ maxItems, refresh, onRefresh, ...filter }: CombinedConsultancyListProps) {
  const { t } = useLanguageContext();
  const { isLogin } = useUserContext();
  const { consultancyRequestList: list, isLoading, fetchConsultancyRequests } = useConsultancyRequestsContext();
  const [selected, setSelected] = useState<ConsultancyRequestRecord>();

  // An effect event sees the current `onRefresh` without making the effect run again when the
  // parent passes a new function. Without `onRefresh` nothing is fetched.
  const reload = useEffectEvent(() => {
    if (!onRefresh) return undefined;
    void fetchConsultancyRequests();
    return setTimeout(onRefresh, REFRESH_MS);
  });
  useEffect(() => {
    // The cleanup stops a waiting `onRefresh` when `refresh` changes or the section goes away.
    // Clearing an undefined timer does nothing.
    const timer = refresh ? reload() : undefined;
    return () => clearTimeout(timer);
  }, [refresh]);

  // An omitted flag counts as true, but without a login received requests stay hidden whatever the
  // filter says.
  const showAgentRequests = isLogin && filter.showAgentRequests !== false;
  const rows = consultancyRows(list, { ...filter, showAgentRequests });
  // Only for the first load: during a later one the old rows stay.
  const showsPlaceholder = isLoading && !list;
  if (!showsPlaceholder && rows.length === 0) return null;

  // The header needs at least `maxItems` rows: with 3, two rows stand without it, while five show
  // it above the first three.
  return (
    <View testID="consultancy-section" style={sharedStyles.gap10}>
      {showsPlaceholder ? (
        <RequestsPlaceholder length={maxItems} />
      ) : (
        <>
          {rows.length >= maxItems && (
            <TouchableOpacity role="link" onPress={() => navigate('ConsultancyRequests')} style={styles.header}>
              <Text weight="bold" size={16}>
                {`${t.locale[titleKeyOf(filter.showOwnerRequests !== false, showAgentRequests)]} (${totalOf(list)})`}
              </Text>
              <SeeAll />
            </TouchableOpacity>
          )}
          {rows.slice(0, maxItems).map((row) => (
            <RequestRow key={keyOfRow(row)} row={row} setSelectedConsultancy={setSelected} />
          ))}
        </>
      )}
      <ConsultancyClosureSheet request={selected} onClose={() => setSelected(undefined)} />
    </View>
  );
}

const styles = StyleSheet.create({ header: { flexDirection: 'row', alignItems: 'center', gap: 5 } });
