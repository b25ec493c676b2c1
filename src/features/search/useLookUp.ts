import { useLanguageContext } from '@/contexts';
import { type MessageOptions, showMessage } from '@/core/messages';
import { watchFront } from '@/core/navigation';
import { useWrite } from '@/core/requests';
import type { LookUpAnswer } from './lookUpAnswer';

interface Wording {
  /** The log line of a failure. */
  failureLine: string;
  /** The kind of message that says nothing was found. */
  missType: MessageOptions['type'];
}

/**
 * A search for something whose position only a server knows. If the user closes the search window or selects another of
 * its tabs before the answer comes, the search is cancelled. If they do so later, the map still moves. If another
 * screen covers the window when the answer comes, nothing happens, and what was typed stays.
 */
export function useLookUp({ failureLine, missType }: Wording) {
  const { t } = useLanguageContext();
  const { run, isBusy } = useWrite();
  const failure: MessageOptions = { message: t.locale.error, type: 'danger' };
  const miss: MessageOptions = { message: t.locale.no_record_found_for_search, type: missType };

  function lookUp<Found extends object>(
    find: (signal: AbortSignal) => Promise<LookUpAnswer<Found>>,
    onFound: (found: Found) => Promise<unknown>,
  ) {
    async function search(signal: AbortSignal) {
      const isInFront = watchFront();
      const found = await find(signal);
      if (signal.aborted || !isInFront()) return;
      if (found) await onFound(found);
      else showMessage(found === null ? failure : miss);
    }
    return run(search, { logLine: failureLine, failureMessage: failure });
  }

  return { lookUp, isSearching: isBusy };
}
