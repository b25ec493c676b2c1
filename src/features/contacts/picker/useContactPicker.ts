import { useState } from 'react';
import { useContactsContext } from '@/contexts';
import type { ContactRecord } from '@/core/records/contact';
import { useStableHandler, useWrite } from '@/core/requests';

/** The wait before the picker closes, so that the user can see the tick. */
const CLOSE_DELAY_MS = 150;

export interface ContactChoice {
  /** @default true */
  multiselect?: boolean;
  /** For a single choice. */
  selectedContact?: ContactRecord | null;
  onContactSelect?: (contact: ContactRecord | null) => void;
  /** For `multiselect`, if the screen keeps the choice. `onContactsSelect` is called at every change. */
  selectedContacts?: ContactRecord[];
  /**
   * For `multiselect`, if the picker keeps the choice until the user confirms it. The choice starts with these ids, and
   * `onContactsSelect` is called on confirming.
   */
  selectedContactIds?: readonly number[];
  onContactsSelect?: (contacts: ContactRecord[]) => void;
  /** Called when the picker opens, but not when it returns from the form of a new contact. */
  onOpen?: () => void;
}

/** Only followed contacts can be chosen: a contact from the address book is followed first. */
export function useContactPicker(choice: ContactChoice) {
  const { multiselect = true, selectedContact, selectedContacts, selectedContactIds } = choice;
  const { serverData, followPhoneContact } = useContactsContext();
  const [shown, setShown] = useState<'picker' | 'form'>();
  const [unconfirmed, setUnconfirmed] = useState<ContactRecord[]>();
  const following = useWrite();

  function currentChoice(): ContactRecord[] {
    if (!multiselect) return selectedContact ? [selectedContact] : [];
    if (!selectedContactIds) return selectedContacts ?? [];
    return unconfirmed ?? (shown ? serverData.filter(({ Id }) => selectedContactIds.includes(Id)) : []);
  }

  const chosen = currentChoice();
  const isContactSelected = (contact: ContactRecord) => chosen.some(({ Id }) => Id === contact.Id);
  const setChosen = (contacts: ContactRecord[]) =>
    selectedContactIds ? setUnconfirmed(contacts) : choice.onContactsSelect?.(contacts);

  function show() {
    choice.onOpen?.();
    setUnconfirmed(undefined);
    setShown('picker');
  }

  function leaveFor(next?: 'form') {
    // Stops waiting for a request to follow a contact. Otherwise, a late answer would add that contact to the next
    // choice, or close the picker after it has been opened again.
    following.cancel();
    setShown(next);
  }
  const hide = () => leaveFor();

  /** Uses `useStableHandler`, so that a call after a request adds to the latest choice, and not to an old one. */
  const add = useStableHandler((contact: ContactRecord) => {
    if (isContactSelected(contact) || (selectedContactIds && !shown)) return;
    if (multiselect) setChosen([...chosen, contact]);
    else choice.onContactSelect?.(contact);
  });

  function remove(contact: ContactRecord) {
    if (multiselect) return setChosen(chosen.filter(({ Id }) => Id !== contact.Id));
    choice.onContactSelect?.(null);
    hide();
  }

  function choose(contact: ContactRecord | null) {
    if (!contact) return;
    add(contact);
    if (!multiselect) setTimeout(hide, CLOSE_DELAY_MS);
  }

  function press(row: ContactRecord) {
    if (multiselect && isContactSelected(row)) remove(row);
    else if (row.Id > 0) choose(row);
    else void following.run(() => followPhoneContact(row), { onDone: choose });
  }

  function confirm() {
    choice.onContactsSelect?.(chosen);
    hide();
  }

  function refreshAndSelectContact(contact: ContactRecord) {
    if (!(multiselect ? choice.onContactsSelect : choice.onContactSelect)) return;
    add(contact);
    setShown('picker');
  }

  return {
    shown,
    show,
    hide,
    openForm: () => leaveFor('form'),
    closeForm: () => setShown((current) => (current === 'form' ? undefined : current)),
    isBusy: following.isBusy,
    chosen,
    press,
    remove,
    confirm,
    refreshAndSelectContact,
  };
}
