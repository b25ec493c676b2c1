import { useState } from 'react';
import { OverlayWindow } from '@/components';
import { useLanguageContext, useModalManagerContext, useOnSignOut, useThemeContext } from '@/contexts';
import type { SellerLeadSource } from '@/core/records/sellerLead';
import { LeadWindow } from './LeadWindow';
import type { LeadOpening } from './sellerLead';

/** The opening outlasts its source, so that the window keeps its content while it slides out. */
interface Held {
  source: SellerLeadSource | null;
  opening?: LeadOpening;
  count: number;
}

/** Where an owner asks for an agent. Any screen opens it by giving the modal manager a source. */
export function SellerLeadModal() {
  const { isPad } = useThemeContext();
  const { t } = useLanguageContext();
  const modals = useModalManagerContext();
  const source = modals.urlForSellerModal;
  const close = () => modals.setUrlForSellerModal(null);

  // Unlike the rest of the form, an unsent note is there again at the next opening.
  const [note, setNote] = useState('');
  useOnSignOut(() => setNote(''));

  const [held, setHeld] = useState<Held>({ source: null, count: 0 });
  if (source === null && held.source !== null) setHeld({ ...held, source });
  if (source !== null && source !== held.source) {
    const opening = {
      source,
      markers: modals.markersForSellerModal?.filter((set) => set.group === 'agent') ?? [],
      marker: modals.markerForSellerModal,
      geoInformation: modals.geoInformationForSellerModal,
      agentId: modals.agentIdForSellerModal,
    };
    setHeld({ source, opening, count: held.count + 1 });
  }

  return (
    <OverlayWindow
      visible={source !== null}
      animationType="slide"
      presentationStyle={isPad ? 'pageSheet' : 'fullScreen'}
      aria-label={t.locale.contact_agent}
      onRequestClose={close}
    >
      {held.opening && (
        <LeadWindow key={held.count} opening={held.opening} note={note} setNote={setNote} onClose={close} />
      )}
    </OverlayWindow>
  );
}
