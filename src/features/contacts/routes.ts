import { navigateToTab, push } from '@/core/navigation';
import type { ContactRecord } from '@/core/records/contact';

/** Lets the sheet from which the screen is opened begin to close first. */
const SHEET_HEAD_START_MS = 100;

/**
 * Opens a contact's detail from a sheet that is closing. The detail opens on top, so a wizard that was started from a
 * contact stays beneath it.
 */
export function openContactDetail(item: ContactRecord, tab?: string): void {
  setTimeout(() => push('ContactDetail', { item, tab }), SHEET_HEAD_START_MS);
}

/** Opens the directory, where access is granted, from a sheet that is closing. */
export function openDirectory(): void {
  setTimeout(() => navigateToTab('Assistant', { activeTab: 'contact' }), SHEET_HEAD_START_MS);
}
