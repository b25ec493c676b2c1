import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { formatDateString, formatDateTimeString } from '@/core/format';
import type { IconName } from '@/core/icons';
import { DateTimePicker } from '@/platform/DateTimePicker';
import type { DateTimePickerProps } from '@/platform/DateTimePicker/interface';
import { sharedStyles } from '../../styles/sharedStyles';
import { TextInput } from '../fields/TextInput';

/** The inherited props go to the system's picker. */
interface DatePickerProps extends Partial<Pick<DateTimePickerProps, 'mode' | 'minimumDate' | 'maximumDate'>> {
  label?: string;
  isRequired?: boolean;
  iconRight?: IconName;
  /** Without a date, the field shows the placeholder, or the present if there is no placeholder. */
  date?: Date | null;
  placeholder?: string;
  setDate: (date: Date) => void;
  /** Called by the clear button, which an optional field shows in place of its icon while it has a date. */
  onClear?: () => void;
  showTime?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** A field that shows a date, or a date with its time, and opens the system's picker. */
export function DatePicker({
  label,
  isRequired,
  iconRight = 'calendar',
  date,
  placeholder,
  setDate,
  onClear,
  showTime = false,
  contentContainerStyle,
  mode,
  ...limits
}: DatePickerProps) {
  const { theme } = useThemeContext();
  const { t, language } = useLanguageContext();
  const [isOpen, setIsOpen] = useState(false);
  const write = showTime ? formatDateTimeString : formatDateString;
  const value = date ?? new Date();
  const clear = date && !isRequired ? onClear : undefined;

  return (
    <>
      <TextInput
        label={label}
        placeholder={placeholder}
        value={date || !placeholder ? write(value, language) : undefined}
        isRequired={isRequired}
        triggerRequired={!date}
        iconRight={clear ? 'close-circle' : iconRight}
        iconRightOnPress={clear}
        iconRightLabel={t.locale.clear}
        avoidKeyboard
        onPress={() => setIsOpen(true)}
        style={sharedStyles.textAlignCenter}
        containerStyle={contentContainerStyle}
      />
      {isOpen && (
        <DateTimePicker
          {...limits}
          title={label}
          value={value}
          mode={mode ?? (showTime ? 'datetime' : 'date')}
          locale={language.isoCode}
          theme={theme}
          confirmText={t.locale.ok}
          cancelText={t.locale.cancel}
          onConfirm={(picked) => {
            setIsOpen(false);
            setDate(picked);
          }}
          onCancel={() => setIsOpen(false)}
        />
      )}
    </>
  );
}
