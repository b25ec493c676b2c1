import { navigateToTab, push } from '@/core/navigation';
import type { ContactRecord } from '@/core/records/contact';

/** The wait before a screen opens, so that the sheet from which it is opened can begin to close. */
const SHEET_HEAD_START_MS = 100;

/**
 * Opens a contact's detail from a sheet that is closing. Always opens a new screen: `navigate` would go back to a
 * contact's detail that is already open, and close a wizard that was started from there.
 */
export function openContactDetail(item: ContactRecord, tab?: string): void {
  setTimeout(() => push('ContactDetail', { item, tab }), SHEET_HEAD_START_MS);
}

/** Opens the directory, where the user can grant access to the contacts, from a sheet that is closing. */
export function openDirectory(): void {
  setTimeout(() => navigateToTab('Assistant', { activeTab: 'contact' }), SHEET_HEAD_START_MS);
}
