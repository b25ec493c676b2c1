import { showMessage } from '@/core/messages';
import { navigate, navigateToTab } from '@/core/navigation';
import type { ContactRecord, ReceivedContact } from '@/core/records/contact';
import { fillPlaceholders } from '@/locales';
import { ask } from '@/platform/dialogs/ask';
import { haptics } from '@/platform/haptics';
import {
  type ChunkedSyncResult,
  type ContactChanges,
  type ContactOperationResult,
  type ContactService,
  completeContact,
  type FollowChanges,
  findMatchingContacts,
  findTwins,
  getNameOrPhone,
  type SyncProgress,
} from '@/services/contacts';
import { keepNote } from '@/services/unsentNotes';
import type { Book } from './book';
import type { ContactDraft, ContactFormOptions, Environment } from './contactsState';

interface Needs {
  isSignedIn: () => boolean;
  currentBook: () => Book | undefined;
  requestPermissionIfNeeded: () => Promise<boolean>;
  requestConsentIfNeeded: () => Promise<boolean>;
  updateFavoriteContact: (contact: ContactRecord) => Promise<unknown>;
  changeContactDraft: (id: number, change: (draft: ContactDraft) => ContactDraft) => void;
  emptyFavorites: () => Promise<unknown>;
}

/** The user's actions on contacts. Each asks for the access it needs, tells the user how it went, and never throws. */
export function createOperations({ get, set, appearance }: Environment, needs: Needs) {
  const { currentBook, updateFavoriteContact } = needs;
  const texts = () => appearance().t.locale;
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

  /**
   * Reads lists again before a step that needs the latest ones: an app stays in memory for days, while other devices
   * follow contacts and other apps write the address book.
   */
  async function hasRead(lists: ('refreshServerContacts' | 'refreshPhoneContacts')[], failure: string) {
    const book = currentBook();
    const reads = await Promise.all(lists.map((read) => book?.[read]()));
    if (reads.every(Boolean)) return true;
    if (book === currentBook()) showMessage({ message: failure, type: 'danger' });
    return false;
  }

  /** Reads the followed contacts again, so that the user doesn't follow the same person twice. */
  const knowsFollowed = (failure: string) => hasRead(['refreshServerContacts'], failure);

  /** Returns the followed contacts that match an entry of the address book, with the entry's id as the key. */
  function followedTwins() {
    const twins = [...findTwins(get().serverData, get().phoneContacts)];
    return new Map(twins.map(([contact, { RecordId }]) => [RecordId, { ...contact, RecordId }]));
  }

  /**
   * Returns null after a failure or a sign-out. The caller may store the returned contact as a favourite, which after
   * a sign-out would pass to the next user.
   */
  async function carryOut(write: (service: ContactService) => Promise<ContactOperationResult>, failure: string) {
    const book = currentBook();
    const result = book && (await write(book.service));
    if (book !== currentBook()) return null;

    haptics.trigger(result?.success ? 'notificationSuccess' : 'notificationError');
    if (result?.success) return result.contact;
    showMessage({ message: failure, type: 'danger' });
    return null;
  }

  /** If the user has left the form, they would no longer expect a question, so this only shows a message. */
  function askAboutDuplicates(matches: ContactRecord[], isInFront: () => boolean) {
    const locale = texts();
    const message = `${locale.contact_phone_matches}: ${matches.map(getNameOrPhone).join(', ')}`;
    if (!isInFront()) return showMessage({ message, type: 'warning' });
    return ask<'cancel' | 'useExisting' | 'create'>(
      locale.contact_already_exists,
      message,
      [
        { text: locale.Cancel, style: 'cancel', answer: 'cancel' },
        { text: locale.contact_follow_existing, answer: 'useExisting' },
        { text: locale.contact_create_anyway, answer: 'create' },
      ],
      { cancelable: false, userInterfaceStyle: appearance().theme },
    );
  }

  /**
   * Opens the contact form, or the sign-in for a visitor. A user who refuses the permission is led to the directory,
   * where they can grant it.
   */
  async function createContactWithForm(contact: ContactRecord | null = null, options: ContactFormOptions = {}) {
    if (!needs.isSignedIn()) navigate('Login');
    else if (!(await needs.requestPermissionIfNeeded())) navigateToTab('Assistant', { activeTab: 'contact' });
    else if (await hasConsent()) set({ contactForm: { ...options, contact } });
  }

  return {
    createContactWithForm,
    /** Opens the form to edit a contact. The service's record can be passed as it is, even if it lacks fields. */
    showEditContact: (contact: ReceivedContact) => createContactWithForm(completeContact(contact), { isEditing: true }),

    /** Returns the new contact, or the followed one with the same number if the user prefers that. */
    async createNewContact(form: ContactRecord, isInFront = () => true): Promise<ContactRecord | null> {
      if (!(await hasPermission()) || !(await hasConsent())) return null;

      if (!(await knowsFollowed(texts().error_saving_contact))) return null;
      const book = currentBook();
      const matches = findMatchingContacts([form.Phone1, form.Phone2], get().serverData);
      const choice = matches.length > 0 ? await askAboutDuplicates(matches, isInFront) : 'create';
      if (!choice || choice === 'cancel' || book !== currentBook()) return null;
      if (choice === 'useExisting') return matches[0] ?? null;

      const created = await carryOut((service) => service.createContact(form), texts().error_saving_contact);
      if (created) await updateFavoriteContact(created);
      return created;
    },

    /**
     * `opened` is the contact as the user saw it, with the note that they started from. Fields that `changes` leaves
     * out keep their latest value.
     */
    async updateExistingContact(opened: ContactRecord, changes: ContactChanges): Promise<boolean> {
      if (!(await hasPermission())) return false;
      // A page that closes because of a sign-out still tries to save its note.
      if (!currentBook()) return false;
      const { Note } = changes;
      if (Note !== undefined) keepNote(`contact ${opened.Id}`, { text: Note, base: opened.Note });
      const update = (service: ContactService) => service.updateContact(opened, changes);
      const updated = await carryOut(update, texts().error_updating_contact);
      if (!updated) return false;

      // Text that was typed during the save is now based on the note that was saved.
      if (Note !== undefined) needs.changeContactDraft(opened.Id, () => ({ noteBase: Note }));
      await updateFavoriteContact(updated);
      announce(texts().contact_updated_successfully);
      return true;
    },

    /** `deleteOnServer` unfollows the contact. The address book's entry is deleted only when `recordId` is given. */
    async deleteContact(contact: ContactRecord, deleteOnServer: boolean, recordId?: string): Promise<boolean> {
      if (!(await hasPermission())) return false;
      const { error_deleting_contact, contact_deleted_successfully, contact_unfollowed_successfully } = texts();
      // An entry can't be restored, and must stay if another followed contact shares it. So read the lists first.
      const isForGood = deleteOnServer && recordId;
      if (isForGood && !(await hasRead(['refreshServerContacts', 'refreshPhoneContacts'], error_deleting_contact)))
        return false;
      const remove = (service: ContactService) => service.deleteContact(contact, deleteOnServer, recordId);
      if (!(await carryOut(remove, error_deleting_contact))) return false;

      if (deleteOnServer) {
        await updateFavoriteContact({ ...contact, Following: false });
        needs.changeContactDraft(contact.Id, () => ({ Note: undefined, Types: undefined }));
      }
      const unfollowed = fillPlaceholders(contact_unfollowed_successfully, { name: getNameOrPhone(contact) });
      announce(deleteOnServer && !recordId ? unfollowed : contact_deleted_successfully);
      return true;
    },

    /** Copies a contact of the address book to the service, and returns it with its new id. */
    async followPhoneContact(contact: ContactRecord): Promise<ContactRecord | null> {
      if (!currentBook() || !(await hasConsent()) || !(await knowsFollowed(texts().error_following_contact)))
        return null;

      const follow = (service: ContactService) => service.followPhoneContact(contact);
      const followed =
        followedTwins().get(contact.RecordId) ?? (await carryOut(follow, texts().error_following_contact));
      if (followed)
        announce(fillPlaceholders(texts().contact_followed_successfully, { name: getNameOrPhone(contact) }));
      return followed;
    },

    /**
     * Follows and unfollows many contacts. Shows no messages, and leaves it to the caller to read the lists again
     * afterwards. Cancelling does not undo the changes that have already been sent.
     */
    async performChunkedSync(
      changes: FollowChanges,
      onProgress: SyncProgress,
      cancelled?: AbortSignal,
    ): Promise<ChunkedSyncResult> {
      const book = currentBook();
      if (!book) return { success: false, errors: ['ContactService not initialized'] };

      if (!(await book.refreshServerContacts()))
        return { success: false, errors: ['The followed contacts have not been read'] };
      if (cancelled?.aborted) return { success: false, errors: ['The sync was stopped'] };

      // The user may have ticked contacts on an outdated list, so leave out what another device has already done.
      const twins = followedTwins();
      const followedIds = new Set(get().serverData.map(({ Id }) => Id));
      const due = {
        toFollow: changes.toFollow.filter(({ RecordId }) => !twins.has(RecordId)),
        toUnfollow: changes.toUnfollow.filter(({ Id }) => followedIds.has(Id)),
      };
      const result = await book.service.performChunkedSync(due, onProgress, cancelled);
      if (result.success) await needs.emptyFavorites();
      return result;
    },
  };
}
