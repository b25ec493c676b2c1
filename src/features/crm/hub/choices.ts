import { useState } from 'react';
import { useLanguageContext, useUserContext } from '@/contexts';
import { withChoicesOf } from '@/core/filters';
import { useDelay } from '@/core/requests';
import { type AlertFilter, newAlertFilter } from '@/features/alerts';
import { type ContactFilter, newContactFilter } from './contactFilter';

// What the user has typed and chosen above the lists. The hub holds it, so that it outlasts a change of sub-tab.

const SEARCH_PAUSE_MS = 1500;

/** `typed` changes at every keystroke. `text` follows once the user has paused. */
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
  const { t } = useLanguageContext();
  const search = useSearch();
  const [isFollowSyncOn, setIsFollowSyncOn] = useState(false);
  const [applied, setFilter] = useState<ContactFilter>();

  return {
    search,
    isFollowSyncOn,
    setIsFollowSyncOn,
    filter: withChoicesOf(newContactFilter(t), applied),
    setFilter,
    resetFilter: () => setFilter(undefined),
  };
}

export function useAlertChoices() {
  const { t } = useLanguageContext();
  const { isLogin } = useUserContext();
  const search = useSearch();
  const [kind, setKind] = useState(0);
  const [applied, setFilter] = useState<AlertFilter>();
  const filter = withChoicesOf(newAlertFilter(t, isLogin), applied);

  return { search, kind, setKind, filter, setFilter };
}

export type ContactChoices = ReturnType<typeof useContactChoices>;
export type AlertChoices = ReturnType<typeof useAlertChoices>;
