import { useEffect, useState } from 'react';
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
/** The content's height until it has been measured. */
const ASSUMED_HEIGHT = 120;
/** The sheet starts open only if the app's window is at least this high. Otherwise it would hide the point itself. */
const LOWEST_WINDOW_TO_OPEN_IN = 750;
/** The open sheet leaves this much of the map's height free for the pin and its parcel. Longer content scrolls. */
const ROOM_ABOVE = 170;

interface InformationProps extends PointFacts {
  countryId: number | undefined;
  /** The screen has a footer, which already keeps the map clear of Android's navigation bar. */
  hasFooter?: boolean;
  /** How often the user has touched the map or its controls. The sheet collapses whenever this changes. */
  interactions: number;
  mapHeight: number;
  /** How much of the map the open sheet covers: 0 while it is collapsed or gone. */
  onCoverChange: (height: number) => void;
  /** How much of it the sheet covers while it is collapsed, whether it is or not. 0 once it is gone. */
  onClosedCoverChange?: (height: number) => void;
}

/** What is known of a point in Turkey, in a sheet that leaves the map usable and cannot be dismissed. */
export function Information({ countryId, ...props }: InformationProps) {
  const { isPolygonDrawingMode, enableRadiusEditing } = useMapContext();
  const hasFacts = props.risk || props.parcel || props.zoningFeatures;
  const isInTheWay = isPolygonDrawingMode || enableRadiusEditing;

  return hasFacts && countryId === Countries.Turkey && !isInTheWay ? <InformationSheet {...props} /> : null;
}

function InformationSheet({
  hasFooter,
  interactions,
  mapHeight,
  onCoverChange,
  onClosedCoverChange,
  ...facts
}: Omit<InformationProps, 'countryId'>) {
  const { colors, windowHeight } = useThemeContext();
  const insets = useSafeAreaInsets();
  const [contentHeight, setContentHeight] = useState(ASSUMED_HEIGHT);

  /** Where the sheet last came to rest, and the number of interactions by then. The next interaction collapses it. */
  const [rest, setRest] = useState<{ index: number; at: number }>({
    index: windowHeight < LOWEST_WINDOW_TO_OPEN_IN ? Snap.Collapsed : Snap.Open,
    at: interactions,
  });
  const index = rest.at === interactions ? rest.index : Snap.Collapsed;

  const height = Math.min(contentHeight + HANDLE_HEIGHT, Math.max(Math.round(mapHeight) - ROOM_ABOVE, ASSUMED_HEIGHT));
  useEffect(() => {
    if (index !== Snap.Open) return;
    onCoverChange(height);
    return () => onCoverChange(0);
  }, [index, height, onCoverChange]);

  const closedHeight = Math.round(height * (system.isIOS ? 0.25 : 0.45));
  useEffect(() => {
    onClosedCoverChange?.(closedHeight);
    return () => onClosedCoverChange?.(0);
  }, [closedHeight, onClosedCoverChange]);

  const paddingBottom = system.isAndroid && hasFooter ? 4 : insets.bottom + 4;

  return (
    <SheetPanel
      visible
      closeOnDrag={false}
      snapPoints={[closedHeight, height]}
      index={index}
      onIndexChange={(reached) => setRest({ index: reached, at: interactions })}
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
