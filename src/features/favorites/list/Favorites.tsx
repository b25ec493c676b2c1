import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CircleButton, CurrencyButton, Layout, ReadFailure, View } from '@/components';
import { useContactsContext, useLanguageContext } from '@/contexts';
import { showMessage } from '@/core/messages';
import { navigate, useScreenParams, useSetScreenParams } from '@/core/navigation';
import { useWrite } from '@/core/requests';
import { fetchListingToShare } from '../api';
import type { FavoriteItemCard } from '../cards/favoriteItemCard';
import { CreateFavoriteListActionSheet } from '../sheets/CreateFavoriteListActionSheet';
import { useFavoriteCards, useListings } from '../useFavoriteCards';
import { useListSummary } from '../useListSummary';
import { useNamedList } from '../useNamedList';
import { useRemoveFromList } from '../useRemoveFromList';
import { ListTabs } from './ListTabs';
import { NormalMode } from './NormalMode';

export function Favorites() {
  const { t } = useLanguageContext();
  const { selectedListName } = useScreenParams('Favorites');
  const setParams = useSetScreenParams('Favorites');
  const summary = useListSummary();
  const { lists } = summary;
  const [isCreating, setIsCreating] = useState(false);

  const list = useNamedList(lists, selectedListName) ?? lists?.[0];
  const { listings, hasFailedIn, countIn, retry } = useListings(lists);
  const listData = useFavoriteCards(list, listings);
  const remove = useRemoveFromList(list);

  const hasFailed = summary.hasFailed || hasFailedIn(list);
  const hasCards = listData.items.length > 0;
  const status = !lists && summary.isLoading ? 'loading' : listData.status;

  function handleCompareCard(selectedId: string) {
    if (list) navigate('ComparisonScreen', { listName: list.name, listings, selectedId });
  }

  const buttons = () => (
    <View style={styles.buttons}>
      {hasCards && <ShareListButton items={listData.items} />}
      <CurrencyButton />
    </View>
  );

  return (
    <Layout header={{ title: t.locale.favorites, left: 'back', right: buttons }}>
      {lists && list && (
        <ListTabs
          lists={lists}
          listings={listings}
          countIn={countIn}
          selected={list}
          onSelect={(name) => setParams({ selectedListName: name })}
          onCreate={() => setIsCreating(true)}
        />
      )}
      {hasFailed && (
        <ReadFailure isCompact={hasCards} onRetry={summary.hasFailed ? summary.reload : retry} style={styles.failure} />
      )}
      {(hasCards || !hasFailed) && (
        <NormalMode key={list?.id} listData={{ ...listData, status }} onCompare={handleCompareCard} onRemove={remove} />
      )}
      <CreateFavoriteListActionSheet visible={isCreating} onClose={() => setIsCreating(false)} />
    </Layout>
  );
}

function ShareListButton({ items }: { items: FavoriteItemCard[] }) {
  const { t } = useLanguageContext();
  const { showContactShareSheet } = useContactsContext();
  const { isBusy, run } = useWrite();

  const handleShareList = () =>
    run(() => Promise.all(items.map(({ TavorinId }) => fetchListingToShare(TavorinId))), {
      leadOn(answers) {
        const details = answers.filter((detail) => detail !== null);
        if (details.length > 0) showContactShareSheet(details);
        else showMessage({ message: t.locale.error, type: 'danger' });
      },
    });

  return <CircleButton iconName="share" isLoading={isBusy} disabled={isBusy} onPress={handleShareList} />;
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 8 },
  failure: { marginTop: 0, marginHorizontal: 16 },
});
