import { useIsFocused } from '@react-navigation/native';
import { useLanguageContext } from '@/contexts';
import type { ContactRecord } from '@/core/records/contact';
import { AlertListCard, useAlertRows } from '@/features/alerts';
import { fetchContactAlerts } from '../../api';
import { ListTab } from './ListTab';

/** The contact's alerts. They are loaded again when the user returns to the screen, such as after adding an alert. */
export function Alarms({ item: { Id } }: { item: ContactRecord }) {
  const { t } = useLanguageContext();
  const isFocused = useIsFocused();
  const { data, hasFailed, isLoading, isRefreshing, reload, cardEvents } = useAlertRows(
    (signal) => fetchContactAlerts(Id, signal),
    {
      key: Id,
      enabled: isFocused && Id > 0,
      keepPreviousData: true,
      onError: (error) => console.error('Failed to fetch alarms:', error),
    },
  );

  return (
    <ListTab
      data={data}
      read={{ hasFailed, reload }}
      keyExtractor={(alert) => String(alert.Id)}
      renderItem={({ item }) => <AlertListCard item={item} isLoading={isLoading} {...cardEvents} />}
      isLoading={isLoading}
      refreshing={isRefreshing}
      onRefresh={reload}
      noDataText={t.locale.no_alarm_contact}
    />
  );
}
