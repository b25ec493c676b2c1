import type { ContactRecord, ShareableListing } from '@/core/records/contact';
import { getStorageItem, LAST_USER_KEY, readToken } from '@/core/storage';
import { forgetStoredContacts } from '@/services/contacts';
import { createStore } from '../createStore';
import { type Book, openBook } from './book';
import { createConsent } from './consent';
import {
  type ContactsState,
  type Environment,
  emptyLists,
  initialState,
  nothingPersonal,
  type ShareOptions,
} from './contactsState';
import { createDirectOperations } from './directOperations';
import { createFavorites } from './favorites';
import { createOperations } from './operations';
import { createPermission } from './permission';

/** When the user comes back to the app, it reads the address book again, but not more often than this. */
const COMEBACK_GAP_MS = 3 * 60_000;

function assemble(environment: Environment) {
  const { get, set } = environment;
  let userId: string | undefined;
  /** The signed-in user whose record could not be read yet. The stored favourites and consent belong to this user. */
  let awaitedUserId: string | undefined;
  let book: Book | undefined;
  let lastComeback = 0;

  const { restoreConsent, ...consent } = createConsent(environment);
  const { checkPermission, ...permission } = createPermission(environment, keepBookInStep);
  const favorites = createFavorites(environment);

  function keepBookInStep() {
    const ownerId = get().isAuthorized ? userId : undefined;
    if (ownerId === book?.userId) return;
    book?.close();
    // A user who already follows contacts must have given the consent before, perhaps on another device. In that case,
    // `openBook` calls `setConsentApproved`.
    book = ownerId ? openBook(environment, ownerId, consent.setConsentApproved) : undefined;
  }

  /**
   * Checks the permission and reads the address book again. While the app was in the background, the user may have
   * changed the permission in the system's settings, and contacts in another app.
   */
  async function followComeback() {
    await checkPermission();
    if (!book || get().phoneContactsLoading || Date.now() - lastComeback < COMEBACK_GAP_MS) return;
    lastComeback = Date.now();
    await book.refreshPhoneContacts();
  }

  function forget() {
    consent.answerConsent(false);
    set({ ...emptyLists, ...nothingPersonal });
    void forgetStoredContacts();
  }

  /**
   * For a start without a user record. If a token is stored, the user is signed in and only their record is late.
   * Otherwise nobody is signed in. The last sign-in may have ended before this store was created, so the data that its
   * user left is removed now.
   */
  async function startWithoutUser() {
    const isStored = readToken().then(Boolean, () => true);
    const [isAwaited, lastUserId] = await Promise.all([isStored, getStorageItem(LAST_USER_KEY)]);
    if (userId !== undefined) return;
    if (isAwaited) awaitedUserId = lastUserId ?? undefined;
    else forget();
  }

  function setUserId(id: string | undefined) {
    const ownerId = userId ?? awaitedUserId;
    userId = id;
    awaitedUserId = undefined;
    if (ownerId !== undefined && ownerId !== id) forget();
    else if (id === undefined) void startWithoutUser();
    else void restoreConsent();
    keepBookInStep();
  }

  /** Raises or lowers the contacts' count of linked properties or alerts by 1. Sends nothing to the service. */
  const counter = (field: 'PropertyCount' | 'AlertCount') => (ids: readonly number[], increase: boolean) => {
    const counted = (contact: ContactRecord) => ({
      ...contact,
      [field]: Math.max(0, contact[field] + (increase ? 1 : -1)),
    });
    set({ serverData: get().serverData.map((contact) => (ids.includes(contact.Id) ? counted(contact) : contact)) });
  };

  const currentBook = () => book;
  const isSignedIn = () => userId !== undefined;
  const direct = createDirectOperations(environment, currentBook);
  const operations = {
    ...permission,
    ...consent,
    ...favorites,
    ...direct,
    ...createOperations(environment, { ...permission, ...consent, ...favorites, ...direct, currentBook, isSignedIn }),
    refreshServerContacts: async () => book?.refreshServerContacts() ?? false,
    refreshPhoneContacts: async () => book?.refreshPhoneContacts(),
    updateContactPropertyCount: counter('PropertyCount'),
    updateContactAlertCount: counter('AlertCount'),
    setSelectedContactsToShare: (selectedContactsToShare: readonly number[]) => set({ selectedContactsToShare }),
    setNotificationFilterId: (notificationFilterId: number | string | null) => set({ notificationFilterId }),
    hideCreateContact: () => set({ contactForm: null }),
    setUnsavedForm: (key: string, fields: Partial<ContactRecord> | undefined) =>
      set({ unsavedForms: { ...get().unsavedForms, [key]: fields } }),
    showContactShareSheet: (listings: readonly ShareableListing[], options: ShareOptions = {}) =>
      set({ listingShare: { ...options, listings } }),
    hideContactShareSheet: () => set({ listingShare: null }),
  };

  return { operations, checkPermission, followComeback, setUserId };
}

export type ContactsContextValue = ContactsState & ReturnType<typeof assemble>['operations'];

/** Creates the store that screens read, and the functions that only its provider calls. */
export function createContactsStore(appearance: Environment['appearance']) {
  const { operations, ...controls } = assemble({
    get: () => store.get(),
    set: (changes) => store.set(changes),
    appearance,
  });
  const store = createStore<ContactsContextValue>(() => ({ ...initialState, ...operations }));
  return { store, ...controls };
}
