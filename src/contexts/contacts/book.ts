import type { ContactRecord } from '@/core/records/contact';
import { type ContactService, createContactService } from '@/services/contacts';
import { type Environment, emptyLists } from './contactsState';

/** One user's lists, from the moment that they may be read until the user or the permission goes. */
export interface Book {
  userId: string;
  service: ContactService;
  /** The first read of the followed contacts has ended. */
  whenRead: Promise<unknown>;
  /** Nobody is followed whom the list lacks: its last read succeeded, and every contact sent since was confirmed. */
  isUpToDate(): boolean;
  /** Whether the book is up to date, after one more read if it was not. */
  knowsFollowed(): Promise<boolean>;
  /** These two answer whether they brought the list. */
  refreshServerContacts(): Promise<boolean>;
  refreshPhoneContacts(): Promise<boolean>;
  /** Empties the lists. Whatever is still under way changes nothing. */
  close(): void;
}

type ListName = 'serverData' | 'phoneContacts';

/** Starts reading both lists at once. */
export function openBook({ get, set }: Environment, userId: string, onHasFollowed: () => void): Book {
  const lifetime = new AbortController();
  const { signal } = lifetime;

  const changeCounts = { serverData: 0, phoneContacts: 0 };

  function change(name: ListName, update: (contacts: ContactRecord[]) => ContactRecord[]) {
    changeCounts[name]++;
    if (!signal.aborted) set({ [name]: update(get()[name]) });
  }

  let hasReadFollowed = false;
  /** Until the list has been read right before the next follow: the service may be slow to store what it was sent. */
  let isFollowInDoubt = false;
  const isUpToDate = () => hasReadFollowed && !isFollowInDoubt;

  /** A read that fails keeps the list, and so does one that a later read has overtaken. */
  function reader(name: ListName, read: () => Promise<ContactRecord[] | null>) {
    let latest = 0;
    return async () => {
      const turn = ++latest;
      set({ [`${name}Loading`]: true, [`${name}Failed`]: false });
      const isWanted = () => turn === latest && !signal.aborted;
      let contacts: ContactRecord[] | null;
      let countBefore: number;
      // An answer may lack what was written while it was on its way.
      do {
        countBefore = changeCounts[name];
        contacts = await read();
      } while (isWanted() && countBefore !== changeCounts[name]);
      if (!isWanted()) return false;
      set({ [name]: contacts ?? get()[name], [`${name}Loading`]: false, [`${name}Failed`]: !contacts });
      if (name === 'serverData') {
        hasReadFollowed = contacts !== null;
        if (hasReadFollowed) set({ isServerDataKnown: true });
      }
      return contacts !== null;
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
    onUnconfirmedFollow: () => {
      isFollowInDoubt = true;
    },
    onEntryChanged: (recordId, contact) =>
      change('phoneContacts', (all) => [
        ...all.filter(({ RecordId }) => RecordId !== recordId),
        ...(contact ? [contact] : []),
      ]),
    onEntryMissing(recordId) {
      if (get().phoneContacts.some(({ RecordId }) => RecordId === recordId)) void refreshPhoneContacts();
    },
  });

  const refreshPhoneContacts = reader('phoneContacts', () => service.fetchPhoneContacts());
  const refreshServerContacts = reader('serverData', async () => {
    const contacts = await service.fetchServerContacts();
    if (contacts?.length && !signal.aborted) onHasFollowed();
    return contacts;
  });

  const whenRead = refreshServerContacts();
  void refreshPhoneContacts();

  async function knowsFollowed() {
    await whenRead;
    if (!isUpToDate() && !signal.aborted) {
      const isRead = await refreshServerContacts();
      isFollowInDoubt &&= !isRead;
    }
    return isUpToDate() && !signal.aborted;
  }

  function close() {
    lifetime.abort();
    set(emptyLists);
  }

  return {
    userId,
    service,
    whenRead,
    isUpToDate,
    knowsFollowed,
    refreshServerContacts,
    refreshPhoneContacts,
    close,
  };
}
