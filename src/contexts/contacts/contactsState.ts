import type { ContactRecord, FavoriteContact, ShareableListing } from '@/core/records/contact';
import type { Theme } from '@/core/theme/palette';
import type { LanguageFile } from '@/locales';
import type { ContactChanges } from '@/services/contacts';

export type PermissionStatus = 'authorized' | 'denied' | 'undetermined';
export type PermissionRequestState = 'initial' | 'requesting' | 'denied' | 'error';

export interface ContactFormOptions {
  isEditing?: boolean;
  onSuccess?: (contact: ContactRecord) => void;
  /** Called after `onSuccess`, unless the user has moved on while the contact was being saved. */
  leadOn?: (contact: ContactRecord) => void;
  onDelete?: () => void;
}

/** What the user has typed or chosen on a contact's page, until the service has confirmed it. */
export interface ContactDraft extends Pick<ContactChanges, 'Note' | 'Types'> {
  /** The saved note that the user started from when they typed `Note`. */
  noteBase?: string;
}

export interface ShareOptions {
  /**
   * Called after the listings have been shared with every chosen contact. The callback should deselect only the
   * listings in `shared`, because the user may have selected others since.
   */
  onClear?: (shared: readonly ShareableListing[]) => void;
  /** Called when the user has sent the link to the shared listings through the system's share sheet. */
  onShare?: () => void;
  onClose?: () => void;
}

/** State of the device, which is the same for whoever is signed in. */
interface Access {
  permissionStatus: PermissionStatus;
  isAuthorized: boolean;
  /** The first check is still running. */
  permissionLoading: boolean;
  permissionState: PermissionRequestState;
  /** Empty unless the last request failed. */
  permissionError: string;
}

/** The lists that are emptied when the user signs out or the permission is withdrawn. */
interface Lists {
  /** The followed contacts. Without the permission, they are not read. */
  serverData: ContactRecord[];
  serverDataLoading: boolean;
  /** The last read failed. `serverData` still holds what an earlier read brought. */
  serverDataFailed: boolean;
  /** A read has succeeded. Until then it isn't known which contacts the user follows. */
  isServerDataKnown: boolean;
  /** The address book's entries that have a phone number. Their `Id` is 0, even if the user follows the contact. */
  phoneContacts: ContactRecord[];
  phoneContactsLoading: boolean;
  phoneContactsFailed: boolean;
  /** Newest first. Empty until `getFavoriteContacts` or a change has read them. */
  favoriteContacts: FavoriteContact[];
}

/** The state that is reset when the user signs out. */
interface Personal {
  /** The user has not yet agreed to send contacts to the service. */
  requiresConsent: boolean;
  /** There is both the permission and the consent. */
  canPerformActions: boolean;
  /** The consent sheet shows while this is set. Each request for consent sets a new object. */
  consentQuestion: object | null;
  /** By contact id. Drafts outlast the contact's page, which may be left and opened again before its text is stored. */
  contactDrafts: Readonly<Record<number, ContactDraft>>;
  /**
   * The content of contact forms that were closed while being saved, and whose save then failed. The form shows it when
   * it is next opened for the same contact. The keys are those of `contactKey`, and `new` for a new contact.
   */
  unsavedForms: Readonly<Partial<Record<string, Partial<ContactRecord>>>>;
  /** Contact ids. The selection stays from one screen to the next, and from one share to the next. */
  selectedContactsToShare: readonly number[];
  /** While set, the directory shows only the contacts of this notification. */
  notificationFilterId: number | string | null;
  /** The contact form shows while this is set. */
  contactForm: (ContactFormOptions & { contact: ContactRecord | null }) | null;
  /** The share sheet shows while this is set. */
  listingShare: (ShareOptions & { listings: readonly ShareableListing[] }) | null;
}

export interface ContactsState extends Access, Lists, Personal {}

export const emptyLists: Lists = {
  serverData: [],
  serverDataLoading: false,
  serverDataFailed: false,
  isServerDataKnown: false,
  phoneContacts: [],
  phoneContactsLoading: false,
  phoneContactsFailed: false,
  favoriteContacts: [],
};

export const nothingPersonal: Personal = {
  requiresConsent: true,
  canPerformActions: false,
  consentQuestion: null,
  contactDrafts: {},
  unsavedForms: {},
  selectedContactsToShare: [],
  notificationFilterId: null,
  contactForm: null,
  listingShare: null,
};

export const initialState: ContactsState = {
  permissionStatus: 'undetermined',
  isAuthorized: false,
  permissionLoading: true,
  permissionState: 'initial',
  permissionError: '',
  ...emptyLists,
  ...nothingPersonal,
};

/** What each part of the contacts context is created with. */
export interface Environment {
  get: () => ContactsState;
  set: (changes: Partial<ContactsState>) => void;
  /** The language and the theme at the time of the call. */
  appearance: () => { t: LanguageFile; theme: Theme };
}
