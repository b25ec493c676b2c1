import type { LanguageFile } from '@/locales';

/** A quick action on the app's home-screen icon. */
export interface ShortcutItem {
  type: 'valuation' | 'search' | 'create_event' | 'share' | 'valuationDetail';
  title: string;
  shortTitle: string;
  subTitle?: string;
  /** The name of a native icon resource. */
  iconName: 'ic_plus' | 'ic_search' | 'ic_calendar_plus' | 'ic_share' | 'ic_arrow';
  /** The property that a "valuationDetail" opens. */
  data: { id?: number | string };
}

function shortcut(type: ShortcutItem['type'], title: string, iconName: ShortcutItem['iconName']): ShortcutItem {
  return { type, title, shortTitle: title, iconName, data: {} };
}

export function getShortcuts(t: LanguageFile, isLogin: boolean): ShortcutItem[] {
  const forEveryone = [
    shortcut('valuation', t.locale.n_mobile_valuation, 'ic_plus'),
    shortcut('search', t.locale.Ara, 'ic_search'),
  ];
  if (!isLogin) return forEveryone;
  return [
    ...forEveryone,
    shortcut('create_event', 'Create Event', 'ic_calendar_plus'),
    shortcut('share', t.locale.share_profile, 'ic_share'),
  ];
}
