import type { ContactRecord, ContactShareRequest, ShareableListing } from '@/core/records/contact';
import type { Step } from '@/core/requests';
import { serviceShareContacts, sharedListUrl } from '@/services/contacts';

export interface ContactShareResult {
  contact: ContactRecord;
  url: string;
}

export interface SharedListDraft {
  listings: readonly ShareableListing[];
  MainTitle: string;
  ShowSellerAgent: boolean;
  UserId: string;
}

function shareRequest(
  ContactId: number,
  { listings, MainTitle, ShowSellerAgent, UserId }: SharedListDraft,
): ContactShareRequest {
  const SharedList = listings.map(({ PropertyCategory, Id, TavorinId, Title }) => ({
    Category: PropertyCategory,
    TavorinId: Id || TavorinId,
    ShowSellerAgent,
    Title,
  }));
  return { ContactId, ContactRegionId: 0, SharedList, ShowSellerAgent, MainTitle, UserId };
}

/**
 * Stores a list on the service for each contact in turn, except for contacts whose list was stored in an earlier run. A
 * failed request stops the run. If the service answers without a list, the run goes on, and that contact has no result.
 */
export async function shareWithEach(
  contacts: readonly ContactRecord[],
  draft: SharedListDraft,
  language: { code: string; value: number },
  earlier: readonly ContactShareResult[],
  step: Step,
): Promise<{ results: ContactShareResult[]; wasStopped: boolean }> {
  const results = [...earlier];
  try {
    for (const contact of contacts) {
      if (results.some((result) => result.contact.Id === contact.Id)) continue;
      const sharedId = await step(() => serviceShareContacts(shareRequest(contact.Id, draft), language));
      if (sharedId) results.push({ contact, url: sharedListUrl(sharedId, language) });
    }
    return { results, wasStopped: false };
  } catch (error) {
    // If somebody else has signed in meanwhile, `step` ends the run without calling the function below. So they see no
    // message about a run that is not theirs.
    return step(async () => {
      console.error('Error sharing contact:', error);
      return { results, wasStopped: true };
    });
  }
}
