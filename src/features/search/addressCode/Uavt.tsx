import { useLanguageContext, useSearchContext } from '@/contexts';
import { HistoryList } from '../history/HistoryList';
import { createSearchHistory } from '../history/searchHistory';
import { useSearchHistory } from '../history/useSearchHistory';
import { SearchField } from '../modal/SearchField';
import { TabStrip } from '../modal/TabStrip';
import { useArrival } from '../useArrival';
import { useLookUp } from '../useLookUp';
import { locateAddressCode } from './api';

const addressCodeHistory = createSearchHistory<{ type: 'uavt'; name: string; uavt: string }>({
  key: 'uavtSearchLogs',
  typeOf: ({ type }) => type,
  identityOf: ({ uavt }) => uavt,
});

/** Finds an address by its code in Turkey's national address database. */
export function Uavt() {
  const { t, language } = useLanguageContext();
  const { search: code, setSearch: setCode } = useSearchContext();
  const { arriveAt } = useArrival();
  const history = useSearchHistory(addressCodeHistory);
  const { lookUp, isSearching } = useLookUp({
    failureLine: 'An unexpected error occurred in UAVT onPress:',
    missType: 'default',
  });

  async function record() {
    if (code) await history.logSearch({ type: 'uavt', name: code, uavt: code });
  }

  const onPress = () =>
    lookUp(
      (signal) => locateAddressCode(code, language, signal),
      (position) => arriveAt(position).then(record),
    );

  return (
    <>
      <TabStrip isLoading={isSearching}>
        <SearchField
          placeholder={t.locale.search_UAVT_placeholder}
          keyboardType="numbers-and-punctuation"
          value={code}
          onChangeText={setCode}
          onSubmitEditing={onPress}
        />
      </TabStrip>
      <HistoryList
        history={history}
        describe={({ name }) => ({ text: name, caption: t.locale.searchBoxTab332 })}
        onSelect={({ uavt }) => setCode(uavt)}
      />
    </>
  );
}
