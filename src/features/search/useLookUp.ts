import { useState } from 'react';
import { useLanguageContext, useMapNavigation } from '@/contexts';
import { type MessageOptions, showMessage } from '@/core/messages';
import { useLatestRequest } from '@/core/requests';

interface Wording {
  /** The log line of a failure. */
  failureLine: string;
  /** The kind of message that says nothing was found. */
  missType: MessageOptions['type'];
}

/** A search that has to ask a server where its place is. Leaving the tab cancels the question, but not what follows. */
export function useLookUp({ failureLine, missType }: Wording) {
  const { t } = useLanguageContext();
  const { withLoading } = useMapNavigation();
  const request = useLatestRequest();
  const [isSearching, setIsSearching] = useState(false);
  const message = t.locale.no_record_found_for_search;

  function reportFailure(error: unknown) {
    if (error instanceof LookUpFailure) console.error(error.message, error.cause);
    else console.error(failureLine, error);
    showMessage({ message, type: 'danger' });
  }

  async function lookUp<Found>(
    find: (signal: AbortSignal) => Promise<Found | undefined>,
    onFound: (found: Found) => Promise<void>,
  ) {
    if (request.isRunning()) return;

    setIsSearching(true);
    await withLoading(async () => {
      let arrival: Promise<void> | undefined;
      await request.run(find, {
        onAnswer(found) {
          if (found === undefined) showMessage({ message, type: missType });
          else arrival = onFound(found).catch(reportFailure);
        },
        onError: reportFailure,
      });
      await arrival;
    });
    setIsSearching(false);
  }

  return { lookUp, isSearching };
}

/** The failure of one step of a look-up, with that step's own log line as its message. */
export class LookUpFailure extends Error {}
