import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { sharedStyles, useCalendarLocale } from '@/components';
import { type CalendarMode, useCalendarContext, useCalendarEvents, useEventHandling } from '@/contexts';
import { haptics } from '@/platform/haptics';
import { type EventContact, toDayText } from '@/services/calendar';
import { CalendarAgenda } from './agenda/CalendarAgenda';
import { CalendarFilters } from './CalendarFilters';
import { floorToQuarter, MORNING, timeOn } from './dayMinutes';
import { CalendarPermission } from './permission/CalendarPermission';
import { UnlockBanner } from './permission/UnlockBanner';
import { usePermissionRequest } from './permission/usePermissionRequest';
import { TavorinExpandableCalendar } from './strip/TavorinExpandableCalendar';
import { UnderStrip } from './strip/UnderStrip';
import { CalendarTimeline } from './timeline/CalendarTimeline';
import { useCategoryCalendar } from './useCategoryCalendar';

interface CalendarProps {
  /**
   * What to show under the strip of days: a list of the day's events ("agenda"), the filters and the day's timeline
   * ("calendar"), or nothing ("simple").
   */
  mode?: CalendarMode;
  /** Shows only this contact's events. */
  item?: EventContact | null;
  /** Whether that contact is followed. */
  following?: boolean;
  /** Called with the day that the user pressed in the strip, as "YYYY-MM-DD". */
  onDayPress?: (day: string) => void;
  hideExpandableKnob?: boolean;
  allowExpandableShadow?: boolean;
}

/** The user's events, by day. If the app may not read the device's calendar, it asks for the permission instead. */
export function Calendar({ mode = 'agenda', ...props }: CalendarProps) {
  const { loading, isAuthorized } = useCalendarContext();
  const selectedCalendarId = useCategoryCalendar(mode);
  const request = usePermissionRequest();

  if (loading) return null;
  if (isAuthorized && !request.isUnderWay)
    return <Days {...props} mode={mode} selectedCalendarId={selectedCalendarId} />;
  return mode === 'simple' ? <UnlockBanner /> : <CalendarPermission request={request} />;
}

function Days({
  mode,
  selectedCalendarId,
  item,
  following = false,
  onDayPress,
  hideExpandableKnob,
  allowExpandableShadow,
}: CalendarProps & { mode: CalendarMode; selectedCalendarId: string | null }) {
  const { currentDate, setCurrentDate, createEventWithForm } = useCalendarContext();
  const firstDayOfWeek = useCalendarLocale();
  const events = useCalendarEvents({ currentDate, mode, selectedCalendarId, item });
  const { handleEventPress, handleEditEvent } = useEventHandling({ item });
  const eventHandlers = { onEventPress: handleEventPress, onEventLongPress: handleEditEvent };

  const createAt = (day: string, minute: number) => createEventWithForm({ startDate: timeOn(day, minute) });

  function pickDay(day: string) {
    setCurrentDate(day);
    onDayPress?.(day);
  }

  function createOn(day: string) {
    haptics.trigger('impactHeavy');
    createAt(day, day === toDayText() ? dayjs().hour() * 60 : MORNING);
    pickDay(day);
  }

  const strip = (
    <TavorinExpandableCalendar
      currentDate={currentDate}
      markedDates={events.markedDates}
      firstDayOfWeek={firstDayOfWeek}
      hideKnob={hideExpandableKnob}
      allowShadow={allowExpandableShadow}
      onDayPress={pickDay}
      onDayLongPress={createOn}
      onPageChange={setCurrentDate}
    />
  );

  if (mode === 'simple') return <View style={styles.alone}>{strip}</View>;
  return (
    <UnderStrip strip={strip}>
      {mode === 'agenda' ? (
        <CalendarAgenda
          {...eventHandlers}
          currentDate={currentDate}
          eventsByDate={events.eventsByDate}
          isRefreshing={events.isRefreshing}
          onRefresh={events.handleRefresh}
          following={following}
        />
      ) : (
        <View style={sharedStyles.flex1}>
          <CalendarFilters />
          <CalendarTimeline
            {...eventHandlers}
            currentDate={currentDate}
            eventsByDate={events.eventsByDate}
            onDateChange={setCurrentDate}
            onBackgroundLongPress={(minute) => createAt(currentDate, floorToQuarter(minute))}
          />
        </View>
      )}
    </UnderStrip>
  );
}

const styles = StyleSheet.create({ alone: { width: '100%' } });
