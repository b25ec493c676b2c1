import { navigateToTab, push } from '@/core/navigation';
import type { ContactRecord } from '@/core/records/contact';

/** Lets the sheet that leads there begin to close. */
const SHEET_HEAD_START_MS = 100;

/** From a sheet that is closing. The detail opens on top, so a wizard that was started from a contact stays beneath it. */
export function openContactDetail(item: ContactRecord, tab?: string): void {
  setTimeout(() => push('ContactDetail', { item, tab }), SHEET_HEAD_START_MS);
}

/** From a sheet that is closing. The directory is where access is granted. */
export function openDirectory(): void {
  setTimeout(() => navigateToTab('Assistant', { activeTab: 'contact' }), SHEET_HEAD_START_MS);
}
