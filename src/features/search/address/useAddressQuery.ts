import { useState } from 'react';
import { useLanguageContext, useMapContext, useSearchContext, useUserContext } from '@/contexts';
import { createLatestRequest, useDelay } from '@/core/requests';
import { haptics } from '@/platform/haptics';
import { searchAddress } from './api';
import type { AddressSearchResult } from './results';
import { searchBbox } from './searchArea';

const TYPING_PAUSE_MS = 500;
const SHORTEST_TEXT = 3;

/** One for the app, like the `isLoading` that it holds: a search runs to its end even when its tab is left. */
const request = createLatestRequest();

/** The typed text and what was found for it. */
export function useAddressQuery() {
  const { language } = useLanguageContext();
  const { user } = useUserContext();
  const { country, cityPolygon, activeLevel } = useMapContext();
  const { isLoading, setIsLoading } = useSearchContext();
  const pause = useDelay();
  const [text, setText] = useState('');
  const [results, setResults] = useState<AddressSearchResult[]>([]);

  function getData(wanted: string) {
    pause.cancel();
    setIsLoading(true);
    haptics.trigger('impactLight');
    setResults([]);

    const query = {
      text: wanted,
      language,
      countryId: country?.id,
      bbox: searchBbox(cityPolygon, activeLevel),
      userId: user?.information.id.value,
    };
    return request.run((signal) => searchAddress(query, signal), {
      onAnswer: setResults,
      onSettled: () => setIsLoading(false),
    });
  }

  function type(typed: string) {
    setText(typed);
    pause.cancel();
    // What is typed during one search does not queue another: the next key press, or the search key, does.
    if (typed.trim() && typed.length >= SHORTEST_TEXT && !isLoading) pause.start(() => getData(typed), TYPING_PAUSE_MS);
  }

  function clear() {
    type('');
    setResults([]);
  }

  return { text, results, isLoading, type, clear, submit: () => getData(text) };
}
