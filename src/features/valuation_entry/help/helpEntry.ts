import { type HelpDiagram, helpDiagrams } from '@/assets/help';
import type { IconName } from '@/core/icons';
import type { InformationBoxItem } from '@/core/records/informationBox';
import type { LanguageFile, TextKey } from '@/locales';

/** A part of a help sheet. A text key alone stands for a paragraph. */
type Block = TextKey | ((t: LanguageFile, languageCode: string) => InformationBoxItem);

/** One help sheet. Its texts are looked up when it opens. */
export interface HelpEntry {
  icon?: IconName;
  title: TextKey;
  blocks: readonly Block[];
}

export const divider: Block = () => ({ type: 'divider' });

export function note(key: TextKey): Block {
  return (t) => ({ type: 'infobox', boxType: 'info', text: t.locale[key] });
}

export function list(listType: 'bullet' | 'numbered', ...keys: TextKey[]): Block {
  return (t) => ({ type: 'list', listType, items: keys.map((key) => t.locale[key]) });
}

/** A diagram. It is drawn in Turkish and in English, and the other languages show the English one. */
export function diagram(name: HelpDiagram, description: TextKey): Block {
  return (t, languageCode) => ({
    type: 'image',
    src: helpDiagrams[name][languageCode === 'tr' ? 'tr' : 'en'],
    alt: t.locale[description],
  });
}

export function helpContent(entry: HelpEntry, t: LanguageFile, languageCode: string): InformationBoxItem[] {
  return [
    { type: 'icon', name: entry.icon ?? 'bulb' },
    { type: 'title', title: t.locale[entry.title] },
    ...entry.blocks.map(
      (block): InformationBoxItem =>
        typeof block === 'string' ? { type: 'paragraph', text: t.locale[block] } : block(t, languageCode),
    ),
  ];
}
