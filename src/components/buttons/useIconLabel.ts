import { useLanguageContext } from '@/contexts';
import type { IconName } from '@/core/icons';
import type { TextKey } from '@/locales';

const MEANINGS: Partial<Record<IconName, TextKey>> = {
  'arrow-left': 'back',
  check: 'ok',
  close: 'close',
  copy: 'copy',
  edit: 'edit',
  eraser: 'clear',
  filter: 'Filtre',
  pencil: 'edit',
  search: 'search',
  share: 'detial_share',
  trash: 'delete',
};

/** Returns an icon button's name for screen readers: the given label, or else the usual meaning of its glyph. */
export function useIconLabel() {
  const { t } = useLanguageContext();

  return (iconName: IconName, label?: string) => {
    const meaning = MEANINGS[iconName];
    return label ?? (meaning ? t.locale[meaning] : iconName);
  };
}
