import type { ContactRecord } from '@/core/records/contact';
import { type ContactService, createContactService } from '@/services/contacts';
import { type Environment, emptyLists } from './contactsState';

/** One user's lists, from the moment that they may be read until the user or the permission goes. */
export interface Book {
  userId: string;
  service: ContactService;
  /** The first read of the followed contacts has ended. */
  whenRead: Promise<void>;
  /** The last read of the followed contacts to end has succeeded. A list held through a failure may lack some. */
  isUpToDate(): boolean;
  /** Whether the book is up to date, after one more read if it was not. */
  knowsFollowed(): Promise<boolean>;
  refreshServerContacts(): Promise<void>;
  refreshPhoneContacts(): Promise<void>;
  /** Empties the lists. Whatever is still under way changes nothing. */
  close(): void;
}

type ListName = 'serverData' | 'phoneContacts';

/** Starts reading both lists at once. */
export function openBook({ get, set }: Environment, userId: string, onHasFollowed: () => void): Book {
  const lifetime = new AbortController();
  const { signal } = lifetime;

  function change(name: ListName, update: (contacts: ContactRecord[]) => ContactRecord[]) {
    if (!signal.aborted) set({ [name]: update(get()[name]) });
  }

  let isUpToDate = false;

  /** A read that fails keeps the list, and so does one that a later read has overtaken. */
  function reader(name: ListName, read: () => Promise<ContactRecord[] | null>) {
    let latest = 0;
    return async () => {
      const turn = ++latest;
      set({ [`${name}Loading`]: true, [`${name}Failed`]: false });
      const contacts = await read();
      if (turn !== latest || signal.aborted) return;
      set({ [name]: contacts ?? get()[name], [`${name}Loading`]: false, [`${name}Failed`]: !contacts });
      if (name !== 'serverData') return;
      isUpToDate = contacts !== null;
      if (isUpToDate) set({ isServerDataKnown: true });
    };
  }

  const service = createContactService({
    userId,
    signal,
    onContactCreated: (contact) =>
      change('serverData', (all) => [...all.filter(({ Id }) => Id !== contact.Id), contact]),
    onContactUpdated: (contact) =>
      change('serverData', (all) => all.map((old) => (old.Id === contact.Id ? contact : old))),
    onContactDeleted: (id) => change('serverData', (all) => all.filter(({ Id }) => Id !== id)),
    onEntryChanged: (recordId, contact) =>
      change('phoneContacts', (all) => [
        ...all.filter(({ RecordId }) => RecordId !== recordId),
        ...(contact ? [contact] : []),
      ]),
  });

  const refreshServerContacts = reader('serverData', async () => {
    const contacts = await service.fetchServerContacts();
    if (contacts?.length && !signal.aborted) onHasFollowed();
    return contacts;
  });
  const refreshPhoneContacts = reader('phoneContacts', () => service.fetchPhoneContacts());

  const whenRead = refreshServerContacts();
  void refreshPhoneContacts();

  async function knowsFollowed() {
    await whenRead;
    if (!isUpToDate && !signal.aborted) await refreshServerContacts();
    return isUpToDate && !signal.aborted;
  }

  function close() {
    lifetime.abort();
    set(emptyLists);
  }

  return {
    userId,
    service,
    whenRead,
    isUpToDate: () => isUpToDate,
    knowsFollowed,
    refreshServerContacts,
    refreshPhoneContacts,
    close,
  };
}
