import { useRef } from 'react';
import type { FilterContactFieldProps } from '@/components';
import { completeContact } from '@/services/contacts';
import { ContactSelect, type ContactSelectHandle } from './ContactSelect';
import { ContactSelectField } from './ContactSelectField';

/** The field that a `Filter` shows for a `ContactFilterSet`. Pass it to the `Filter` as `ContactField`. */
export function FilterContactField({
  label,
  placeholder,
  selectedContact,
  onSelect,
  onLeave,
}: FilterContactFieldProps) {
  const picker = useRef<ContactSelectHandle>(null);
  const contact = selectedContact && completeContact({ ...selectedContact, Id: Number(selectedContact.Id) });

  return (
    <>
      <ContactSelectField
        label={label}
        placeholder={placeholder}
        selectedContact={contact}
        onPress={() => picker.current?.show()}
        onUnselect={() => onSelect(null)}
      />
      <ContactSelect
        ref={picker}
        multiselect={false}
        title={label}
        selectedContact={contact}
        onContactSelect={onSelect}
        onLeave={onLeave}
      />
    </>
  );
}
