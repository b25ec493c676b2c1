import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { isValidCoordinate } from '@/core/geometry';
import { Marker } from '@/platform/map';
import type { MarkerProps } from '@/platform/map/interface';

interface CalloutMarkerProps extends Pick<MarkerProps, 'ref' | 'coordinate' | 'label' | 'onPress' | 'onCalloutPress'> {
  mapWidth: number;
  /** The callout's content. Without it the marker has no callout. */
  card?: ReactNode;
}

/** The platform's pin, which opens a card above itself. */
export function CalloutMarker({ mapWidth, card, label, ...props }: CalloutMarkerProps) {
  const { labels } = useLanguageContext();

  if (!isValidCoordinate(props.coordinate)) return null;
  return (
    <Marker
      {...props}
      label={label || labels.mapMarker}
      callout={card && <View style={[styles.callout, { width: Math.min(mapWidth * 0.9, 420) }]}>{card}</View>}
    />
  );
}

/** A callout of one line of text. */
export function CalloutLabel({ text }: { text: string | undefined }) {
  const { colors } = useThemeContext();

  return (
    <View style={[styles.bubble, { backgroundColor: colors.backgroundSecond, borderColor: colors.border }]}>
      <Text size={14} weight="medium" style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  callout: { flexDirection: 'row', justifyContent: 'center' },
  bubble: { flexShrink: 1, borderRadius: 10, borderWidth: 1, paddingHorizontal: 14, paddingVertical: 8 },
  text: { textAlign: 'center' },
});
