import { useRef } from 'react';
import { useLanguageContext } from '@/contexts';
import type { ContactRecord } from '@/core/records/contact';
import { openContactDetail } from '../routes';
import { ContactSelect, type ContactSelectHandle } from './ContactSelect';
import { ContactSelectField } from './ContactSelectField';

interface ContactsFieldProps {
  selectedContacts: ContactRecord[];
  onChange: (contacts: ContactRecord[]) => void;
}

/** The related contacts of a property or an alert: the field together with its picker. */
export function ContactsField({ selectedContacts, onChange }: ContactsFieldProps) {
  const { t } = useLanguageContext();
  const picker = useRef<ContactSelectHandle>(null);

  return (
    <>
      <ContactSelectField
        multiselect
        label={t.locale.select_crm_contacts}
        placeholder={t.locale.select_contacts}
        selectedContacts={selectedContacts}
        onPress={() => picker.current?.show()}
        onUnselect={(contact) => onChange(selectedContacts.filter(({ Id }) => Id !== contact.Id))}
      />
      <ContactSelect
        ref={picker}
        selectedContacts={selectedContacts}
        onContactsSelect={onChange}
        onSelectedContactClick={openContactDetail}
      />
    </>
  );
}
