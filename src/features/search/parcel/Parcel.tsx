import { useRef } from 'react';
import type { TextInput } from 'react-native';
import { useLanguageContext } from '@/contexts';
import { useDelay } from '@/core/requests';
import { CascadeRow } from '../cascade/CascadeRow';
import { HistoryList } from '../history/HistoryList';
import { NumberPair } from '../modal/NumberPair';
import { SearchFailure } from '../modal/SearchFailure';
import { TabStrip } from '../modal/TabStrip';
import { parcelItemText } from './parcelQuery';
import { useParcelSearch } from './useParcelSearch';

const NEIGHBOURHOOD_DEPTH = 2;
/** The sheet with the choices has to be gone by then. */
const FOCUS_DELAY_MS = 500;

/** Finds a parcel of the Turkish cadastre by its neighbourhood and its numbers. */
export function Parcel() {
  const { t } = useLanguageContext();
  const search = useParcelSearch();
  const blockField = useRef<TextInput>(null);
  const delay = useDelay();
  const hasNeighbourhoods = search.cascade.optionsAt(NEIGHBOURHOOD_DEPTH).length > 0;

  return (
    <>
      <TabStrip
        isLoading={search.isSearching}
        top={
          <CascadeRow
            cascade={search.cascade}
            placeholders={[t.locale.City, t.locale.İlçe, t.locale.Mahalle]}
            onLastChoice={() => delay.start(() => blockField.current?.focus(), FOCUS_DELAY_MS)}
          />
        }
      >
        <NumberPair
          first={{ placeholder: t.locale.Ada, value: search.block, onChangeText: search.setBlock }}
          second={{ placeholder: t.locale.searchBoxTab42, value: search.parcel, onChangeText: search.setParcel }}
          firstRef={blockField}
          editable={hasNeighbourhoods}
          selectTextOnFocus={hasNeighbourhoods}
          onSubmit={search.onSearch}
        />
      </TabStrip>
      {search.cascade.retry && <SearchFailure onRetry={search.cascade.retry} />}
      <HistoryList
        history={search.history}
        describe={(item) => ({ text: parcelItemText(item), caption: t.locale.parcel })}
        onSelect={search.handleHistorySelect}
      />
    </>
  );
}
