import { useEffect, useState } from 'react';
import { useContactsContext, useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { showMessage } from '@/core/messages';
import { watchFront } from '@/core/navigation';
import type { ContactRecord } from '@/core/records/contact';
import { type Step, useWrite } from '@/core/requests';
import { dialogs } from '@/platform/dialogs';
import { completeContact, contactKey } from '@/services/contacts';
import { changesSince, objectionTo } from './contactForm';

export interface ContactFormProps {
  /** The contact to edit. Without one, the form creates a contact. */
  initialContactForm?: ContactRecord | null;
  onSave?: (contact: ContactRecord) => void;
  /** Called after `onSave`, to open what comes next. It is not called if the user has gone on to something else. */
  leadOn?: (contact: ContactRecord) => void;
  onDelete?: () => void;
  onClose: () => void;
}

export function useContactForm({ initialContactForm, onSave, leadOn, onDelete, onClose }: ContactFormProps) {
  const { t } = useLanguageContext();
  const { theme } = useThemeContext();
  const UserId = useUserContext().user?.information.id.value ?? '';
  const { serverData, createNewContact, updateExistingContact, deleteContact, unsavedForms, setUnsavedForm } =
    useContactsContext();
  /** The contact as it was when the form was opened. Its record may change while the form is open. */
  const [contact] = useState(initialContactForm);
  const key = contact ? contactKey(contact) : 'new';
  const [form, setForm] = useState(() => ({
    ...(contact ?? completeContact({ UserId })),
    ...unsavedForms[key],
  }));
  useEffect(() => setUnsavedForm(key, undefined), [key, setUnsavedForm]);
  const { isBusy, run } = useWrite();

  const change = (fields: Partial<ContactRecord>) => setForm((current) => ({ ...current, ...fields }));

  /**
   * Saves the contact. Resolves to `null` if the user has cancelled the creation of a new contact, or has already been
   * told that it failed.
   */
  async function send(left: AbortSignal, step: Step) {
    const isInFront = watchFront();
    const changes = contact ? changesSince(contact, form) : form;
    const isUpdated = contact && (await updateExistingContact(contact, changes));
    const saved = contact ? isUpdated && form : await createNewContact(form, () => !left.aborted && isInFront());
    if (!saved && left.aborted) await step(async () => setUnsavedForm(key, changes));
    // An earlier save may have failed after this form was opened, and kept its changes for the next opening. This save
    // is newer, so those changes are dropped.
    if (isUpdated) setUnsavedForm(key, undefined);
    if (isUpdated === false) throw new Error('The contact was not updated.');
    return saved;
  }

  async function save() {
    const objection = objectionTo(form, contact);
    if (objection) return showMessage({ message: t.locale[objection], type: 'danger' });

    await run(send, {
      failureMessage: t.locale.error_saving_contact,
      onDone(saved) {
        if (!saved) return;
        onSave?.(saved);
        onClose();
      },
      leadOn: (saved) => saved && leadOn?.(saved),
    });
  }

  function remove(opened: ContactRecord) {
    // The contact may have been linked to its address book entry after the form was opened.
    const record = serverData.find(({ Id }) => Id === opened.Id) ?? opened;
    return run(() => deleteContact(record, record.Following, record.RecordId ?? opened.RecordId), {
      onDone(isDeleted) {
        if (!isDeleted) return;
        onClose();
        onDelete?.();
      },
    });
  }

  function confirmDelete() {
    if (!contact || !(contact.Id || contact.RecordId)) return;
    const { contact_delete_warning, contact_unfollow_warning } = t.locale;
    dialogs.alert(
      t.locale.confirm_delete,
      contact.Following ? `${contact_delete_warning}\n\n${contact_unfollow_warning}` : contact_delete_warning,
      [
        { text: t.locale.Cancel, style: 'cancel' },
        { text: t.locale.delete, style: 'destructive', onPress: () => void remove(contact) },
      ],
      { userInterfaceStyle: theme },
    );
  }

  return { form, change, isBusy, save, confirmDelete };
}
