import type { ContactRecord } from '@/core/records/contact';
import { type ContactService, createContactService, findTwins } from '@/services/contacts';
import { type Environment, emptyLists } from './contactsState';

/** One user's contact lists, until the user signs out or withdraws the contacts permission. */
export interface Book {
  userId: string;
  service: ContactService;
  /**
   * This function and `refreshPhoneContacts` return whether the list was read, by this call or by a later one that
   * overtook it.
   */
  refreshServerContacts(): Promise<boolean>;
  refreshPhoneContacts(): Promise<boolean>;
  /** Empties the lists. Reads that are still under way no longer change them. */
  close(): void;
}

type ListName = 'serverData' | 'phoneContacts';

const ENTRY_FIELDS = ['RecordId', 'Name', 'Surname', 'Phone1', 'Phone2', 'Email'] as const;

/** If a read changes nothing, the held list stays: screens would sort a new list again, which is slow on a phone. */
const isSameBook = (entries: readonly ContactRecord[], held: readonly ContactRecord[]) =>
  entries.length === held.length &&
  entries.every((entry, index) => ENTRY_FIELDS.every((field) => entry[field] === held[index]?.[field]));

/** Immediately starts to read the followed contacts and the address book. */
export function openBook({ get, set }: Environment, userId: string, onHasFollowed: () => void): Book {
  const lifetime = new AbortController();

  const changeCounts = { serverData: 0, phoneContacts: 0 };

  function change(name: ListName, update: (contacts: ContactRecord[]) => ContactRecord[]) {
    changeCounts[name]++;
    if (!lifetime.signal.aborted) set({ [name]: update(get()[name]) });
  }

  /**
   * If a read fails, the list stays. If a later read overtakes an earlier one, both end with the later one's result.
   */
  function reader(name: ListName, read: (signal: AbortSignal) => Promise<ContactRecord[] | null>) {
    let latest = new AbortController();
    let outcome: Promise<boolean>;

    async function load({ signal }: AbortController): Promise<boolean> {
      set({ [`${name}Loading`]: true, [`${name}Failed`]: false });
      let contacts: ContactRecord[] | null;
      let countBefore: number;
      // The answer may lack changes that were made during the read. If there were any, read again.
      do {
        countBefore = changeCounts[name];
        contacts = await read(signal);
      } while (!signal.aborted && countBefore !== changeCounts[name]);
      if (lifetime.signal.aborted) return false;
      if (signal.aborted) return outcome;
      set({ [name]: contacts ?? get()[name], [`${name}Loading`]: false, [`${name}Failed`]: !contacts });
      if (name === 'serverData' && contacts) set({ isServerDataKnown: true });
      return contacts !== null;
    }

    lifetime.signal.addEventListener('abort', () => latest.abort());
    return () => {
      latest.abort();
      latest = new AbortController();
      outcome = load(latest);
      return outcome;
    };
  }

  const withContact = (contact: ContactRecord) => (all: ContactRecord[]) =>
    all.some(({ Id }) => Id === contact.Id)
      ? all.map((held) => (held.Id === contact.Id ? contact : held))
      : [...all, contact];

  const service = createContactService({
    userId,
    signal: lifetime.signal,
    isEntryOfAnother(recordId, { Id }) {
      const others = get().serverData.filter((contact) => contact.Id !== Id);
      return [...findTwins(others, get().phoneContacts).values()].some(({ RecordId }) => RecordId === recordId);
    },
    onContactCreated: (contact) => change('serverData', withContact(contact)),
    onContactUpdated: (contact) => change('serverData', withContact(contact)),
    onContactDeleted: (id) => change('serverData', (all) => all.filter(({ Id }) => Id !== id)),
    // This doesn't count as a change, so a read of the list that is under way is not repeated.
    onContactRead(contact) {
      if (!lifetime.signal.aborted) set({ serverData: withContact(contact)(get().serverData) });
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

  const refreshPhoneContacts = reader('phoneContacts', async () => {
    const entries = await service.fetchPhoneContacts();
    const held = get().phoneContacts;
    return entries && isSameBook(entries, held) ? held : entries;
  });
  const refreshServerContacts = reader('serverData', async (signal) => {
    const contacts = await service.fetchServerContacts(signal);
    if (contacts?.length && !signal.aborted) onHasFollowed();
    return contacts;
  });

  void refreshServerContacts();
  void refreshPhoneContacts();

  function close() {
    lifetime.abort();
    set(emptyLists);
  }

  return { userId, service, refreshServerContacts, refreshPhoneContacts, close };
}
