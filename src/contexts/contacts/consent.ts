import { hasStoredConsent, storeConsent } from '@/services/contacts';
import type { Environment } from './contactsState';

/** The user's agreement to send contacts of the address book to the service. It is asked for once. */
export function createConsent({ get, set }: Environment) {
  let waiting: ((isGiven: boolean) => void)[] = [];

  function closeSheet(isGiven: boolean) {
    set({ consentQuestion: null });
    for (const resolve of waiting) resolve(isGiven);
    waiting = [];
  }

  /**
   * The consent sheet may already be open when data from the service shows that the user consented earlier, perhaps on
   * another device. So this also closes the sheet, and lets the waiting actions go on.
   */
  function setConsentApproved() {
    if (!get().requiresConsent) return;
    set({ requiresConsent: false, canPerformActions: get().isAuthorized });
    void storeConsent();
    closeSheet(true);
  }

  async function restoreConsent() {
    if (await hasStoredConsent()) setConsentApproved();
  }

  /** All actions that ask while the sheet shows get the same answer. */
  async function requestConsentIfNeeded(): Promise<boolean> {
    await restoreConsent();
    if (!get().requiresConsent) return true;
    set({ consentQuestion: {} });
    return new Promise((resolve) => waiting.push(resolve));
  }

  function answerConsent(isGiven: boolean) {
    if (isGiven) setConsentApproved();
    else closeSheet(false);
  }

  return { restoreConsent, setConsentApproved, requestConsentIfNeeded, answerConsent };
}
