import { StyleSheet, View } from 'react-native';
import { useLanguageContext, useThemeContext } from '@/contexts';
import type { AgentComparablesAnswer, AgentRegionFeature } from '@/core/records/agent';
import { propertyTypeIds } from '@/core/reference';
import { VisualMaps } from '@/features/map';

interface RegionMapProps {
  region: AgentRegionFeature;
  listings: AgentComparablesAnswer['features'];
}

const coordinateOf = ([longitude = Number.NaN, latitude = Number.NaN]: number[]) => ({ latitude, longitude });

/** A still map of one region, with a pin for each of the agent's recent listings. */
export function RegionMap({ region, listings }: RegionMapProps) {
  const { t } = useLanguageContext();
  const { colors } = useThemeContext();
  const ring = region.geometry?.coordinates?.[0];
  const markers = listings?.map(({ geometry, properties }) => ({
    coordinate: coordinateOf(geometry?.coordinates ?? []),
    label: propertyTypeIds(t, properties),
  }));

  return (
    <View testID="region-map" style={styles.frame}>
      {ring?.length ? (
        <VisualMaps
          mapType="standard"
          disableZoomControls
          disableZoomScroll
          color={colors.tavorinBlue}
          polygons={[{ id: 0, coordinates: ring.map(coordinateOf) }]}
          markers={markers?.length ? [{ group: 'label', markers }] : undefined}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { height: 200 } });
