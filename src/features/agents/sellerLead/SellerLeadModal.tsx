import { useState } from 'react';
import { OverlayWindow } from '@/components';
import { useLanguageContext, useModalManagerContext, useOnSignOut, useThemeContext } from '@/contexts';
import { LeadWindow } from './LeadWindow';
import type { LeadOpening } from './sellerLead';

/** Where an owner asks for an agent. Any screen opens it through the modal manager's `showSellerLead`. */
export function SellerLeadModal() {
  const { isPad } = useThemeContext();
  const { t } = useLanguageContext();
  const { sellerLead, hideSellerLead } = useModalManagerContext();

  // Unlike the rest of the form, an unsent note is there again at the next opening.
  const [note, setNote] = useState('');
  useOnSignOut(() => setNote(''));

  // The last one stays while the window slides out. Each gets a form of its own.
  const [held, setHeld] = useState<{ opening: LeadOpening | null; count: number }>({ opening: null, count: 0 });
  if (sellerLead && sellerLead !== held.opening) setHeld({ opening: sellerLead, count: held.count + 1 });

  return (
    <OverlayWindow
      visible={sellerLead !== null}
      animationType="slide"
      presentationStyle={isPad ? 'pageSheet' : 'fullScreen'}
      aria-label={t.locale.contact_agent}
      onRequestClose={hideSellerLead}
    >
      {held.opening && (
        <LeadWindow key={held.count} opening={held.opening} note={note} setNote={setNote} onClose={hideSellerLead} />
      )}
    </OverlayWindow>
  );
}
