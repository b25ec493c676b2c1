import { StyleSheet, View } from 'react-native';
import { Sheet, Text, TouchableOpacity } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { LayerThumbnail } from './LayerThumbnail';
import type { MapTypeChoice } from './useMapTypes';

interface MapLayerModalProps extends MapTypeChoice {
  visible: boolean;
  onClose: () => void;
}

/** Offers the street map and the satellite map. The sheet stays open after a choice, so that the user can compare. */
export function MapLayerModal({ visible, onClose, mapType, satelliteMapType, setMapType }: MapLayerModalProps) {
  const { colors, theme } = useThemeContext();
  const { t } = useLanguageContext();
  const tiles = [
    { value: 'standard', caption: t.locale.map_street, look: `standart-${theme}` },
    { value: satelliteMapType, caption: t.locale.map_satellite, look: 'hybrid' },
  ] as const;

  return (
    <Sheet visible={visible} onClose={onClose} label={t.locale.map_tutorial_layers}>
      <View role="radiogroup" style={styles.tiles}>
        {tiles.map(({ value, caption, look }) => (
          <TouchableOpacity
            key={value}
            role="radio"
            aria-checked={value === mapType}
            onPress={() => setMapType(value)}
            style={[
              styles.tile,
              {
                backgroundColor: colors.backgroundSecond,
                borderColor: value === mapType ? colors.tavorinRed : colors.borderLight,
              },
            ]}
          >
            <View style={styles.picture}>
              <LayerThumbnail look={look} />
            </View>
            <Text weight="semiBold" style={styles.caption}>
              {caption}
            </Text>
          </TouchableOpacity>
        ))}
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', gap: 16, padding: 16, paddingBottom: 24 },
  tile: { flex: 1, borderRadius: 14, borderWidth: 2, overflow: 'hidden' },
  picture: { height: 100 },
  caption: { textAlign: 'center', paddingVertical: 10 },
});
