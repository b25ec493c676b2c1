/*
 * Keeps the typed number in the data context instead of local state, so it does not get lost when
 * this component unmounts. Submitting opens the listing's screen, closes the search window and
 * then logs the number. Tapping an earlier search only puts its number back into the field.
 */
import { useDataContext, useLanguageContext, useSearchContext } from '@/contexts';
import { navigateOverWizard } from '@/core/navigation';
import { HistoryList } from '../history/HistoryList';
import { createSearchHistory } from '../history/searchHistory';
import { useSearchHistory } from '../history/useSearchHistory';
import { SearchField } from '../modal/SearchField';
import { TabStrip } from '../modal/TabStrip';

const listingNumberHistory = createSearchHistory<{ type: 'investno'; name: string; investno: string }>({
  key: 'investNoSearchLogs',
  typeOf: ({ type }) => type,
  // The number alone identifies a search. `keepsPlace` is not set, so opening a listing again
  // moves its entry to the front.
  identityOf: ({ investno }) => investno,
});

/**
 * Opens a listing by its number. Only the listing's screen finds out whether the number exists. Going back from there
 * opens this search again.
 */
export function InvestNo() {
  const { t } = useLanguageContext();
  const { isLoading, setIsModalVisible } = useSearchContext();
  const { lastListingNumber, setLastListingNumber } = useDataContext();
  const history = useSearchHistory(listingNumberHistory);
  // The context holds `null` after the field is cleared, but the field needs a text.
  const investno = lastListingNumber ?? '';

  // Nothing here waits for the listing, so a number is logged whether or not it exists. An empty
  // one is not logged.
  function getData() {
    navigateOverWizard('ComparableDetail', { TavorinId: investno, fromSearch: true });
    setIsModalVisible(false);
    if (investno) void history.logSearch({ type: 'investno', name: investno, investno });
  }

  return (
    <>
      <TabStrip isLoading={isLoading}>
        <SearchField
          placeholder={t.locale.search_listingno_input}
          inputMode="search"
          value={investno}
          onChangeText={setLastListingNumber}
          onClearButton={() => setLastListingNumber(null)}
          onSubmitEditing={getData}
        />
      </TabStrip>
      <HistoryList
        history={history}
        describe={({ name }) => ({ text: name, caption: t.locale.search_listingno })}
        onSelect={(item) => setLastListingNumber(item.investno)}
      />
    </>
  );
}
