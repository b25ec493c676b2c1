import { useIsFocused } from '@react-navigation/native';
import { useLanguageContext } from '@/contexts';
import type { AlertListItem } from '@/core/records/alert';
import type { ContactRecord } from '@/core/records/contact';
import { useRequest } from '@/core/requests';
import { AlertListCard, withAlert } from '@/features/alerts';
import { fetchContactAlerts } from '../../api';
import { ListTab } from './ListTab';

/** The contact's alerts. They are read again on coming back to the screen, as from the wizard. */
export function Alarms({ item: { Id } }: { item: ContactRecord }) {
  const { t } = useLanguageContext();
  const isFocused = useIsFocused();
  const { data, hasFailed, isLoading, isRefreshing, reload, setData } = useRequest(
    (signal) => fetchContactAlerts(Id, signal),
    {
      key: Id,
      enabled: isFocused && Id > 0,
      keepPreviousData: true,
      onError: (error) => console.error('Failed to fetch alarms:', error),
    },
  );
  const onSwitched = (alert: AlertListItem) => setData((held) => withAlert(held, alert));

  return (
    <ListTab
      data={data}
      read={{ hasFailed, reload }}
      keyExtractor={(alert) => String(alert.Id)}
      renderItem={({ item }) => (
        <AlertListCard item={item} isLoading={isLoading} onRefresh={reload} onSwitched={onSwitched} />
      )}
      isLoading={isLoading}
      refreshing={isRefreshing}
      onRefresh={reload}
      noDataText={t.locale.no_alarm_contact}
    />
  );
}
