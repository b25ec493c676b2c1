import { useState } from 'react';
import { OverlayWindow } from '@/components';
import { useLanguageContext, useModalManagerContext, useThemeContext } from '@/contexts';
import { LeadWindow } from './LeadWindow';

/** Where an owner asks for an agent. Any screen opens it through the modal manager's `showSellerLead`. */
export function SellerLeadModal() {
  const { isPad } = useThemeContext();
  const { t } = useLanguageContext();
  const { sellerLead, hideSellerLead } = useModalManagerContext();
  // Kept in the state, so that the content stays while the window slides out.
  const [opening] = useState(sellerLead);

  return (
    <OverlayWindow
      visible={sellerLead !== null}
      animationType="slide"
      presentationStyle={isPad ? 'pageSheet' : 'fullScreen'}
      aria-label={t.locale.contact_agent}
      onRequestClose={hideSellerLead}
    >
      {opening && <LeadWindow opening={opening} onClose={hideSellerLead} />}
    </OverlayWindow>
  );
}
