import { withDeadline } from '@/core/http';
import type { ContactRecord } from '@/core/records/contact';
import { addressBook } from '@/platform/addressBook';
import type { DeviceContact } from '@/platform/addressBook/interface';
import { createTaskQueue } from '@/platform/taskQueue';
import { addContacts, deleteContacts, fetchFollowedContacts, getContactDetail, putContact } from './api';
import {
  type ChunkedSyncResult,
  chunkArray,
  errorText,
  type FollowChanges,
  type SyncProgress,
  sendInChunks,
} from './chunkedSync';
import { contactOfEntry, entryEditFor, isEntryOf, newEntryOf } from './deviceEntries';
import { doContactsMatchByPhone, findContactMatches } from './matching';
import { createNoteMerge, mergeTypes } from './merging';
import { completeContact, contactKey, newContactRecord } from './records';

export type ContactOperationResult = { success: true; contact: ContactRecord } | { success: false; error: string };

/** What the user can change of a contact. */
export type ContactChanges = Partial<
  Pick<ContactRecord, 'Name' | 'Surname' | 'Phone1' | 'Phone2' | 'Email' | 'Note' | 'Types'>
>;

export interface ContactServiceConfig {
  userId: string;
  /** Aborted when the user signs out or withdraws the permission for the address book. */
  signal: AbortSignal;
  /** Whether the address-book entry belongs to a followed contact other than `contact`. */
  isEntryOfAnother(recordId: string, contact: ContactRecord): boolean;
  /** Called when a contact was created, changed or deleted at the service. */
  onContactCreated(contact: ContactRecord): void;
  onContactUpdated(contact: ContactRecord): void;
  onContactDeleted(contactId: number): void;
  /** Called with a followed contact that was just read from the service. */
  onContactRead(contact: ContactRecord): void;
  /**
   * Called when an entry of the address book was written. `contact` is missing if the entry is gone or has no number.
   */
  onEntryChanged(recordId: string, contact: ContactRecord | undefined): void;
  /**
   * Called when a contact's entry is not in the address book: it was deleted outside the app, merged into another, or
   * never on this phone.
   */
  onEntryMissing(recordId: string): void;
}

/** The write operations, each with its name in the error messages. */
const writes = {
  createContact: 'Create',
  updateContact: 'Update',
  deleteContact: 'Delete',
  followPhoneContact: 'Follow',
  syncContactRecordId: 'Sync',
};

/**
 * How long an operation may take. Even a slow network needs less. A longer limit would be a nuisance, since the next
 * change of the same contact waits until the operation has ended.
 */
const LONGEST_MS = 30_000;

const keyOf = (Id: number) => contactKey(completeContact({ Id }));

/** Runs an operation with a signal that is aborted once the operation has ended or one of `signals` is aborted. */
async function endedBy<Result>(
  signals: readonly AbortSignal[],
  operation: (signal: AbortSignal) => Promise<Result>,
): Promise<Result> {
  const call = new AbortController();
  const end = () => call.abort();
  if (signals.some(({ aborted }) => aborted)) end();
  for (const signal of signals) signal.addEventListener('abort', end);
  try {
    return await operation(call.signal);
  } finally {
    end();
    for (const signal of signals) signal.removeEventListener('abort', end);
  }
}

/**
 * Reads and writes one user's contacts, on the service and in the address book. No operation throws or shows anything.
 */
export class ContactService {
  private readonly inFlight = new Set<string>();
  private readonly queues = new Map<string, ReturnType<typeof createTaskQueue>>();
  /** The address-book entry of the contact created last, until the service has accepted that contact. */
  private unaccepted?: { fields: string; recordId: string };
  private readonly mergeNote = createNoteMerge();

  constructor(private readonly config: ContactServiceConfig) {}

  /** Null when the read failed. */
  fetchServerContacts(signal = this.config.signal): Promise<ContactRecord[] | null> {
    return fetchFollowedContacts(this.config.userId, signal).catch((error) =>
      this.handleError(error, 'fetchServerContacts'),
    );
  }

  /** Null when the read failed. */
  fetchPhoneContacts(): Promise<ContactRecord[] | null> {
    return withDeadline(addressBook.getAll(), LONGEST_MS)
      .then((entries) => entries.flatMap((entry) => this.asContact(entry) ?? []))
      .catch((error) => this.handleError(error, 'fetchPhoneContacts'));
  }

  /** Reads a followed contact from the service, after the changes that are under way. Null when the read failed. */
  readContact(contactId: number): Promise<ContactRecord | null> {
    return this.inTurn(keyOf(contactId), (signal) => this.latest(contactId, signal)).catch((error) =>
      this.handleError(error, 'readContact'),
    );
  }

