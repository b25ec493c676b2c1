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
  /** Without a date, the field shows the present. */
  date?: Date | null;
  setDate: (date: Date) => void;
  showTime?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** A field that shows a date, or a date with its time, and opens the system's picker. */
export function DatePicker({
  label,
  isRequired,
  iconRight = 'calendar',
  date,
  setDate,
  showTime = false,
  contentContainerStyle,
  mode,
  ...limits
}: DatePickerProps) {
  const { theme } = useThemeContext();
  const { t, language } = useLanguageContext();
  const [isOpen, setIsOpen] = useState(false);
  const value = date ?? new Date();

  return (
    <>
      <TextInput
        label={label}
        value={(showTime ? formatDateTimeString : formatDateString)(value, language)}
        isRequired={isRequired}
        triggerRequired={!date}
        iconRight={iconRight}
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
