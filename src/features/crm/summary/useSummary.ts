import { useIsFocused } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import {
  useCalendarContext,
  useContactsContext,
  useDataContext,
  useMapReader,
  useUserContext,
  useValuationsRevision,
} from '@/contexts';
import { type Request, useRequest, useWrite } from '@/core/requests';
import { alertRegionQuery, fetchAlerts, useAlertsRevision } from '@/features/alerts';
import { fetchValuationList } from '@/services/valuationList';
import { agendaFigures, alertFigures, contactFigures, propertyFigures } from './figures';
import { settleWithin } from './settleWithin';

const MOST_PROPERTIES = 1000;
const SYNC_LIMIT_MS = 15_000;
const LOAD_LIMIT_MS = 30_000;

const logged = (subject: string) => (error: unknown) => console.error(`Error fetching ${subject} statistics:`, error);

const stateOf = ({ data, isLoading, isRefreshing, hasFailed, reload }: Request<unknown>): GroupState => ({
  isLoading: (isLoading && data === undefined) || isRefreshing,
  isKnown: data !== undefined,
  retry: hasFailed ? reload : undefined,
});

export interface GroupState {
  isLoading: boolean;
  /**
   * False until the figures have been loaded. Until then they are all 0, and a 0 must not be shown as a real figure.
   */
  isKnown: boolean;
  /** Loads the figures again. It is given only after loading has failed. */
  retry: (() => unknown) | undefined;
}

export type SummaryFigures = ReturnType<typeof useSummary>['figures'];

/** The four groups of figures, each of which loads on its own. */
export function useSummary() {
  const { user, currency } = useUserContext();
  const { currencies } = useDataContext();
  const { calendarAPI, isAuthorized: hasCalendar, triggerSync, subscribeToRefresh } = useCalendarContext();
  const {
    serverData,
    serverDataLoading,
    serverDataFailed,
    isServerDataKnown,
    isAuthorized: hasContacts,
    refreshServerContacts,
    getFavoriteContacts,
  } = useContactsContext();
  const readMap = useMapReader();
  const isFocused = useIsFocused();
  const revision = useValuationsRevision();
  const pull = useWrite();
  const userId = user?.information.id.value ?? '';
  const ofUser = { key: userId, enabled: userId !== '' };

  async function readEvents() {
    const inYears = (years: number) => dayjs().add(years, 'year').toISOString();
    const events = await calendarAPI.getEventsForDateRange(inYears(-1), inYears(1));
    return { events, readAt: Date.now() };
  }

  const [agendaRevision, setAgendaRevision] = useState(0);
  useEffect(() => subscribeToRefresh(() => setAgendaRevision((count) => count + 1)), [subscribeToRefresh]);
  const calendar = useRequest(readEvents, {
    revision: agendaRevision,
    enabled: hasCalendar,
    onError: logged('calendar'),
  });
  // The alerts are loaded again when the user comes back to the app, or to this screen, for example from the wizard of
  // a new alert. When the app comes back, there may be no network yet, so a failure shows no message.
  const alerts = useRequest((signal) => fetchAlerts(alertRegionQuery(readMap(), userId), { signal, silent: true }), {
    key: userId,
    revision: useAlertsRevision(),
    enabled: isFocused && userId !== '',
    keepPreviousData: userId !== '',
    onError: logged('alarms'),
  });
  const properties = useRequest(
    (signal) => fetchValuationList({ UserId: userId, ItemSize: MOST_PROPERTIES }, { signal }),
    {
      ...ofUser,
      key: [userId, revision],
      onError: logged('properties'),
    },
  );

  async function refresh() {
    await settleWithin(SYNC_LIMIT_MS, {
      'server contacts refresh': hasContacts && refreshServerContacts(),
      'favorite contacts refresh': hasContacts && getFavoriteContacts(),
      'calendar sync': hasCalendar && triggerSync(),
    });
    await settleWithin(LOAD_LIMIT_MS, {
      'calendar stats': calendar.reload(),
      'alarms stats': alerts.reload(),
      'properties stats': properties.reload(),
    });
  }

  const { events = [], readAt = 0 } = calendar.data ?? {};
  const figures = {
    hasCalendar,
    hasContacts,
    currency: currency?.value,
    agenda: { ...agendaFigures(events, readAt), state: stateOf(calendar) },
    contacts: {
      ...contactFigures(serverData, events),
      state: {
        isLoading: (serverDataLoading && !isServerDataKnown) || stateOf(calendar).isLoading,
        isKnown: isServerDataKnown,
        retry: serverDataFailed ? refreshServerContacts : undefined,
      },
    },
    alerts: { ...alertFigures(alerts.data ?? []), state: stateOf(alerts) },
    properties: { ...propertyFigures(properties.data ?? {}, currency?.value, currencies), state: stateOf(properties) },
  };
  return { figures, isRefreshing: pull.isBusy, refresh: () => pull.run(refresh) };
}
