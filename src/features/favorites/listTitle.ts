import type { LanguageFile } from '@/locales';

/** The name under which the service keeps every user's default list. */
export const DEFAULT_LIST_NAME = 'my_favorites_list_item_name';

/** Only the default list's name is translated: any other is the user's own text. */
export const listTitle = (name: string, t: LanguageFile) =>
  name === DEFAULT_LIST_NAME ? t.locale[DEFAULT_LIST_NAME] : name;
