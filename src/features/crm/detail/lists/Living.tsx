import { ComparableCard, type useListingSelection } from '@/components';
import { useLanguageContext } from '@/contexts';
import type { ContactRecord } from '@/core/records/contact';
import { useRequest } from '@/core/requests';
import { getPrimaryPhone } from '@/services/contacts';
import { fetchListingsByPhone } from '../../api';
import { ListTab } from './ListTab';
import { newestFirst } from './rows';

interface LivingProps extends Pick<ReturnType<typeof useListingSelection>, 'selectionProps'> {
  item: ContactRecord;
}

/** The listings that were published with the contact's number. They can be picked for sharing. */
export function Living({ item: contact, selectionProps }: LivingProps) {
  const { t } = useLanguageContext();
  const phone = getPrimaryPhone(contact);
  const {
    data = [],
    isLoading,
    hasFailed,
    reload,
  } = useRequest((signal) => fetchListingsByPhone(phone, signal), {
    key: phone,
    enabled: phone !== '',
  });

  return (
    <ListTab
      data={newestFirst(data)}
      keyExtractor={({ TavorinId }) => String(TavorinId)}
      renderItem={({ item }) => <ComparableCard item={item} listMode isComparableCard {...selectionProps(item)} />}
      read={{ hasFailed, reload }}
      isLoading={isLoading}
      noDataText={t.locale.no_listing_found_for_contact}
    />
  );
}
