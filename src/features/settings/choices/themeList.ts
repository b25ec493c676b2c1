import type { ThemeMenu } from '@/contexts';
import type { LanguageFile } from '@/locales';

export const themeList = ({ locale }: LanguageFile): { label: string; value: ThemeMenu }[] => [
  { label: locale.theme_light, value: 'light' },
  { label: locale.theme_dark, value: 'dark' },
  { label: locale.theme_system, value: 'default' },
];
