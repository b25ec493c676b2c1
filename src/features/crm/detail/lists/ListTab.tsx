import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { AnimatedFlatList, type ListProps } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { useTabPadding } from '../useTabPadding';

/** The cards of one kind of record that is linked with the contact. */
export function ListTab<Row>({ isLoading, ...props }: ListProps<Row>) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const padding = useTabPadding();

  if (isLoading && !props.data?.length) {
    return (
      <ActivityIndicator aria-label={t.locale.loading} size="small" color={colors.textLight} style={styles.spinner} />
    );
  }
  return (
    <AnimatedFlatList
      {...props}
      disableBackButtonOnNoData
      ItemSeparatorComponent={Gap}
      contentContainerStyle={padding}
    />
  );
}

function Gap() {
  return <View style={styles.gap} />;
}

const styles = StyleSheet.create({ spinner: { flex: 1 }, gap: { height: 10 } });
