import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnimatedFlatList, NoData, sharedStyles, Text } from '@/components';
import { type DayEvent, type EventsByDate, useLanguageContext, useThemeContext } from '@/contexts';
import { useToday } from '@/core/device';
import { toFormTime } from '@/services/calendar';
import type { EventHandlers } from '../timeline/EventBlock';
import { formatIn } from '../timeTexts';
import { AgendaCard } from './AgendaCard';

interface CalendarAgendaProps extends Required<EventHandlers> {
  currentDate: string;
  eventsByDate: EventsByDate;
  isRefreshing: boolean;
  onRefresh: () => void;
  following: boolean;
}

/** One day's events as cards. The list opens at the first event that has not ended yet. */
export function CalendarAgenda({ currentDate, eventsByDate, following, ...list }: CalendarAgendaProps) {
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();
  const today = useToday();
  const events = [...(eventsByDate[currentDate] ?? [])].sort((a, b) => a.start.localeCompare(b.start));

  if (events.length === 0) {
    return (
      <View style={[sharedStyles.centerScreen, sharedStyles.padding20]}>
        <NoData text={following ? t.locale.no_events : t.locale.no_events_date} />
      </View>
    );
  }

  const date = formatIn(language.code, currentDate, 'dddd, MMM D');

  return (
    <>
      <Text role="heading" size={13} weight="semiBold" color={colors.textLight} style={styles.day}>
        {currentDate === today ? `${t.locale.value_today}, ${date}` : date}
      </Text>
      <DayList key={currentDate} events={events} {...list} />
    </>
  );
}

type DayListProps = Omit<CalendarAgendaProps, 'currentDate' | 'eventsByDate' | 'following'> & { events: DayEvent[] };

function DayList({ events, isRefreshing, onRefresh, onEventPress, onEventLongPress }: DayListProps) {
  const [openedAt] = useState(() => toFormTime(new Date()));
  const next = events.findIndex(({ end }) => end > openedAt);

  return (
    <AnimatedFlatList
      data={events}
      keyExtractor={({ id }) => id}
      initialScrollIndex={next > 0 ? next : undefined}
      refreshing={isRefreshing}
      onRefresh={onRefresh}
      contentContainerStyle={styles.list}
      renderItem={({ item }) => (
        <AgendaCard event={item} onPress={() => onEventPress(item)} onLongPress={() => onEventLongPress(item)} />
      )}
    />
  );
}

const styles = StyleSheet.create({
  day: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 10 },
  list: { paddingHorizontal: 16, paddingBottom: 120 },
});
