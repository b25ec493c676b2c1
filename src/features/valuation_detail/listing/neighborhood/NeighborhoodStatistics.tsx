import { StyleSheet, View } from 'react-native';
import { PoiCard, Text } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { demographySummaryObject } from '@/core/demographySummary';
import type { ComparableDetailRecord } from '@/core/records/listing';
import { Countries } from '@/core/reference';
import { useRequest } from '@/core/requests';
import { PoiCards } from '@/features/analysis/poi/PoiTable';
import { usePoiCounts } from '@/features/analysis/poi/usePoiCounts';
import { type DistrictIds, fetchDistrictStatistics } from './api';

type NeighborhoodLocation = Pick<ComparableDetailRecord, keyof DistrictIds | 'CountyName' | 'DistrictName'>;

/** Who lives in a listing's district, and the amenities it has. */
export function NeighborhoodStatistics({ locationObject }: { locationObject: NeighborhoodLocation }) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { CityId, CountyId, DistrictId, CountyName, DistrictName } = locationObject;

  if (!CityId || !CountyId || !DistrictId) return null;
  const ids = { CityId, CountyId, DistrictId, CountryId: locationObject.CountryId || Countries.Turkey };

  return (
    <View testID="neighborhood" style={styles.block}>
      <View>
        <Text role="heading" weight="semiBold" size={18}>
          {t.locale.neighborhood_statistics}
        </Text>
        <Text size={14} color={colors.textLight}>
          {DistrictName && CountyName ? `${DistrictName}, ${CountyName}` : t.locale.area_demographics}
        </Text>
      </View>
      <Demographics ids={ids} />
      <Amenities ids={ids} />
    </View>
  );
}

function Demographics({ ids }: { ids: DistrictIds }) {
  const { t } = useLanguageContext();
  const { data, isLoading } = useRequest((signal) => fetchDistrictStatistics(ids, signal), {
    key: ids,
    keepPreviousData: true,
    onError: (error) => console.error('Error fetching demographic data:', error),
  });
  const summary = data && demographySummaryObject(data.demography, data.origins, t, data.election);
  const entries = summary ? Object.values(summary).filter(({ Value }) => Value) : [];

  if (entries.length === 0) return null;
  return (
    <>
      <Text role="heading" weight="semiBold" size={16}>
        {t.locale.demographics}
      </Text>
      <View style={styles.cards}>
        {entries.map(({ Head, Icon, Value, Name }) => (
          <View key={Icon} role="group" aria-label={Head} style={styles.card}>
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
    </>
  );
}

function Amenities({ ids }: { ids: DistrictIds }) {
  const { t } = useLanguageContext();
  const counts = usePoiCounts(ids);

  if (Object.keys(counts).length === 0) return null;
  return (
    <>
      <Text role="heading" weight="semiBold" size={16}>
        {t.locale.amenities}
      </Text>
      <PoiCards counts={counts} />
    </>
  );
}

const styles = StyleSheet.create({
  block: { gap: 10 },
  cards: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12 },
  card: { width: '48.5%', minHeight: 120 },
});
