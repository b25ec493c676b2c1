import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SheetPanel, SheetScrollView } from '@/components';
import { useMapContext, useThemeContext } from '@/contexts';
import { Countries } from '@/core/reference';
import { system } from '@/platform/system';
import { FactSections } from './FactSections';
import type { PointFacts } from './lines';

const Snap = { Collapsed: 0, Open: 1 } as const;

const HANDLE_HEIGHT = 16;
/** Holds until the content has been measured. */
const ASSUMED_HEIGHT = 120;
/** In a lower window the open sheet would hide the point itself. */
const LOWEST_WINDOW_TO_OPEN_IN = 750;

interface InformationProps extends PointFacts {
  countryId: number | undefined;
  /** The screen has a footer, which already keeps the map clear of Android's navigation bar. */
  hasFooter?: boolean;
  /** The user is working on the map. */
  mapInteraction: boolean;
}

/** What is known of a point in Turkey, in a sheet that leaves the map usable and cannot be dismissed. */
export function Information({ countryId, ...props }: InformationProps) {
  const { isPolygonDrawingMode, enableRadiusEditing } = useMapContext();
  const hasFacts = props.risk || props.parcel || props.zoningFeatures;
  const isInTheWay = isPolygonDrawingMode || enableRadiusEditing;

  return hasFacts && countryId === Countries.Turkey && !isInTheWay ? <InformationSheet {...props} /> : null;
}

function InformationSheet({ hasFooter, mapInteraction, ...facts }: Omit<InformationProps, 'countryId'>) {
  const { colors, windowHeight, isPad } = useThemeContext();
  const insets = useSafeAreaInsets();
  // On a phone, a wizard's steps, fields and footer leave the map no more room than a low window does.
  const isCramped = windowHeight < LOWEST_WINDOW_TO_OPEN_IN || (hasFooter && !isPad);
  const [index, setIndex] = useState<number>(isCramped ? Snap.Collapsed : Snap.Open);
  const [contentHeight, setContentHeight] = useState(ASSUMED_HEIGHT);

  // Only a touch that begins while the sheet shows collapses it: the long press that brought it up may still be held.
  const [wasInteracting, setWasInteracting] = useState(mapInteraction);
  if (mapInteraction !== wasInteracting) {
    setWasInteracting(mapInteraction);
    if (mapInteraction) setIndex(Snap.Collapsed);
  }

  const height = contentHeight + HANDLE_HEIGHT;
  const paddingBottom = system.isAndroid && hasFooter ? 4 : insets.bottom + 4;

  return (
    <SheetPanel
      visible
      closeOnDrag={false}
      snapPoints={[Math.round(height * (system.isIOS ? 0.25 : 0.45)), height]}
      index={index}
      onIndexChange={setIndex}
      backgroundColor={colors.backgroundSecond}
    >
      <SheetScrollView>
        <View
          testID="point-information"
          onLayout={({ nativeEvent }) => setContentHeight(Math.ceil(nativeEvent.layout.height))}
          style={[styles.content, { paddingBottom, opacity: index === Snap.Open ? 0.9 : 0.2 }]}
        >
          <FactSections {...facts} />
        </View>
      </SheetScrollView>
    </SheetPanel>
  );
}

const styles = StyleSheet.create({ content: { paddingTop: 12, paddingLeft: 16, paddingRight: 58 } });
