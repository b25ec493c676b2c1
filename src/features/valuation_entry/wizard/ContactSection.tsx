import { useState } from 'react';
import { useContactsContext } from '@/contexts';
import type { ContactRecord } from '@/core/records/contact';
import { ContactsField } from '@/features/contacts';
import { FormSection } from '../form';

/**
 * The contacts to link with the property. Until the user chooses some, this is the contact for whom the valuation was
 * started.
 */
export function useSelectedContacts(initialContactId: number | undefined) {
  const { serverData } = useContactsContext();
  const [chosen, setChosen] = useState<ContactRecord[]>([]);
  const selectedContacts =
    chosen.length > 0 ? chosen : serverData.filter(({ Id }) => String(Id) === String(initialContactId));

  return { selectedContacts, onChange: setChosen };
}

export function ContactSection(props: ReturnType<typeof useSelectedContacts>) {
  const { isAuthorized } = useContactsContext();
  if (!isAuthorized) return null;

  return (
    <FormSection title="contact_management" infoKey="contactManagement">
      <ContactsField {...props} />
    </FormSection>
  );
}
