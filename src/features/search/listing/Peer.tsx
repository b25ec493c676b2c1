/*
 * Looks up a listing by the address in the field, puts it into the data context and moves the map
 * to its position. `lookUp` runs `findListingByUrl` and is given `showListing` for the result,
 * which records the search only once the arrival is fulfilled. Tapping an earlier search fills the
 * field, and the user submits it again.
 */
import { useState } from 'react';
import { useDataContext, useLanguageContext } from '@/contexts';
import { HistoryList } from '../history/HistoryList';
import { createSearchHistory } from '../history/searchHistory';
import { useSearchHistory } from '../history/useSearchHistory';
import { SearchField } from '../modal/SearchField';
import { TabStrip } from '../modal/TabStrip';
import { useArrival } from '../useArrival';
import { useLookUp } from '../useLookUp';
import { findListingByUrl, type PlacedListing } from './api';
import { extractUrlInfo } from './urlInfo';

interface PeerItem {
  type: 'peer';
  name: string;
  peerUrl: string;
}

const peerHistory = createSearchHistory<PeerItem>({
  key: 'peerSearchLogs',
  typeOf: ({ type }) => type,
  // Compares the whole address, so one listing reached through two different addresses gives two
  // entries.
  identityOf: ({ peerUrl }) => peerUrl,
});

function describe({ peerUrl }: PeerItem) {
  const { displayName, details } = extractUrlInfo(peerUrl);
  return { text: displayName, caption: details, lines: 1 };
}

/** Finds a listing by its web address. A new valuation at the listing's position starts with the listing's values. */
export function Peer() {
  const { t } = useLanguageContext();
  const { setComparableData } = useDataContext();
  const { arriveAt } = useArrival();
  const { lookUp, isSearching } = useLookUp({ failureLine: 'Error during peer search:', missType: 'warning' });
  const history = useSearchHistory(peerHistory);
  const [peerUrl, setPeerUrl] = useState('');

  // Belongs to the render in which the user submitted, so it records the address that was looked
  // up, even if the field has changed since.
  async function record() {
    if (peerUrl) await history.logSearch({ type: 'peer', name: extractUrlInfo(peerUrl).displayName, peerUrl });
  }

  // Stores the listing before the map starts to move, so its values are already there on arrival.
  function showListing({ listing, position }: PlacedListing) {
    setComparableData(listing);
    return arriveAt(position).then(record);
  }

  return (
    <>
      <TabStrip isLoading={isSearching}>
        <SearchField
          placeholder={t.locale.search_Id_placeholder}
          keyboardType="url"
          autoComplete="url"
          autoCapitalize="none"
          value={peerUrl}
          onChangeText={setPeerUrl}
          onSubmitEditing={() => lookUp((signal) => findListingByUrl(peerUrl, signal), showListing)}
        />
      </TabStrip>
      <HistoryList history={history} describe={describe} onSelect={(item) => setPeerUrl(item.peerUrl)} />
    </>
  );
}
