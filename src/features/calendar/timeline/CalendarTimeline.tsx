import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { type DayEvent, type EventsByDate, useThemeContext } from '@/contexts';
import { toFormTime } from '@/services/calendar';
import { DAY_MINUTES, dayAt, dayNumberOf, dayOf, isAllDay, MORNING, minuteOf, type Span } from '../dayMinutes';
import { SidewaysPager } from '../SidewaysPager';
import type { Choice } from './choice';
import { DayBlocks } from './DayBlocks';
import type { EventHandlers } from './EventBlock';
import { HourLines } from './HourLines';
import { HOUR_HEIGHT, leftInsetFor, toPoints } from './scale';

/** The space above the day, for the label "00:00" and for the upper drag handle of a block that starts at midnight. */
const MARGIN = 24;
/** The space below the day. It lets the user scroll the last hours up until no floating button covers them. */
const FOOT_ROOM = 120;

interface CalendarTimelineProps extends EventHandlers {
  currentDate: string;
  eventsByDate: EventsByDate;
  /**
   * Returns the part of the chosen time that falls on a day. The chosen time is not in `eventsByDate`, so that the
   * events need not be computed again at every step of a drag.
   */
  choiceOn?: (day: string) => Choice | undefined;
  /**
   * Called when the chosen time is dragged. The span counts in minutes from the start of the current day, and may reach
   * beyond that day: -30 is 23:30 on the day before.
   */
  onEventTimeChange?: (span: Span) => void;
  /** Called when the user swipes to the day before or after. */
  onDateChange: (day: string) => void;
  onBackgroundLongPress: (minute: number) => void;
}

function minuteOfInterest(day: string, events: readonly DayEvent[], choice?: Choice) {
  if (choice) return minuteOf(choice.range.start);
  const now = toFormTime(dayjs());
  if (dayOf(now) === day) return minuteOf(now);
  const appointments = events.filter((event) => !isAllDay(event));
  const shown = appointments.length > 0 ? appointments : events;
  return shown.length > 0 ? Math.min(...shown.map(({ start }) => minuteOf(start))) : MORNING;
}

/** A day from midnight to midnight, with its events as blocks. */
export function CalendarTimeline({
  currentDate,
  eventsByDate,
  choiceOn,
  onEventTimeChange = () => {},
  onDateChange,
  onEventPress,
  onEventLongPress,
  onBackgroundLongPress,
}: CalendarTimelineProps) {
  const { colors } = useThemeContext();
  const scroll = useRef<ScrollView>(null);
  const [width, setWidth] = useState(0);
  const [isDragging, setIsDragging] = useState(false);
  const inset = leftInsetFor(width);
  const page = dayNumberOf(currentDate);
  const events = eventsByDate[currentDate] ?? [];

  const scrollToInterest = useEffectEvent(() => {
    const minute = minuteOfInterest(currentDate, events, choiceOn?.(currentDate));
    scroll.current?.scrollTo({ y: Math.max(0, toPoints(minute) - HOUR_HEIGHT), animated: false });
  });
  const isLaidOut = width > 0;
  // Scrolls again once the events arrive, which is after the day is first drawn.
  const followsEvents = !choiceOn && events.length > 0;
  useEffect(() => scrollToInterest(), [currentDate, isLaidOut, followsEvents]);

  function renderDay(dayNumber: number, isInert: boolean) {
    const day = dayAt(dayNumber);
    return (
      <View style={styles.day}>
        <DayBlocks
          day={day}
          events={eventsByDate[day]}
          choice={choiceOn?.(day)}
          {...(!isInert && { onEventPress, onEventLongPress })}
          onBackgroundLongPress={onBackgroundLongPress}
          onChange={onEventTimeChange}
          onDragStateChange={setIsDragging}
        />
      </View>
    );
  }

  return (
    <ScrollView
      ref={scroll}
      scrollEnabled={!isDragging}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={{ backgroundColor: colors.backgroundSecond }}
    >
      <HourLines inset={inset} top={MARGIN} />
      <SidewaysPager
        page={page}
        onTurn={(direction) => onDateChange(dayAt(page + direction))}
        renderPage={renderDay}
        style={[styles.pages, { marginLeft: inset }]}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  pages: { height: MARGIN + toPoints(DAY_MINUTES) + FOOT_ROOM },
  day: { height: toPoints(DAY_MINUTES), marginTop: MARGIN },
});
