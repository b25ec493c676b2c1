import { useEffect, useEffectEvent, useRef } from 'react';
import type { TextInput } from 'react-native';
import { Breadcrumbs, NoData } from '@/components';
import { useLanguageContext, useMapContext, useSearchContext } from '@/contexts';
import { system } from '@/platform/system';
import { WINDOW_FOCUS_MS } from '@/platform/useOpeningFocus';
import { HistoryList } from '../history/HistoryList';
import { SearchFailure } from '../modal/SearchFailure';
import { SearchField } from '../modal/SearchField';
import { TabStrip } from '../modal/TabStrip';
import { ResultList } from './ResultList';
import { useAddressQuery } from './useAddressQuery';
import { useAddressSelection } from './useAddressSelection';

const FOCUS_DELAY_MS = system.isAndroid ? WINDOW_FOCUS_MS : 100;

/** Finds places, agents and the user's valuations by one line of text. */
export function Address() {
  const { t } = useLanguageContext();
  const { country, city } = useMapContext();
  const { isModalVisible } = useSearchContext();
  const query = useAddressQuery();
  const { history, onSelect, close, openAnalysis } = useAddressSelection();
  const field = useRef<TextInput>(null);

  // Does not focus the field while the modal fades out, or the keyboard would stay over the screen behind it.
  const offerKeyboard = useEffectEvent(() => {
    if (isModalVisible && !query.text && !query.isLoading) field.current?.focus();
  });
  useEffect(() => {
    const timer = setTimeout(() => offerKeyboard(), FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <>
      <TabStrip isLoading={query.isLoading}>
        <SearchField
          innerRef={field}
          aria-label={t.locale.searchBoxTab12}
          placeholder={
            country?.label && city?.label ? `${country.label}, ${city.label}` : t.locale.n_address_placeholder
          }
          autoComplete="street-address"
          value={query.text}
          onChangeText={query.type}
          onClearButton={query.clear}
          onSubmitEditing={query.submit}
        />
      </TabStrip>
      <Breadcrumbs isInternal onSelect={close} onArrival={openAnalysis} />
      {query.hasFailed && <SearchFailure onRetry={query.submit} />}
      {query.isMiss && <NoData text={t.locale.alarm_not_found1} />}
      <ResultList results={query.results} onSelect={onSelect} />
      <HistoryList history={history} describe={({ name }) => ({ text: name, lines: 1 })} onSelect={onSelect} />
    </>
  );
}
