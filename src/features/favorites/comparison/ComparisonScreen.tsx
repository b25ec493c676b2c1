import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CurrencyButton, Layout, LoadingIndicator, NoData, ReadFailure } from '@/components';
import { useLanguageContext } from '@/contexts';
import { useCloseScreen, useScreenParams } from '@/core/navigation';
import { listTitle } from '../listTitle';
import { useFavoriteCards, useListings } from '../useFavoriteCards';
import { useListSummary } from '../useListSummary';
import { useNamedList } from '../useNamedList';
import { useRemoveFromList } from '../useRemoveFromList';
import { ComparisonMode } from './ComparisonMode';

/** Compares one listing of a favourites list with each of the others. */
export function ComparisonScreen() {
  const { t } = useLanguageContext();
  const params = useScreenParams('ComparisonScreen');
  const summary = useListSummary();
  const close = useCloseScreen();
  const list = useNamedList(summary.lists, params.listName);
  const [selectedId, setSelectedId] = useState(params.selectedId);

  // The listings are read again for their latest prices. One that cannot be read is shown as the previous screen had
  // it.
  const { listings, hasFailedIn, retry } = useListings(list && [list]);
  const reread = Object.entries(listings).filter(([, listing]) => listing);
  const known = list && { ...list, comparables: list.comparables.filter((id) => params.listings[id]) };
  const { items } = useFavoriteCards(known, { ...params.listings, ...Object.fromEntries(reread) });
  const removeFromList = useRemoveFromList(list);
  const selected = items.find(({ TavorinId }) => TavorinId === selectedId) ?? items[0];

  async function remove(listingId: string) {
    if ((await removeFromList(listingId)) && items.length <= 2) close();
  }

  const hasFailed = summary.hasFailed || hasFailedIn(list);
  const nothing = summary.isLoading ? (
    <LoadingIndicator />
  ) : (
    <NoData text={t.locale.no_items_to_compare} backButton={false} />
  );

  return (
    <Layout
      header={{ title: listTitle(list?.name ?? params.listName, t), left: 'back', right: () => <CurrencyButton /> }}
    >
      {hasFailed && (
        <ReadFailure
          isCompact={!!selected}
          onRetry={summary.hasFailed ? summary.reload : retry}
          style={styles.failure}
        />
      )}
      {selected ? (
        <ComparisonMode
          selected={selected}
          others={items.filter((item) => item !== selected)}
          onSelect={setSelectedId}
          onRemove={remove}
        />
      ) : (
        !hasFailed && nothing
      )}
    </Layout>
  );
}

const styles = StyleSheet.create({ failure: { marginHorizontal: 16 } });
