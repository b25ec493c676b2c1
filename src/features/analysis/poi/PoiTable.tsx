import { StyleSheet, View } from 'react-native';
import { PoiCard, ReadFailure } from '@/components';
import { useLanguageContext } from '@/contexts';
import { type PoiLocation, poiKinds } from './poiKinds';
import { type PoiCounts, usePoiCounts } from './usePoiCounts';

/** An area's schools, stops, health centres, pharmacies, parks and sports centres. */
export function PoiTable({ locationObject }: { locationObject: PoiLocation }) {
  return <PoiCards {...usePoiCounts(locationObject)} />;
}

export function PoiCards({ counts, hasFailed, retry }: PoiCounts) {
  const { t } = useLanguageContext();

  return (
    <View style={styles.grid}>
      {poiKinds.map(({ name, title, icon }) => (
        <View key={name} role="group" aria-label={t.locale[title]} style={styles.cell}>
          <PoiCard
            name={title}
            icon={icon}
            isReady={name in counts}
            size={counts[name]?.TotalCount ?? '-'}
            suffix={t.locale['ad.']}
          />
        </View>
      ))}
      {hasFailed && <ReadFailure isCompact onRetry={retry} style={styles.failure} />}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  cell: { flexGrow: 1, width: '47%', minHeight: 130 },
  failure: { width: '100%', marginVertical: 0 },
});
