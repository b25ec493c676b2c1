import { type Ref, useState } from 'react';
import { ContactSelect, type ContactSelectHandle } from '../picker/ContactSelect';
import { openContactDetail } from '../routes';
import { usePropertyContacts } from './usePropertyContacts';

interface ContactSelectionProps {
  ref?: Ref<ContactSelectHandle>;
  immovableId: number | string | undefined;
  /** Called after the new choice has been sent, even if that failed: some of the property's links may have changed. */
  onContactsUpdated?: () => void;
}

/** The sheet that links contacts to a property. */
export function ContactSelection({ ref, immovableId, onContactsUpdated }: ContactSelectionProps) {
  const [openings, setOpenings] = useState(0);
  const { linkedIds, isBusy, retry, save } = usePropertyContacts(immovableId, openings, onContactsUpdated);

  return (
    <ContactSelect
      ref={ref}
      propertySelection
      selectedContactIds={linkedIds}
      onOpen={() => setOpenings(openings + 1)}
      isLoading={isBusy}
      onRetryChoice={retry}
      onContactsSelect={save}
      onSelectedContactClick={openContactDetail}
    />
  );
}
