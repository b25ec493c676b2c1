import { useState } from 'react';
import { useContactsContext, useLanguageContext, useUserContext } from '@/contexts';
import { showMessage } from '@/core/messages';
import type { ShareableListing } from '@/core/records/contact';
import { useWrite } from '@/core/requests';
import { openContactDetail } from '../routes';
import { type ContactShareResult, shareWithEach } from './shareRun';

export interface ListingShareProps {
  listings: readonly ShareableListing[];
  onClear?: () => void;
  onClose: () => void;
}

export function useListingShare({ listings, onClear, onClose }: ListingShareProps) {
  const { t, language } = useLanguageContext();
  const UserId = useUserContext().user?.information.id.value ?? '';
  const { selectedContactsToShare: contacts } = useContactsContext();
  const sharing = useWrite();
  const [MainTitle, setMainTitle] = useState('');
  const [ShowSellerAgent, setShowSellerAgent] = useState(true);
  /** The lists that a run with failures did store. A retry leaves their contacts out. */
  const [earlier, setEarlier] = useState<ContactShareResult[]>([]);
  const [shownResults, setShownResults] = useState<ContactShareResult[]>();

  /** A sheet that has closed meanwhile still tells how it went, but leads nowhere. */
  async function run() {
    const draft = { listings, MainTitle, ShowSellerAgent, UserId };
    const { results, wasStopped } = await shareWithEach(contacts, draft, language, earlier);
    const links = contacts.flatMap(({ Id }) => results.find(({ contact }) => contact.Id === Id) ?? []);
    const isComplete = links.length === contacts.length;

    if (isComplete) onClear?.();
    else showMessage({ message: t.locale.error, type: 'danger' });
    setEarlier(isComplete ? [] : results);
    return wasStopped ? [] : links;
  }

  function present(links: ContactShareResult[]) {
    const [first] = links;
    if (!first) return;
    if (contacts.length > 1) return setShownResults(links);
    onClose();
    openContactDetail(first.contact, 'shared');
  }

  return {
    MainTitle,
    setMainTitle,
    ShowSellerAgent,
    setShowSellerAgent,
    isLoading: sharing.isBusy,
    handleShare: () => void sharing.run(run, { onDone: present }),
    results: shownResults,
    handleBackToSetup: () => setShownResults(undefined),
  };
}

export type ListingShare = ReturnType<typeof useListingShare>;
