import type { IconName } from '@/core/icons';
import type { LanguageFile } from '@/locales';

export type ContactTab = 'information' | 'calendar' | 'portfolio' | 'shared' | 'alarms' | 'living';

export interface ContactTabOption {
  value: ContactTab;
  label: string;
  icon: IconName;
  followRequired: boolean;
}

export function contactTabList({ locale }: LanguageFile): ContactTabOption[] {
  return [
    { value: 'information', label: locale.assist_contact, icon: 'user', followRequired: false },
    { value: 'calendar', label: locale.crm_calendar, icon: 'calendar-star', followRequired: false },
    { value: 'portfolio', label: locale.crm_valuations, icon: 'valuations', followRequired: true },
    { value: 'shared', label: locale.assist_shared, icon: 'share-square', followRequired: true },
    { value: 'alarms', label: 'alarm', icon: 'alarm', followRequired: true },
    { value: 'living', label: locale.assist_listing, icon: 'find-region', followRequired: true },
  ];
}
