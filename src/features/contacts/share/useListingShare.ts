import { useState } from 'react';
import { useContactsContext, useLanguageContext, useUserContext } from '@/contexts';
import { showMessage } from '@/core/messages';
import type { ShareableListing } from '@/core/records/contact';
import { type Step, useWrite } from '@/core/requests';
import { openContactDetail } from '../routes';
import { type ContactShareResult, shareWithEach } from './shareRun';

export interface ListingShareProps {
  listings: readonly ShareableListing[];
  onClear?: (shared: readonly ShareableListing[]) => void;
  onClose: () => void;
}

export function useListingShare({ listings, onClear, onClose }: ListingShareProps) {
  const { t, language } = useLanguageContext();
  const UserId = useUserContext().user?.information.id.value ?? '';
  const { serverData, selectedContactsToShare, refreshServerContacts } = useContactsContext();
  // Leaves out contacts that are no longer followed: the service would refuse their lists.
  const contacts = selectedContactsToShare.flatMap((id) => serverData.find(({ Id }) => Id === id) ?? []);
  const sharing = useWrite();
  const [MainTitle, setMainTitle] = useState('');
  const [ShowSellerAgent, setShowSellerAgent] = useState(true);
  /** The lists that were stored in an earlier run with failures. A retry skips the contacts of these lists. */
  const [earlier, setEarlier] = useState<ContactShareResult[]>([]);
  const [shownResults, setShownResults] = useState<ContactShareResult[]>();

  /** If the sheet has been closed meanwhile, a failure is still reported, but no other screen opens. */
  async function run(step: Step) {
    const draft = { listings, MainTitle, ShowSellerAgent, UserId };
    const { results, wasStopped } = await shareWithEach(contacts, draft, language, earlier, step);
    const links = contacts.flatMap(({ Id }) => results.find(({ contact }) => contact.Id === Id) ?? []);
    const isComplete = links.length === contacts.length;

    if (isComplete) onClear?.(listings);
    else showMessage({ message: t.locale.error, type: 'danger' });
    setEarlier(isComplete ? [] : results);
    // The run may have stopped at a contact that another device has unfollowed, so load the contacts again.
    if (wasStopped) void refreshServerContacts();
    return wasStopped ? [] : links;
  }

  const isForOne = contacts.length === 1;
  const handlers = {
    onDone(links: ContactShareResult[]) {
      if (links.length === 0) return;
      if (isForOne) onClose();
      else setShownResults(links);
    },
    leadOn: ([first]: ContactShareResult[]) => isForOne && first && openContactDetail(first.contact, 'shared'),
  };

  return {
    contacts,
    MainTitle,
    setMainTitle,
    ShowSellerAgent,
    setShowSellerAgent,
    isLoading: sharing.isBusy,
    handleShare: () => void sharing.run((_, step) => run(step), handlers),
    results: shownResults,
    handleBackToSetup: () => setShownResults(undefined),
  };
}

export type ListingShare = ReturnType<typeof useListingShare>;
