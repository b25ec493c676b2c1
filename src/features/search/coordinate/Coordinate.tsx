/*
 * Takes a latitude and a longitude as text, moves the map there and remembers the search.
 * Submitting passes both texts through `readPosition` to `arriveAt`, and the history is written
 * only after that promise is fulfilled. Tapping an earlier search just fills the two fields, so
 * the user still has to submit them.
 */
import { useState } from 'react';
import { useLanguageContext } from '@/contexts';
import { HistoryList } from '../history/HistoryList';
import { createSearchHistory } from '../history/searchHistory';
import { useSearchHistory } from '../history/useSearchHistory';
import { NumberPair } from '../modal/NumberPair';
import { TabStrip } from '../modal/TabStrip';
import { readPosition } from '../position';
import { useArrival } from '../useArrival';

/** A search in the history. The latitude and the longitude are kept as they were typed. */
interface CoordinateItem {
  type: 'coordinate';
  name: string;
  latitude: string;
  longitude: string;
}

const coordinateHistory = createSearchHistory<CoordinateItem>({
  key: 'coordinateSearchLogs',
  typeOf: ({ type }) => type,
  // Compares the texts as typed, so "41" and "41.0" are two searches although they mean the same
  // latitude.
  identityOf: ({ latitude, longitude }) => [latitude, longitude],
});

export function Coordinate() {
  const { t } = useLanguageContext();
  const { arriveAt } = useArrival({ leavesMap: true });
  const history = useSearchHistory(coordinateHistory);
  const [latitude, setLatitude] = useState('');
  const [longitude, setLongitude] = useState('');

  // Uses the texts of the render in which the user submitted, so typing on while the map moves
  // does not change what is recorded. Nothing is recorded if either field was empty.
  async function record() {
    if (!latitude || !longitude) return;
    await history.logSearch({ type: 'coordinate', name: `${latitude}, ${longitude}`, latitude, longitude });
  }

  // A rejected arrival skips `record`, so a failed search leaves no entry. The `catch` stands last
  // to log failures of both steps.
  const onPress = () => arriveAt(readPosition(latitude, longitude)).then(record).catch(console.error);

  function handleHistorySelect(item: CoordinateItem) {
    setLatitude(item.latitude);
    setLongitude(item.longitude);
  }

  return (
    <>
      <TabStrip>
        <NumberPair
          first={{ placeholder: t.locale.Enlem, value: latitude, onChangeText: setLatitude }}
          second={{ placeholder: t.locale.Longitude, value: longitude, onChangeText: setLongitude }}
          onSubmit={onPress}
        />
      </TabStrip>
      <HistoryList
        history={history}
        describe={({ name }) => ({ text: name, caption: t.locale.searchBoxTab22 })}
        onSelect={handleHistorySelect}
      />
    </>
  );
}
