import { NoData, ValuationCard } from '@/components';
import { useLanguageContext, useValuationsRevision } from '@/contexts';
import type { ContactRecord } from '@/core/records/contact';
import { useRequest } from '@/core/requests';
import { fetchPortfolio, forgetPortfolio } from '../../api';
import { ListTab } from './ListTab';

/** The valuations that are linked with the contact. */
export function Portfolio({ item: { Id } }: { item: ContactRecord }) {
  const { t } = useLanguageContext();
  const revision = useValuationsRevision();
  const { data, hasFailed, isLoading, isRefreshing, reload } = useRequest((signal) => fetchPortfolio(Id, signal), {
    key: [Id, revision],
    enabled: Id > 0,
  });

  function refresh() {
    forgetPortfolio(Id);
    void reload();
  }

  if (!Id) return <NoData text="Contact ID not found" />;

  return (
    <ListTab
      data={data}
      read={{ hasFailed, reload: refresh }}
      keyExtractor={(property) => String(property.Id)}
      renderItem={({ item }) => <ValuationCard item={item} animation />}
      isLoading={isLoading}
      refreshing={isRefreshing}
      onRefresh={refresh}
      noDataText={t.locale.no_portfolio_data}
    />
  );
}
