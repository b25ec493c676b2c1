import type { LanguageFile } from '@/locales';
import type { ShortcutItem } from '@/platform/shortcuts/interface';

function shortcut(type: ShortcutItem['type'], title: string, iconName: ShortcutItem['iconName']): ShortcutItem {
  return { type, title, iconName, data: {} };
}

export function getShortcuts(t: LanguageFile, isLogin: boolean): ShortcutItem[] {
  const forEveryone = [
    shortcut('valuation', t.locale.n_mobile_valuation, 'ic_plus'),
    shortcut('search', t.locale.search, 'ic_search'),
  ];
  if (!isLogin) return forEveryone;
  return [
    ...forEveryone,
    shortcut('create_event', 'Create Event', 'ic_calendar_plus'),
    shortcut('share', t.locale.share_profile, 'ic_share'),
  ];
}
