import { useState } from 'react';
import { useLanguageContext, useMapContext, useSearchContext, useUserContext } from '@/contexts';
import { createLatestRequest, logRequestFailure, useDelay, useRetryOnReconnect } from '@/core/requests';
import { haptics } from '@/platform/haptics';
import { type AddressSearch, searchAddress } from './api';
import { searchBbox } from './searchArea';

const TYPING_PAUSE_MS = 500;
const SHORTEST_TEXT = 3;

interface Found extends AddressSearch {
  /** The text that was searched for. */
  wanted?: string;
}

const NOTHING_YET: Found = { results: [], hasFailed: false };

/** Shared by all visits to the address tab, so that a search also cancels one that an earlier visit left running. */
const request = createLatestRequest();

/** The typed text and what was found for it. */
export function useAddressQuery() {
  const { language } = useLanguageContext();
  const { user } = useUserContext();
  const { country, cityPolygon } = useMapContext();
  const { isLoading, setIsLoading } = useSearchContext();
  const pause = useDelay();
  const [text, setText] = useState('');
  const [found, setFound] = useState(NOTHING_YET);

  function getData(wanted: string) {
    pause.cancel();
    setIsLoading(true);
    haptics.trigger('impactLight');
    setFound(NOTHING_YET);

    const query = {
      text: wanted,
      language,
      countryId: country?.id,
      bbox: searchBbox(cityPolygon),
      userId: user?.information.id.value,
    };
    return request.run((signal) => searchAddress(query, (part) => signal.aborted || setFound(part), signal), {
      onAnswer: (answer) => setFound({ ...answer, wanted }),
      onError(error) {
        logRequestFailure(error);
        setFound({ results: [], hasFailed: true });
      },
      onSettled: () => setIsLoading(false),
    });
  }

  function type(typed: string) {
    setText(typed);
    pause.cancel();
    if (typed.trim() && typed.length >= SHORTEST_TEXT) pause.start(() => getData(typed), TYPING_PAUSE_MS);
  }

  function clear() {
    type('');
    request.cancel();
    setIsLoading(false);
    setFound(NOTHING_YET);
  }

  const submit = () => getData(text);
  const { results, hasFailed, wanted } = found;
  useRetryOnReconnect(hasFailed, submit);

  return {
    results,
    hasFailed,
    /** Nothing was found for the text that is in the field now. */
    isMiss: wanted === text && !hasFailed && results.length === 0,
    text,
    isLoading,
    type,
    clear,
    submit,
  };
}
