import { useMemo, useState } from 'react';
import { useCalendarEvents, useLanguageContext, useThemeContext } from '@/contexts';
import { useStableHandler } from '@/core/requests';
import { dayOf, type EventTimeRange, isMultiDay, type Span } from '../dayMinutes';
import { TavorinExpandableCalendar } from '../strip/TavorinExpandableCalendar';
import { UnderStrip } from '../strip/UnderStrip';
import { CalendarTimeline } from '../timeline/CalendarTimeline';
import { choiceOn, type ExistingEvent, hasConflict, withoutEvent } from './choices';
import { PreciseFields } from './PreciseFields';
import { afterLongPress, carriedTo, slotOn } from './slots';

const CONFLICT_ALPHA = 'BF';

interface SlotEditorProps {
  range: EventTimeRange;
  onChange: (range: EventTimeRange) => void;
  timezone: string;
  existingEvent?: ExistingEvent;
  isPrecise: boolean;
}

/**
 * Shows the range among the user's other events, and lets the user change it there. A swipe only shows another day.
 * Pressing a day moves the range to it, unless `isPrecise` is set.
 */
export function SlotEditor({ range, onChange, timezone, existingEvent, isPrecise }: SlotEditorProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const [day, setDay] = useState(dayOf(range.start));
  const { eventsByDate, markedDates } = useCalendarEvents({ currentDate: day, mode: 'calendar' });
  const editedId = existingEvent?.id;
  // Computed once, and not at every step of a drag.
  const otherEvents = useMemo(() => withoutEvent(eventsByDate, editedId), [eventsByDate, editedId]);

  const isInConflict = hasConflict(range, otherEvents);
  const look = {
    title: existingEvent?.title ?? (isInConflict ? t.locale.you_are_not_available : t.locale.you_are_available),
    color: `${existingEvent?.color ?? colors.tavorinRed}${isInConflict ? CONFLICT_ALPHA : ''}`,
    timezone,
    isEditing: !!existingEvent,
  };

  function choose(chosen: EventTimeRange) {
    onChange(chosen);
    setDay(dayOf(chosen.start));
  }

  function drag(span: Span) {
    if (!isMultiDay(range)) onChange(slotOn(day, span));
  }

  // The function stays the same, so that a drag does not redraw the strip.
  const pressDay = useStableHandler((pressed: string) => {
    if (!isPrecise) choose(carriedTo(range, pressed));
  });

  const strip = (
    <TavorinExpandableCalendar
      currentDate={day}
      markedDates={markedDates}
      onDayPress={pressDay}
      onPageChange={setDay}
    />
  );

  return (
    <>
      {isPrecise && <PreciseFields range={range} timezone={timezone} onChange={choose} />}
      <UnderStrip strip={strip}>
        <CalendarTimeline
          key={String(isPrecise)}
          currentDate={day}
          eventsByDate={otherEvents}
          choiceOn={(shown) => choiceOn(range, shown, look)}
          onEventTimeChange={drag}
          onDateChange={setDay}
          onBackgroundLongPress={(minute) => onChange(afterLongPress(range, day, minute))}
        />
      </UnderStrip>
    </>
  );
}
