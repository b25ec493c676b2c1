import { useState } from 'react';
import { CurrencyButton, Layout, NoData } from '@/components';
import { useFavoritesContext, useLanguageContext } from '@/contexts';
import { goBack, useScreenParams } from '@/core/navigation';
import { listTitle } from '../listTitle';
import { useFavoriteCards, useListings } from '../useFavoriteCards';
import { useRemoveFromList } from '../useRemoveFromList';
import { ComparisonMode } from './ComparisonMode';

/** One listing of a list beside each of the others. */
export function ComparisonScreen() {
  const { t } = useLanguageContext();
  const params = useScreenParams('ComparisonScreen');
  const list = useFavoritesContext().favoriteListSummary?.Result.find(({ name }) => name === params.listName);
  const [selectedId, setSelectedId] = useState(params.selectedId);

  // The listings are read again for their latest prices. One that cannot be read stays as it came.
  const reread = Object.entries(useListings(list && [list])).filter(([, listing]) => listing);
  const known = list && { ...list, comparables: list.comparables.filter((id) => params.listings[id]) };
  const { items } = useFavoriteCards(known, { ...params.listings, ...Object.fromEntries(reread) });
  const removeFromList = useRemoveFromList(list);
  const selected = items.find(({ TavorinId }) => TavorinId === selectedId) ?? items[0];

  async function remove(listingId: string) {
    if ((await removeFromList(listingId)) && items.length <= 2) goBack();
  }

  return (
    <Layout header={{ title: listTitle(params.listName, t), left: 'back', right: () => <CurrencyButton /> }}>
      {selected ? (
        <ComparisonMode
          selected={selected}
          others={items.filter((item) => item !== selected)}
          onSelect={setSelectedId}
          onRemove={remove}
        />
      ) : (
        <NoData text={t.locale.no_items_to_compare} backButton={false} />
      )}
    </Layout>
  );
}
