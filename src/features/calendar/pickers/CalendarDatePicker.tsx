import { useState } from 'react';
import { ActionSheetHeader, Sheet } from '@/components';
import { useLanguageContext } from '@/contexts';
import type { EventTimeRange } from '../dayMinutes';
import { formatIn } from '../timeTexts';
import type { ExistingEvent } from './choices';
import { PickerCard } from './PickerCard';
import { SlotEditor } from './SlotEditor';
import { TimeSummary } from './TimeSummary';

const SNAP_POINTS = [97.7];

interface CalendarDatePickerProps {
  date: EventTimeRange;
  /** Called when the user confirms, and also when they hide the fields for precise times. */
  onDateChange: (range: EventTimeRange) => void;
  /** The event's own zone. `date` is always in the device's zone, even if the event has another one. */
  timezone: string;
  existingEvent?: ExistingEvent;
}

/** The start and the end of an event: a card, and a sheet in which they are chosen on the day's timeline. */
export function CalendarDatePicker({ date, onDateChange, timezone, existingEvent }: CalendarDatePickerProps) {
  const { t, language } = useLanguageContext();
  const [pending, setPending] = useState<EventTimeRange>();
  const [isPrecise, setIsPrecise] = useState(false);
  const range = pending ?? date;
  const close = () => setPending(undefined);

  function open() {
    setIsPrecise(false);
    setPending(date);
  }

  function confirm() {
    onDateChange(range);
    close();
  }

  function togglePrecise() {
    if (isPrecise) onDateChange(range);
    setIsPrecise(!isPrecise);
  }

  return (
    <>
      <PickerCard
        label={t.locale.select_date_time}
        valueText={[date.start, date.end].map((time) => formatIn(language.code, time, 'LL HH:mm')).join(' - ')}
        onPress={open}
      >
        <TimeSummary range={date} timezone={timezone} />
      </PickerCard>
      <Sheet
        visible={!!pending}
        onClose={close}
        label={t.locale.select_date_time}
        snapPoints={SNAP_POINTS}
        draggable={false}
        avoidKeyboard={false}
        header={
          <ActionSheetHeader
            multiSelect
            title={isPrecise ? t.locale.precise_time_selection : t.locale.select_date_time}
            handleClose={close}
            canConfirm
            handleConfirm={confirm}
            showEdit
            editIcon={isPrecise ? 'calendar' : 'calendar-time'}
            handleEdit={togglePrecise}
          />
        }
      >
        <SlotEditor
          range={range}
          timezone={timezone}
          existingEvent={existingEvent}
          isPrecise={isPrecise}
          onChange={setPending}
        />
      </Sheet>
    </>
  );
}
