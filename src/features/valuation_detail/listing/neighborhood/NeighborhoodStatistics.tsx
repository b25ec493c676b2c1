import { StyleSheet, View } from 'react-native';
import { Text } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import type { ComparableDetailRecord } from '@/core/records/listing';
import { Countries, Levels } from '@/core/reference';
import { DemographyCards, PoiCards, useDemographySummary, usePoiCounts } from '@/features/analysis';

type DistrictIds = Record<'CityId' | 'CountyId' | 'DistrictId' | 'CountryId', number>;
type NeighborhoodLocation = Pick<ComparableDetailRecord, keyof DistrictIds | 'CountyName' | 'DistrictName'>;

/** Who lives in a listing's district, and which amenities the district has. */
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
  const summary = useDemographySummary(ids, Levels.District);

  if (summary.items.length === 0) return null;
  return (
    <>
      <Text role="heading" weight="semiBold" size={16}>
        {t.locale.demographics}
      </Text>
      <DemographyCards {...summary} />
    </>
  );
}

function Amenities({ ids }: { ids: DistrictIds }) {
  const { t } = useLanguageContext();
  const amenities = usePoiCounts(ids);

  if (Object.keys(amenities.counts).length === 0) return null;
  return (
    <>
      <Text role="heading" weight="semiBold" size={16}>
        {t.locale.amenities}
      </Text>
      <PoiCards {...amenities} />
    </>
  );
}

const styles = StyleSheet.create({ block: { gap: 10 } });
