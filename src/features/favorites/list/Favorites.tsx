import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CircleButton, CurrencyButton, Layout, View } from '@/components';
import { useContactsContext, useFavoritesContext, useLanguageContext } from '@/contexts';
import { showMessage } from '@/core/messages';
import { navigate, useScreenParams, useSetScreenParams } from '@/core/navigation';
import { fetchListingToShare } from '../api';
import type { FavoriteItemCard } from '../cards/favoriteItemCard';
import { CreateFavoriteListActionSheet } from '../sheets/CreateFavoriteListActionSheet';
import { useFavoriteCards, useListings } from '../useFavoriteCards';
import { useRemoveFromList } from '../useRemoveFromList';
import { ListTabs } from './ListTabs';
import { NormalMode } from './NormalMode';

export function Favorites() {
  const { t } = useLanguageContext();
  const { selectedListName } = useScreenParams('Favorites');
  const setParams = useSetScreenParams('Favorites');
  const lists = useFavoritesContext().favoriteListSummary?.Result;
  const [isCreating, setIsCreating] = useState(false);

  const list = lists?.find(({ name }) => name === selectedListName) ?? lists?.[0];
  const listings = useListings(lists);
  const listData = useFavoriteCards(list, listings);
  const remove = useRemoveFromList(list);

  function handleCompareCard(selectedId: string) {
    if (list) navigate('ComparisonScreen', { listName: list.name, listings, selectedId });
  }

  const buttons = () => (
    <View style={styles.buttons}>
      {listData.items.length > 0 && <ShareListButton items={listData.items} />}
      <CurrencyButton />
    </View>
  );

  return (
    <Layout header={{ title: t.locale.favorites, left: 'back', right: buttons }}>
      {lists && list && (
        <ListTabs
          lists={lists}
          listings={listings}
          selected={list}
          onSelect={(name) => setParams({ selectedListName: name })}
          onCreate={() => setIsCreating(true)}
        />
      )}
      <NormalMode key={list?.id} listData={listData} onCompare={handleCompareCard} onRemove={remove} />
      <CreateFavoriteListActionSheet visible={isCreating} onClose={() => setIsCreating(false)} />
    </Layout>
  );
}

function ShareListButton({ items }: { items: FavoriteItemCard[] }) {
  const { t } = useLanguageContext();
  const { showContactShareSheet } = useContactsContext();
  const [isPreparing, setIsPreparing] = useState(false);

  async function handleShareList() {
    setIsPreparing(true);
    const answers = await Promise.all(items.map(({ TavorinId }) => fetchListingToShare(TavorinId)));
    const details = answers.filter((detail) => detail !== null);
    if (details.length > 0) showContactShareSheet(details);
    else showMessage({ message: t.locale.error, type: 'danger' });
    setIsPreparing(false);
  }

  return <CircleButton iconName="share" isLoading={isPreparing} disabled={isPreparing} onPress={handleShareList} />;
}

const styles = StyleSheet.create({ buttons: { flexDirection: 'row', gap: 8 } });
