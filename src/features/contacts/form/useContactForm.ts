import { useState } from 'react';
import { useContactsContext, useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { showMessage } from '@/core/messages';
import type { ContactRecord } from '@/core/records/contact';
import { dialogs } from '@/platform/dialogs';
import { completeContact } from '@/services/contacts';
import { objectionTo } from './contactForm';

export interface ContactFormProps {
  /** The contact to edit. Without one, the form creates a contact. */
  initialContactForm?: ContactRecord | null;
  onSave?: (contact: ContactRecord) => void;
  onDelete?: () => void;
  onClose: () => void;
}

export function useContactForm({ initialContactForm: contact, onSave, onDelete, onClose }: ContactFormProps) {
  const { t } = useLanguageContext();
  const { theme } = useThemeContext();
  const UserId = useUserContext().user?.information.id.value ?? '';
  const { createNewContact, updateExistingContact, deleteContact } = useContactsContext();
  const [form, setForm] = useState(contact ?? completeContact({}));
  const [isBusy, setIsBusy] = useState(false);

  const change = (fields: Partial<ContactRecord>) => setForm((current) => ({ ...current, ...fields }));

  async function send(record: ContactRecord): Promise<ContactRecord | null> {
    if (!contact) return createNewContact(record);
    return (await updateExistingContact(record, contact)) ? record : null;
  }

  async function save() {
    const objection = objectionTo(form);
    if (objection) return showMessage({ message: t.locale[objection], type: 'danger' });

    setIsBusy(true);
    const saved = await send({ ...form, UserId });
    setIsBusy(false);
    if (!saved) return showMessage({ message: t.locale.error_saving_contact, type: 'danger' });
    onSave?.(saved);
    onClose();
  }

  async function remove(record: ContactRecord) {
    setIsBusy(true);
    const isDeleted = await deleteContact(record, record.Following, record.RecordId);
    setIsBusy(false);
    if (!isDeleted) return;
    onClose();
    onDelete?.();
  }

  function confirmDelete() {
    if (!contact || !(contact.Id || contact.RecordId)) return;
    dialogs.alert(
      t.locale.confirm_delete,
      t.locale.contact_delete_warning,
      [
        { text: t.locale.Cancel, style: 'cancel' },
        { text: t.locale.delete, style: 'destructive', onPress: () => void remove(contact) },
      ],
      { userInterfaceStyle: theme },
    );
  }

  return { form, change, isBusy, save, confirmDelete };
}
