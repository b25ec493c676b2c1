export {
  fetchContactNotification,
  getContactDetail,
  serviceAddPropertyContact,
  serviceGetPropertyContacts,
  serviceRemovePropertyContact,
  serviceShareContacts,
} from './api';
export { CHUNK_SIZE, type ChunkedSyncResult, type FollowChanges, type SyncProgress } from './chunkedSync';
export {
  type ContactChanges,
  type ContactOperationResult,
  type ContactService,
  createContactService,
} from './contactService';
export * from './contactTypes';
export * from './listing';
export * from './matching';
export { NOTE_SEPARATOR } from './merging';
export { arePhoneNumbersEqual, isPhoneNumberValid } from './phones';
export { completeContact, contactKey, getFullName, getNameOrPhone, getPrimaryPhone } from './records';
export { sharedListUrl } from './sharedListUrl';
export * from './storage';
