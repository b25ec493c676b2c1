import { Select, Text } from '@/components';
import { useLanguageContext, useThemeContext, useTimezoneContext } from '@/contexts';
import { isValidTimezone } from '@/services/calendar/timezones';

interface TimezoneSelectorProps {
  selectedTimezone: string;
  onTimezoneChange: (zone: string) => void;
}

export function TimezoneSelector({ selectedTimezone, onTimezoneChange }: TimezoneSelectorProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { timezoneOptions, isLoading } = useTimezoneContext().timezoneInfo;

  if (isLoading) return <Text color={colors.textLight}>{t.locale.loading_timezones}</Text>;

  return (
    <Select
      type="half"
      label={t.locale.timezone}
      title={t.locale.select_timezone}
      placeholder={t.locale.select_timezone}
      search={timezoneOptions.length > 1}
      options={timezoneOptions}
      selected={timezoneOptions.find(({ value }) => value === selectedTimezone)}
      setSelected={({ value }) => isValidTimezone(value) && onTimezoneChange(value)}
    />
  );
}
