import { StyleSheet, View } from 'react-native';
import { sharedStyles, Text, ValuationCard } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import type { ContactRecord } from '@/core/records/contact';
import { useRequest } from '@/core/requests';
import { fetchPortfolio, forgetPortfolio } from '../../api';
import { ListTab } from './ListTab';

/** The valuations that are linked with the contact. */
export function Portfolio({ item: { Id } }: { item: ContactRecord }) {
  const { t } = useLanguageContext();
  const { data, error, hasFailed, isLoading, isRefreshing, reload } = useRequest(
    (signal) => fetchPortfolio(Id, signal),
    {
      key: Id,
      enabled: Id > 0,
    },
  );

  function refresh() {
    forgetPortfolio(Id);
    void reload();
  }

  if (!Id) return <Failure message="Contact ID not found" />;
  const message = (error instanceof Error && error.message) || 'Failed to load portfolio data';

  return (
    <ListTab
      data={hasFailed ? [] : data?.Properties}
      keyExtractor={(property) => String(property.Id)}
      renderItem={({ item }) => (
        <ValuationCard item={item} animation onDelete={({ Succsessful }) => Succsessful && refresh()} />
      )}
      isLoading={isLoading}
      refreshing={isRefreshing}
      onRefresh={refresh}
      noDataText={t.locale.no_portfolio_data}
      ListEmptyComponent={hasFailed ? <Failure message={message} hint={t.locale.try_again} /> : null}
    />
  );
}

function Failure({ message, hint }: { message: string; hint?: string }) {
  const { colors } = useThemeContext();

  return (
    <View style={styles.failure}>
      <Text color={colors.red} style={sharedStyles.textAlignCenter}>
        {message}
      </Text>
      {!!hint && (
        <Text size={13} color={colors.textLight}>
          {hint}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  failure: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 6, padding: 30 },
});
