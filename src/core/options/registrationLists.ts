import type { LanguageFile } from '@/locales';
import type { SelectOption } from './selectOption';

/** The kinds of user, sent as `userType`. */
export const registerReasonList = ({ locale }: LanguageFile): SelectOption<number>[] => [
  { label: locale.rg_radio_individual, value: 10 },
  { label: locale.rg_radio_consultant, value: 30 },
  { label: locale.rg_radio_industry, value: 50 },
  { label: locale.rg_radio_official, value: 60 },
];

/** What an individual user wants to do, sent as the reason for registering. */
export const registerHelpList = ({ locale }: LanguageFile): SelectOption<number>[] => [
  { label: locale.rg_radio_7, value: 70 },
  { label: locale.rg_radio_1, value: 10 },
  { label: locale.rg_radio_3, value: 20 },
  { label: locale.rg_radio_2, value: 30 },
  { label: locale.rg_radio_4, value: 40 },
];
