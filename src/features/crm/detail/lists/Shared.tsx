import { useState } from 'react';
import { useLanguageContext } from '@/contexts';
import { showMessage } from '@/core/messages';
import type { ContactRecord } from '@/core/records/contact';
import type { ComparableRecord } from '@/core/records/listing';
import { useLatestRequest, useRequest } from '@/core/requests';
import { fetchSharedLists, getSharedList } from '../../api';
import { ListTab } from './ListTab';
import { sharedListsOf } from './rows';
import { SharedListCard } from './SharedListCard';

/** The lists of listings that were sent to the contact. Only one list at a time is open and shows its listings. */
export function Shared({ item: { Id } }: { item: ContactRecord }) {
  const { t } = useLanguageContext();
  const {
    data = [],
    isLoading,
    hasFailed,
    reload,
  } = useRequest((signal) => fetchSharedLists(Id, signal), { key: Id, enabled: Id > 0 });
  const opening = useLatestRequest();
  const [open, setOpen] = useState<{ sharedId: string; listings: ComparableRecord[] }>();

  const tellOfFailure = () => showMessage({ message: t.locale.error, type: 'danger' });

  function toggle(sharedId: string) {
    if (open?.sharedId === sharedId) return setOpen(undefined);
    void opening.run((signal) => getSharedList(sharedId, signal), {
      onAnswer: (listings) => (listings ? setOpen({ sharedId, listings }) : tellOfFailure()),
      onError: tellOfFailure,
    });
  }

  return (
    <ListTab
      data={sharedListsOf(data)}
      keyExtractor={({ SharedId }) => SharedId}
      renderItem={({ item, index }) => (
        <SharedListCard
          list={item}
          position={index + 1}
          listings={open?.sharedId === item.SharedId ? open.listings : undefined}
          onPress={() => toggle(item.SharedId)}
        />
      )}
      read={{ hasFailed, reload }}
      isLoading={isLoading}
      noDataText={t.locale.no_shared_for_contact}
    />
  );
}
