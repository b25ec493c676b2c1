import { useState } from 'react';
import { useContactsContext, useLanguageContext } from '@/contexts';
import type { ContactRecord } from '@/core/records/contact';
import { attempt } from '@/core/requests';
import type { FollowChanges } from '@/services/contacts';
import { type FollowMarks, isSelectable, markOf, netChanges, withMarks } from './followMarks';
import { useConfirmUnfollow } from './useConfirmUnfollow';

/** When there are changes to save, `SyncOverlay` shows for at least this long, so that it does not flash. */
const SHORTEST_SAVE_MS = 1000;
const NO_MARKS: FollowMarks = new Map();

export interface SaveProgress {
  chunksDone: number;
  chunkCount: number;
  contactCount: number;
  /** Stops sending. The service keeps what it has received by then. */
  cancel: () => void;
}

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/**
 * The mode in which the user ticks the contacts to follow. The ticks are kept apart from the book, which changes only
 * when they are saved.
 */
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

  /**
   * Saves the changes. Finishes when all are sent, or as soon as the user cancels. The lists are loaded again in either
   * case.
   */
  async function performSyncOperation(changes: FollowChanges, contactCount: number) {
    const cancellation = new AbortController();
    const { signal } = cancellation;
    const cancel = () => cancellation.abort();
    const cancelled = new Promise((resolve) => signal.addEventListener('abort', resolve));
    function showProgress(chunksDone: number, chunkCount: number) {
      if (!signal.aborted) setProgress({ chunksDone, chunkCount, contactCount, cancel });
    }

    async function sync() {
      const { success, errors } = await performChunkedSync(changes, showProgress, signal);
      await Promise.all([refreshServerContacts(), refreshPhoneContacts()]);
      if (!success && !signal.aborted) throw new Error(errors.join('\n'));
    }

    showProgress(0, 0);
    await new Promise(requestAnimationFrame);
    await Promise.race([
      cancelled,
      Promise.all([attempt(sync, failure), pause(contactCount > 0 ? SHORTEST_SAVE_MS : 0)]),
    ]);
    setProgress(undefined);
  }

  const failure = {
    logLine: 'Sync operation completed with errors:',
    failureMessage: t.locale.error_updating_contacts,
  };

  /** Returns whether the mode may end. If the user refuses the consent, it stays on, but the ticks are removed. */
  async function onSave(): Promise<boolean> {
    const changes = netChanges(marks, book);
    const { toFollow, toUnfollow } = changes;
    const contactCount = toFollow.length + toUnfollow.length;

    const hasConsent = contactCount === 0 || (await requestConsentIfNeeded());
    if (hasConsent && (toUnfollow.length === 0 || (await confirmUnfollow(toUnfollow))))
      await performSyncOperation(changes, contactCount);
    revertChanges();
    return hasConsent;
  }

  return {
    marks,
    /** `undefined` unless a save is running. */
    progress,
    isAllFollowed: selectable.length > 0 && selectable.every((contact) => markOf(marks, contact)),
    toggleContactSelection: (contact: ContactRecord, isFollowed: boolean) =>
      setMarks((current) => withMarks(current, [contact], isFollowed)),
    /** Ticks or unticks all contacts that the search and the filters let through. */
    refreshSelections: (isFollowed: boolean) => setMarks((current) => withMarks(current, shown, isFollowed)),
    revertChanges,
    onSave,
  };
}
