import dayjs from 'dayjs';
import { useState } from 'react';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { useToday } from '@/core/device';
import { formatDateString } from '@/core/format';
import { comparableDateList, type LanguageOption } from '@/core/options';
import { system } from '@/platform/system';
import { TextInput, type TextInputProps } from '../fields/TextInput';
import { ActionSheetHeader } from '../sheet/ActionSheetHeader';
import { Sheet } from '../sheet/Sheet';
import { afterDayTap, calendarLimits, type DateRangeValue, dayOf, lastMonthUpTo, type RangeDraft } from './dateRange';
import { MonthList, periodMarking } from './MonthList';
import { PresetPills } from './PresetPills';
import { useCalendarLocale } from './useCalendarLocale';

export interface DateRangePickerProps
  extends Pick<TextInputProps, 'label' | 'isRequired' | 'iconRight' | 'containerStyle'> {
  /** Without a range, the field shows the month that ends today. */
  value?: DateRangeValue | null;
  setValue: (range: DateRangeValue) => void;
  /** Called when the sheet has closed, whether the user has confirmed or not. */
  onClose?: () => void;
  allowedRange?: Partial<DateRangeValue>;
}

/** What the open sheet shows: the chosen range, and the label of the pill for that range, if there is one. */
type Draft = RangeDraft & { label?: string };

function rangeText({ startDate, endDate }: DateRangeValue, language: LanguageOption) {
  if (!startDate || !endDate) return '';
  // dayjs reads a date without a time as local midnight. `Date` would read it as midnight in UTC, when it is still the
  // day before in America.
  const days = [dayjs(startDate), dayjs(endDate)];
  if (!days.every((day) => day.isValid())) return 'Invalid Date';
  return days.map((day) => formatDateString(day.toDate(), language)).join(' - ');
}

export function DateRangePicker({
  value,
  setValue,
  onClose,
  allowedRange,
  iconRight = 'calendar',
  ...field
}: DateRangePickerProps) {
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();
  const firstDay = useCalendarLocale();
  const today = dayjs(useToday());
  const [draft, setDraft] = useState<Draft>();

  const presets = comparableDateList(t, today.toDate());
  const todayPreset = { label: t.locale.value_today, startDate: dayOf(today), endDate: dayOf(today) };
  const shown = draft ?? value ?? lastMonthUpTo(today);

  function open() {
    const { startDate, endDate } = value ?? lastMonthUpTo(today);
    setDraft(
      presets.find((preset) => preset.startDate === startDate && preset.endDate === endDate) ?? { startDate, endDate },
    );
  }

  function close() {
    setDraft(undefined);
    onClose?.();
  }

  function confirm() {
    setValue({ startDate: shown.startDate, endDate: shown.endDate });
    close();
  }

  return (
    <>
      <TextInput
        {...field}
        avoidKeyboard
        value={rangeText(shown, language)}
        triggerRequired={!value}
        iconRight={iconRight}
        onPress={open}
      />
      <Sheet
        visible={!!draft}
        onClose={close}
        label={t.locale['Date Range']}
        snapPoints={[75]}
        draggable={system.isAndroid}
        header={
          <ActionSheetHeader
            multiSelect
            title={t.locale['Date Range']}
            gestureEnabled={system.isAndroid}
            handleClose={close}
            handleConfirm={confirm}
            canConfirm={!!shown.startDate && !!shown.endDate}
          />
        }
      >
        <PresetPills presets={[todayPreset, ...presets]} chosenLabel={draft?.label} onChoose={setDraft} />
        <MonthList
          {...calendarLimits(allowedRange, today)}
          firstDay={firstDay}
          markingOf={(day) => periodMarking(day, shown, colors)}
          onDayPress={(day) => setDraft((current) => current && afterDayTap(current, day))}
        />
      </Sheet>
    </>
  );
}
