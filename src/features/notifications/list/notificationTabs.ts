import type { NotificationTab } from '@/contexts';
import type { LanguageFile } from '@/locales';

interface TabOption {
  label: string;
  value: NotificationTab;
}

export const notificationTabsAgent = ({ locale }: LanguageFile): TabOption[] => [
  { label: locale.all, value: 'all' },
  { label: locale.lead, value: 'consultancyAgent' },
  { label: locale.notification_alarm, value: 'alert' },
  { label: locale.notification_directory, value: 'contact' },
  { label: locale.agent_call2, value: 'tavorinProfile' },
  { label: locale.Diğer, value: 'other' },
];

export const notificationTabsWithoutLogin = (t: LanguageFile) =>
  notificationTabsAgent(t).filter(({ value }) => value === 'all' || value === 'other');