  /**
   * Creates the address-book entry first, which stays even if the service refuses the contact. If the entry cannot be
   * created, the contact is created without one.
   */
  createContact(form: ContactRecord) {
    return this.write('createContact', () =>
      this.alone('create', async (signal) => {
        const RecordId = await this.addEntry(form, signal).catch((error) => {
          console.error('❌ ContactService: Phone save failed:', error);
          return undefined;
        });
        if (RecordId) await this.reportEntry(RecordId);
        const created = await this.follow({ ...form, RecordId, PropertyCount: 0, AlertCount: 0 }, signal);
        this.unaccepted = undefined;
        return created;
      }),
    );
  }

  /**
   * Applies the changes to the contact as it is now: another device, or a change just made here, may have given the
   * other fields new values, or have added to the types or the note. `opened` is the contact that the user saw. If that
   * contact is not followed, only its address-book entry is written. `silent` requests show no message when the network
   * fails.
   */
  updateContact(opened: ContactRecord, changes: ContactChanges, { silent = false } = {}) {
    return this.write('updateContact', () =>
      this.inTurn(contactKey(opened), async (signal) => {
        const latest = opened.Id > 0 ? await this.latest(opened.Id, signal, silent) : opened;
        const entry =
          (await this.entryOf(opened, latest.RecordId, signal)) ??
          (await this.entryOf(opened, opened.RecordId, signal));
        const edit = entry && entryEditFor(entry, opened, { ...opened, ...changes });
        if (entry && edit) {
          await addressBook.update(entry.recordID, edit);
          await this.reportEntry(entry.recordID);
        }
        const edited = { ...latest, ...changes };
        if (changes.Types) edited.Types = mergeTypes(latest.Types, opened.Types, changes.Types);
        if (changes.Note !== undefined) edited.Note = this.mergeNote(opened.Id, latest.Note, opened.Note, changes.Note);
        if (opened.Id > 0) return this.put(edited, signal, silent);
        if (!entry) throw new Error('The address book no longer has this contact.');
        return edited;
      }),
    );
  }

  /** `deleteOnServer` alone unfollows, `recordId` alone deletes the entry, and both delete the contact everywhere. */
  deleteContact(contact: ContactRecord, deleteOnServer: boolean, recordId?: string) {
    return this.write('deleteContact', () =>
      this.inTurn(contactKey(contact), async (signal) => {
        const entry = await this.entryOf(contact, recordId, signal);
        // A contact and its duplicate can share one entry. When one of them is deleted, the other keeps the entry.
        const isShared = entry !== null && this.config.isEntryOfAnother(entry.recordID, contact);
        if (deleteOnServer && contact.Id > 0) {
          await this.unfollow(contact.Id, signal);
          this.config.onContactDeleted(contact.Id);
        } else if (isShared) {
          throw new Error('A followed contact stands for this entry.');
        }
        if (entry && !isShared) {
          await addressBook.remove(entry.recordID);
          this.config.onEntryChanged(entry.recordID, undefined);
        }
        return contact;
      }),
    );
  }

  followPhoneContact(contact: ContactRecord) {
    return this.write('followPhoneContact', () =>
      this.alone(`follow_${contactKey(contact)}`, (signal) => this.follow(contact, signal)),
    );
  }

  /**
   * Tells the service which address-book entry on this phone belongs to a followed contact. Fails if the entry is not
   * that contact's.
   */
  syncContactRecordId(contactId: number, RecordId: string) {
    return this.write('syncContactRecordId', () =>
      this.inTurn(keyOf(contactId), async (signal) => {
        const contact = await this.latest(contactId, signal);
        if (!(await this.entryOf(contact, RecordId, signal))) throw new Error('This is no entry of the contact.');
        return this.put({ ...contact, RecordId }, signal);
      }),
    );
  }

  /** Calls none of the `onContact…` functions, so the caller has to read the followed contacts again afterwards. */
  async performChunkedSync(
    changes: FollowChanges,
    onProgress: SyncProgress,
    cancelled = this.config.signal,
  ): Promise<ChunkedSyncResult> {
    const key = 'performChunkedSync';
    if (this.inFlight.has(key)) return { success: false, errors: ['Chunked sync operation already in progress'] };
    this.inFlight.add(key);
    const { userId, signal } = this.config;
    const send = (either: AbortSignal) => sendInChunks(changes, userId, onProgress, either);
    return endedBy([signal, cancelled], send).finally(() => this.inFlight.delete(key));
  }

