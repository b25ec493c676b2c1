import { useState } from 'react';
import { useContactsContext, useLanguageContext } from '@/contexts';
import type { ContactRecord } from '@/core/records/contact';
import { attempt } from '@/core/requests';
import type { FollowChanges } from '@/services/contacts';
import { type FollowMarks, isSelectable, markOf, netChanges, withMarks } from './followMarks';
import { useConfirmUnfollow } from './useConfirmUnfollow';

/** So that the overlay of a quick save does not flash. */
const SHORTEST_SAVE_MS = 1000;
const NO_MARKS: FollowMarks = new Map();

export interface SaveProgress {
  chunksDone: number;
  chunkCount: number;
  contactCount: number;
}

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** The mode in which contacts are ticked to follow them. The ticks lie over the book, which changes only at a save. */
export function useFollowSync(isOn: boolean, book: readonly ContactRecord[], shown: readonly ContactRecord[]) {
  const { t } = useLanguageContext();
  const { requestConsentIfNeeded, performChunkedSync, refreshServerContacts, refreshPhoneContacts } =
    useContactsContext();
  const confirmUnfollow = useConfirmUnfollow();
  const [marks, setMarks] = useState(NO_MARKS);
  const [progress, setProgress] = useState<SaveProgress>();
  if (!isOn && marks !== NO_MARKS) setMarks(NO_MARKS);

  const revertChanges = () => setMarks(NO_MARKS);
  const selectable = isOn ? shown.filter(isSelectable) : [];

  async function performSyncOperation(changes: FollowChanges, contactCount: number) {
    setProgress({ chunksDone: 0, chunkCount: 0, contactCount });
    await new Promise(requestAnimationFrame);

    const [{ success, errors }] = await Promise.all([
      performChunkedSync(changes, (chunksDone, chunkCount) => setProgress({ chunksDone, chunkCount, contactCount })),
      pause(contactCount > 0 ? SHORTEST_SAVE_MS : 0),
    ]);
    await Promise.all([refreshServerContacts(), refreshPhoneContacts()]);
    setProgress(undefined);
    if (!success) throw new Error(errors.join('\n'));
  }

  const failure = {
    logLine: 'Sync operation completed with errors:',
    failureMessage: t.locale.error_updating_contacts,
  };

  /** Answers whether the mode may end. It stays, without the ticks, when the consent is refused. */
  async function onSave(): Promise<boolean> {
    const changes = netChanges(marks, book);
    const { toFollow, toUnfollow } = changes;
    const contactCount = toFollow.length + toUnfollow.length;

    const hasConsent = contactCount === 0 || (await requestConsentIfNeeded());
    if (hasConsent && (toUnfollow.length === 0 || (await confirmUnfollow(toUnfollow))))
      await attempt(() => performSyncOperation(changes, contactCount), failure);
    revertChanges();
    return hasConsent;
  }

  return {
    marks,
    /** Only while a save runs. */
    progress,
    isAllFollowed: selectable.length > 0 && selectable.every((contact) => markOf(marks, contact)),
    toggleContactSelection: (contact: ContactRecord, isFollowed: boolean) =>
      setMarks((current) => withMarks(current, [contact], isFollowed)),
    /** Ticks or unticks the contacts that the search and the filters leave. */
    refreshSelections: (isFollowed: boolean) => setMarks((current) => withMarks(current, shown, isFollowed)),
    revertChanges,
    onSave,
  };
}
