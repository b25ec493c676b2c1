import { StyleSheet, View } from 'react-native';
import { PoiCard } from '@/components';
import { Levels } from '@/core/reference';
import type { PoiLocation } from '../../poi/poiKinds';
import { type DemographySummary, useDemographySummary } from './useDemographySummary';

/** Sums up who lives in the county of a location. */
export function DemographyTable({ locationObject }: { locationObject: PoiLocation }) {
  return <DemographyCards {...useDemographySummary(locationObject, Levels.County)} />;
}

export function DemographyCards({ items, isLoading }: DemographySummary) {
  if (items.length === 0) return null;

  return (
    <View style={styles.grid}>
      {items.map(({ Head, Icon, Value, Name }) => (
        <View key={Icon} role="group" aria-label={Head} style={styles.cell}>
          {/* A sum of shares can carry a long tail of binary rounding. */}
          <PoiCard
            name={Head}
            icon={Icon}
            prefix="%"
            size={Number(Value.toFixed(2))}
            suffix={Name}
            isReady={!isLoading}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  cell: { flexGrow: 1, width: '47%', minHeight: 130 },
});
