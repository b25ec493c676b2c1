import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ActionSheetHeader, ReadFailure, Sheet, ShimmerPlaceholder, useConfirm } from '@/components';
import { useFavoritesContext, useLanguageContext, useModalManagerContext } from '@/contexts';
import { withDeadline } from '@/core/http';
import { navigate } from '@/core/navigation';
import type { FavoriteList, FavoriteListSummaryEntry } from '@/core/records/favorite';
import { useWrite } from '@/core/requests';
import { fillPlaceholders } from '@/locales';
import { haptics } from '@/platform/haptics';
import { DEFAULT_LIST_NAME } from '../listTitle';
import { useListSummary } from '../useListSummary';
import { CreateFavoriteListActionSheet } from './CreateFavoriteListActionSheet';
import { FavoriteListRow } from './FavoriteListRow';

/** The longest time for which a list ignores further taps while its toggle waits for an answer. */
const TOGGLE_GUARD_MS = 10_000;

/** Stands for the default list, which the service creates when the first favourite is saved under id 0. */
const FUTURE_DEFAULT_LIST: FavoriteListSummaryEntry = {
  id: 0,
  name: DEFAULT_LIST_NAME,
  isDefault: true,
  itemIds: [],
  itemCount: 0,
  comparables: [],
};

/** Set while `CreateFavoriteListActionSheet` takes the place of this sheet. Each opens once the other has gone. */
interface HandOver {
  list?: FavoriteList;
  isNameSheetShown: boolean;
}

/**
 * Adds a listing to favourite lists or removes it from them, and manages the lists themselves.
 * `showFavoriteListActionSheet` of the modal manager context opens this sheet for a listing.
 */
export function FavoriteListActionSheet() {
  const { t } = useLanguageContext();
  const { favoriteListItem, hideFavoriteListActionSheet } = useModalManagerContext();
  const summary = useListSummary(favoriteListItem !== null);
  const { addToFavorite, removeFromFavorite, deleteFavoriteList } = useFavoritesContext();
  const confirm = useConfirm();
  const toggling = useWrite<number>('runsAlongside');
  const deletion = useWrite<number>('runsAlongside');
  const [handOver, setHandOver] = useState<HandOver>();

  const listingId = String(favoriteListItem?.TavorinId ?? '');
  const lists = summary.lists ?? [];
  const isUnknown = summary.hasFailed && !summary.lists;
  const rows = isUnknown || lists.some(({ isDefault }) => isDefault) ? lists : [FUTURE_DEFAULT_LIST, ...lists];

  async function toggle({ id, comparables }: FavoriteListSummaryEntry) {
    const isDone = await (comparables.includes(listingId)
      ? removeFromFavorite(id, listingId)
      : addToFavorite(id, listingId));
    if (isDone) haptics.trigger('notificationSuccess');
  }

  function view({ name }: FavoriteList) {
    hideFavoriteListActionSheet();
    setTimeout(() => navigate('Favorites', { selectedListName: name }), 100);
  }

  async function askToDelete({ id, name, comparables }: FavoriteListSummaryEntry) {
    const question = fillPlaceholders(t.locale.delete_list_confirmation_message, {
      listName: name,
      itemCount: comparables.length,
    });
    if (await confirm(t.locale.delete_list, question, t.locale.delete)) await deleteFavoriteList(id);
  }

  const startNaming = (list?: FavoriteList) => setHandOver({ list, isNameSheetShown: false });
  const showNameSheet = (isNameSheetShown: boolean) => setHandOver((held) => held && { ...held, isNameSheetShown });

  return (
    <>
      <Sheet
        visible={favoriteListItem !== null && !handOver}
        label={t.locale.add_to_favorites}
        onClose={hideFavoriteListActionSheet}
        onClosed={() => showNameSheet(true)}
        contentStyle={styles.body}
        header={
          <ActionSheetHeader
            multiSelect
            title={t.locale.add_to_favorites}
            handleClose={hideFavoriteListActionSheet}
            handleAdd={() => startNaming()}
            handleAddIconName="plus"
            addLabel={t.locale.create_new_list}
          />
        }
      >
        {summary.hasFailed && <ReadFailure isCompact={!isUnknown} onRetry={summary.reload} />}
        {summary.isLoading ? (
          <ShimmerPlaceholder theme="favoriteListActionSheet" length={rows.length} />
        ) : (
          rows.map((list) => (
            <FavoriteListRow
              key={list.id}
              list={list}
              isMarked={list.comparables.includes(listingId)}
              isToggling={toggling.isRunning(list.id)}
              onToggle={() => toggling.run(() => withDeadline(toggle(list), TOGGLE_GUARD_MS), { name: list.id })}
              onView={() => view(list)}
              onDelete={() => deletion.run(() => askToDelete(list), { name: list.id })}
              onRename={() => startNaming(list)}
            />
          ))
        )}
      </Sheet>
      <CreateFavoriteListActionSheet
        visible={handOver?.isNameSheetShown ?? false}
        list={handOver?.list}
        onClose={() => showNameSheet(false)}
        onClosed={() => setHandOver(undefined)}
      />
    </>
  );
}

const styles = StyleSheet.create({ body: { paddingHorizontal: 20, paddingVertical: 10 } });
