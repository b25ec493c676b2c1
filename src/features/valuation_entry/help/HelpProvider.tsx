import type { PropsWithChildren } from 'react';
import { createRequiredContext, useLanguageContext } from '@/contexts';
import type { InformationBoxItem } from '@/core/records/informationBox';
import type { PropertyKind } from '../propertyKind';
import { helpContent } from './helpEntry';
import { type HelpKey, helpTables } from './helpTables';

const [HelpContext, useShowHelp] = createRequiredContext<(key: HelpKey) => void>('useShowHelp', 'HelpProvider');

export { useShowHelp };

interface HelpProviderProps extends PropsWithChildren {
  kind: PropertyKind;
  /** Opens a help sheet. A wizard uses the app's own sheet, and an edit form uses its modal's. */
  showInfoBox: (content: readonly InformationBoxItem[]) => void;
}

/** Gives the sections of a form the help texts for the form's kind of property. */
export function HelpProvider({ kind, showInfoBox, children }: HelpProviderProps) {
  const { t, language } = useLanguageContext();

  function showHelp(key: HelpKey) {
    const entry = helpTables[kind][key];
    if (entry) showInfoBox(helpContent(entry, t, language.code));
  }

  return <HelpContext value={showHelp}>{children}</HelpContext>;
}
