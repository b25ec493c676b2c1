import { showMessage } from '@/core/messages';
import { navigateToTab } from '@/core/navigation';
import type { ContactRecord, ReceivedContact } from '@/core/records/contact';
import { fillPlaceholders } from '@/locales';
import { dialogs } from '@/platform/dialogs';
import { haptics } from '@/platform/haptics';
import {
  type ChunkedSyncResult,
  type ContactOperationResult,
  type ContactService,
  completeContact,
  type FollowChanges,
  findMatchingContacts,
  getNameOrPhone,
  mergeContactsFromContext,
  type SyncProgress,
  sharesNumberOrName,
} from '@/services/contacts';
import type { Book } from './book';
import type { ContactFormOptions, Environment } from './contactsState';

interface Needs {
  currentBook: () => Book | undefined;
  requestPermissionIfNeeded: () => Promise<boolean>;
  requestConsentIfNeeded: () => Promise<boolean>;
  updateFavoriteContact: (contact: ContactRecord) => Promise<unknown>;
  emptyFavorites: () => Promise<unknown>;
}

/** What the user does with contacts. Each asks for what it needs, tells the user how it went, and never throws. */
export function createOperations({ get, set, appearance }: Environment, needs: Needs) {
  const { currentBook, updateFavoriteContact } = needs;
  const texts = () => appearance().t.locale;
  const followedContact = (id: number) => get().serverData.find(({ Id }) => Id === id);
  const announce = (message: string) => showMessage({ message, type: 'success' });

  async function hasPermission() {
    if (await needs.requestPermissionIfNeeded()) return true;
    showMessage({ message: texts().contacts_permission_required, type: 'warning' });
    return false;
  }

  async function hasConsent() {
    if (await needs.requestConsentIfNeeded()) return true;
    showMessage({ message: texts().consent_required, type: 'warning' });
    return false;
  }

  /** While the followed contacts are unknown everybody looks unfollowed, and a follow could list somebody twice. */
  async function knowsFollowed(failure: string) {
    if (await currentBook()?.knowsFollowed()) return true;
    showMessage({ message: failure, type: 'danger' });
    return false;
  }

  /** The followed contact that stands for an entry of the address book, if the screen did not know of it yet. */
  function followedTwinOf(entry: ContactRecord) {
    if (!entry.RecordId) return undefined;
    const { serverData, phoneContacts } = get();
    return mergeContactsFromContext(serverData, phoneContacts).find(
      (contact) => contact.Following && contact.RecordId === entry.RecordId && sharesNumberOrName(contact, entry),
    );
  }

  /** Null after a failure, and when the user has signed out meanwhile: their favourites must not be stored again. */
  async function carryOut(write: (service: ContactService) => Promise<ContactOperationResult>, failure: string) {
    const book = currentBook();
    const result = book && (await write(book.service));
    if (book !== currentBook()) return null;

    haptics.trigger(result?.success ? 'notificationSuccess' : 'notificationError');
    if (result?.success) return result.contact;
    showMessage({ message: failure, type: 'danger' });
    return null;
  }

  /** The service would refuse a list for somebody who is no longer followed. */
  function dropFromShare(unfollowed: readonly ContactRecord[]) {
    const ids = new Set(unfollowed.map(({ Id }) => Id));
    set({ selectedContactsToShare: get().selectedContactsToShare.filter(({ Id }) => !ids.has(Id)) });
  }

  function askAboutDuplicates(matches: ContactRecord[]) {
    const locale = texts();
    return new Promise<'cancel' | 'useExisting' | 'create'>((resolve) =>
      dialogs.alert(
        locale.contact_already_exists,
        `${locale.contact_phone_matches}: ${matches.map(getNameOrPhone).join(', ')}`,
        [
          { text: locale.Cancel, style: 'cancel', onPress: () => resolve('cancel') },
          { text: locale.contact_follow_existing, onPress: () => resolve('useExisting') },
          { text: locale.contact_create_anyway, onPress: () => resolve('create') },
        ],
        { cancelable: false, userInterfaceStyle: appearance().theme },
      ),
    );
  }

  /** Opens the contact form. Who refuses the permission is led to the directory, where it can be granted. */
  async function createContactWithForm(contact: ContactRecord | null = null, options: ContactFormOptions = {}) {
    if (!(await needs.requestPermissionIfNeeded())) navigateToTab('Assistant', { activeTab: 'contact' });
    else if (await hasConsent()) set({ contactForm: { ...options, contact } });
  }

  return {
    createContactWithForm,
    /** Takes a record as the service sends it. */
    showEditContact: (contact: ReceivedContact) => createContactWithForm(completeContact(contact), { isEditing: true }),

    /** The new contact; or the followed one with the same number, if the user prefers it. */
    async createNewContact(form: ContactRecord): Promise<ContactRecord | null> {
      if (!(await hasPermission()) || !(await hasConsent())) return null;

      if (!(await knowsFollowed(texts().error_saving_contact))) return null;
      const matches = findMatchingContacts([form.Phone1, form.Phone2], get().serverData);
      const choice = matches.length > 0 ? await askAboutDuplicates(matches) : 'create';
      if (choice === 'cancel') return null;
      if (choice === 'useExisting') return matches[0] ?? null;

      const created = await carryOut((service) => service.createContact(form), texts().error_saving_contact);
      if (created) await updateFavoriteContact(created);
      return created;
    },

    /** `original` is the record that the user started from: only what differs from it is written to the address book. */
    async updateExistingContact(contact: ContactRecord, original: ContactRecord): Promise<boolean> {
      if (!(await hasPermission())) return false;

      // An update replaces the whole record, and without the list a screen holds only a favourite's old copy.
      await currentBook()?.whenRead;
      if (contact.Id > 0 && !get().isServerDataKnown) {
        showMessage({ message: texts().error_updating_contact, type: 'danger' });
        return false;
      }

      // A form's copy does not see the links that were made, or the note that saved itself, since it opened.
      const { PropertyCount, AlertCount, Note } = followedContact(contact.Id) ?? contact;
      const edited = { ...contact, PropertyCount, AlertCount, ...(contact.Note === original.Note && { Note }) };
      const update = (service: ContactService) => service.updateContact(edited, original);
      if (!(await carryOut(update, texts().error_updating_contact))) return false;

      await updateFavoriteContact(edited);
      announce(texts().contact_updated_successfully);
      return true;
    },

    /** `deleteOnServer` unfollows the contact. The address book's entry is deleted only when `recordId` is given. */
    async deleteContact(contact: ContactRecord, deleteOnServer: boolean, recordId?: string): Promise<boolean> {
      if (!(await hasPermission())) return false;
      const { error_deleting_contact, contact_deleted_successfully, contact_unfollowed_successfully } = texts();
      const remove = (service: ContactService) => service.deleteContact(contact, deleteOnServer, recordId);
      if (!(await carryOut(remove, error_deleting_contact))) return false;

      if (deleteOnServer) {
        await updateFavoriteContact({ ...contact, Following: false });
        dropFromShare([contact]);
      }
      const unfollowed = fillPlaceholders(contact_unfollowed_successfully, { name: getNameOrPhone(contact) });
      announce(deleteOnServer && !recordId ? unfollowed : contact_deleted_successfully);
      return true;
    },

    /** Copies a contact of the address book to the service, and answers it with its new id. */
    async followPhoneContact(contact: ContactRecord): Promise<ContactRecord | null> {
      if (!currentBook() || !(await hasConsent()) || !(await knowsFollowed(texts().error_following_contact)))
        return null;

      const follow = (service: ContactService) => service.followPhoneContact(contact);
      const followed = followedTwinOf(contact) ?? (await carryOut(follow, texts().error_following_contact));
      if (followed)
        announce(fillPlaceholders(texts().contact_followed_successfully, { name: getNameOrPhone(contact) }));
      return followed;
    },

    /** The list holds every field of a followed contact, so this only waits for the list. Null for any other contact. */
    async fetchContactDetail(contactId: number): Promise<ContactRecord | null> {
      await currentBook()?.whenRead;
      return followedContact(contactId) ?? null;
    },

    /** Tells the service which entry of this device's address book a followed contact is. */
    async syncContactRecordId(contactId: number, recordId: string): Promise<boolean> {
      const contact = followedContact(contactId);
      if (!contact || !recordId.trim()) return false;
      return (await currentBook()?.service.syncContactRecordId(contact, recordId))?.success ?? false;
    },

    /** Follows and unfollows many contacts. It shows nothing, and the caller reads the lists again. */
    async performChunkedSync(changes: FollowChanges, onProgress: SyncProgress): Promise<ChunkedSyncResult> {
      const book = currentBook();
      if (!book) return { success: false, errors: ['ContactService not initialized'] };

      const wasUpToDate = book.isUpToDate();
      if (!(await book.knowsFollowed()))
        return { success: false, errors: ['The followed contacts have not been read'] };

      // The ticks may have been set on a list that did not yet show everybody who is followed.
      const toFollow = wasUpToDate
        ? changes.toFollow
        : mergeContactsFromContext(get().serverData, changes.toFollow).filter(({ Following }) => !Following);
      const result = await book.service.performChunkedSync({ ...changes, toFollow }, onProgress);
      dropFromShare(changes.toUnfollow);
      if (result.success) await needs.emptyFavorites();
      return result;
    },
  };
}
