import { useState } from 'react';
import { useLanguageContext, useUserContext } from '@/contexts';
import { withChoicesOf } from '@/core/filters';
import { useDelay } from '@/core/requests';
import { type AlertFilter, newAlertFilter } from '@/features/alerts';
import { type ContactFilter, newContactFilter } from './contactFilter';

// What the user has typed and chosen above the lists. The hub holds it, so that it outlasts a change of sub-tab.

const SEARCH_PAUSE_MS = 1500;

/** `typed` follows every key; `text` follows once the typing has paused. */
function useSearch() {
  const [typed, setTyped] = useState('');
  const [text, setText] = useState('');
  const pause = useDelay();

  function type(next: string) {
    setTyped(next);
    pause.start(() => setText(next), SEARCH_PAUSE_MS);
  }

  return { typed, text, type };
}

export function useContactChoices() {
  const { t, language } = useLanguageContext();
  const search = useSearch();
  const [isFollowSyncOn, setIsFollowSyncOn] = useState(false);
  // The sets carry their labels, so another language starts them anew.
  const [edited, setEdited] = useState<{ filter: ContactFilter; languageCode: string }>();
  if (edited && edited.languageCode !== language.code) setEdited(undefined);

  return {
    search,
    isFollowSyncOn,
    setIsFollowSyncOn,
    filter: edited?.filter ?? newContactFilter(t),
    setFilter: (filter: ContactFilter) => setEdited({ filter, languageCode: language.code }),
    resetFilter: () => setEdited(undefined),
  };
}

export function useAlertChoices() {
  const { t } = useLanguageContext();
  const { isLogin } = useUserContext();
  const search = useSearch();
  const [kind, setKind] = useState(0);
  const [applied, setFilter] = useState<AlertFilter>();
  const fresh = newAlertFilter(t, isLogin);
  const filter = applied ? withChoicesOf(fresh, applied) : fresh;

  return { search, kind, setKind, filter, setFilter };
}

export type ContactChoices = ReturnType<typeof useContactChoices>;
export type AlertChoices = ReturnType<typeof useAlertChoices>;
