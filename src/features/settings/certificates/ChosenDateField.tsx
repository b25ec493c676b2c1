import { useState } from 'react';
import { TextInput } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { formatDateString } from '@/core/format';
import { DateTimePicker } from '@/platform/DateTimePicker';

interface ChosenDateFieldProps {
  label: string;
  isRequired?: boolean;
  date: Date | undefined;
  setDate: (date: Date | undefined) => void;
}

/**
 * A date that is empty until the user chooses one. If it is not required, it can be emptied again. The kit's
 * `DatePicker` would show the present instead.
 */
export function ChosenDateField({ label, isRequired, date, setDate }: ChosenDateFieldProps) {
  const { theme } = useThemeContext();
  const { t, language } = useLanguageContext();
  const [isOpen, setIsOpen] = useState(false);
  const canClear = !!date && !isRequired;

  return (
    <>
      <TextInput
        label={label}
        isRequired={isRequired}
        placeholder={t.locale.select_date}
        value={date && formatDateString(date, language)}
        iconRight={canClear ? 'close-circle' : 'calendar'}
        iconRightOnPress={canClear ? () => setDate(undefined) : undefined}
        iconRightLabel={t.locale.clear}
        avoidKeyboard
        onPress={() => setIsOpen(true)}
      />
      {isOpen && (
        <DateTimePicker
          title={label}
          value={date ?? new Date()}
          mode="date"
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