  findDuplicateContacts = findContactMatches;
  contactsMatch = doContactsMatchByPhone;
  chunkArray = chunkArray;

  /**
   * Creates the address-book entry of a new contact. If the same form is saved again after a failure, the entry from
   * the first attempt is used, so that the address book gets no duplicates.
   */
  private async addEntry(form: ContactRecord, signal: AbortSignal): Promise<string> {
    const entry = newEntryOf(form);
    const fields = JSON.stringify(entry);
    const earlier =
      this.unaccepted?.fields === fields ? await this.entryOf(form, this.unaccepted.recordId, signal) : null;
    const recordId = earlier?.recordID ?? (await addressBook.add(entry));
    this.unaccepted = { fields, recordId };
    return recordId;
  }

  private async follow(contact: ContactRecord, signal: AbortSignal): Promise<ContactRecord> {
    const record = newContactRecord(contact, this.config.userId);
    const followed = { ...record, Id: await addContacts([record], signal), Following: true };
    this.config.onContactCreated(followed);
    return followed;
  }

  /**
   * An error is ignored if the service no longer has the contact: another phone has unfollowed it, or an earlier
   * attempt succeeded and only its answer was lost.
   */
  private async unfollow(id: number, signal: AbortSignal): Promise<void> {
    try {
      await deleteContacts(this.config.userId, [id], signal);
    } catch (error) {
      const followed = await this.fetchServerContacts(signal);
      if (!followed || followed.some(({ Id }) => Id === id)) throw error;
    }
  }

  private async latest(contactId: number, signal: AbortSignal, silent?: boolean): Promise<ContactRecord> {
    const contact = await getContactDetail(contactId, signal, silent);
    if (!contact) throw new Error('The contact could not be read.');
    this.config.onContactRead(contact);
    return contact;
  }

  private async put(contact: ContactRecord, signal: AbortSignal, silent?: boolean): Promise<ContactRecord> {
    const sent = { ...contact, UserId: this.config.userId };
    await putContact(sent, signal, silent);
    this.config.onContactUpdated(sent);
    return sent;
  }

  private async entryOf(contact: ContactRecord, recordId: string | undefined, signal: AbortSignal) {
    if (!recordId) return null;
    const entry = await addressBook.getById(recordId);
    if (signal.aborted) throw new Error('The address book has answered too late.');
    if (!entry) this.config.onEntryMissing(recordId);
    return entry && isEntryOf(entry, contact) ? entry : null;
  }

  private asContact(entry: DeviceContact) {
    return contactOfEntry(entry, this.config.userId, new Date().toISOString());
  }

  /** Reads an entry that was just written, and reports it. If it cannot be read, the write has still succeeded. */
  private async reportEntry(recordId: string) {
    const entry = await addressBook.getById(recordId).catch(() => null);
    if (entry) this.config.onEntryChanged(recordId, this.asContact(entry));
  }

  /** Gives up an operation that takes too long. Its signal is aborted, so a late answer has no effect. */
  private inTime<Result>(operation: (signal: AbortSignal) => Promise<Result>): Promise<Result> {
    return endedBy([this.config.signal], (signal) => withDeadline(operation(signal), LONGEST_MS));
  }

  /** Runs the operations on one contact one after another. */
  private inTurn<Result>(key: string, operation: (signal: AbortSignal) => Promise<Result>): Promise<Result> {
    const queue = this.queues.get(key) ?? createTaskQueue();
    this.queues.set(key, queue);
    return queue(() => this.inTime(operation));
  }

  /** Returns `undefined` at once while an operation with the same key is still running. */
  private async alone<Result>(
    key: string,
    operation: (signal: AbortSignal) => Promise<Result>,
  ): Promise<Result | undefined> {
    if (this.inFlight.has(key)) return undefined;
    this.inFlight.add(key);
    return this.inTime(operation).finally(() => this.inFlight.delete(key));
  }

  private async write(
    name: keyof typeof writes,
    operation: () => Promise<ContactRecord | undefined>,
  ): Promise<ContactOperationResult> {
    try {
      const contact = await operation();
      if (contact) return { success: true, contact };
      return { success: false, error: `${writes[name]} operation already in progress` };
    } catch (error) {
      this.handleError(error, name);
      return { success: false, error: errorText(error) };
    }
  }

  private handleError(error: unknown, operation: string): null {
    // An operation that was stopped by a sign-out has not failed, so it is not logged.
    if (!this.config.signal.aborted) console.error(`❌ ContactService: ${operation} failed:`, error);
    return null;
  }
}

export const createContactService = (config: ContactServiceConfig) => new ContactService(config);
