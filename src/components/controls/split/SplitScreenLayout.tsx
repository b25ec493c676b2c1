import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  SplitScreenLayoutProvider,
  type SplitScreenLayoutValue,
  unsplitLayout,
  useSplitScreenPreference,
  useThemeContext,
} from '@/contexts';
import { dropShadow } from '../../styles/colors';
import { SplitDivider } from './SplitDivider';

/** The content's share of the window at first, for panes side by side and for panes one above the other. */
const DEFAULT_SHARE = { row: 0.55, column: 0.6 };

interface SplitScreenLayoutProps {
  children: ReactNode;
  mapComponent?: ReactNode;
  showMap?: boolean;
}

/** Shows the map beside the content in landscape, and below it in portrait. The content stays mounted throughout. */
export function SplitScreenLayout({ children, mapComponent, showMap = false }: SplitScreenLayoutProps) {
  const { colors, windowWidth, windowHeight } = useThemeContext();
  const { shouldShowSplitScreen } = useSplitScreenPreference();
  const direction = windowWidth > windowHeight ? 'row' : 'column';
  const isRow = direction === 'row';

  const [split, setSplit] = useState({ direction, share: DEFAULT_SHARE[direction] });
  const [isDragging, setIsDragging] = useState(false);
  const setShare = (share: number) => setSplit({ direction, share });
  const resetToDefault = () => setShare(DEFAULT_SHARE[direction]);
  if (split.direction !== direction) resetToDefault();

  const { share } = split;
  const isSplit = shouldShowSplitScreen && showMap && !!mapComponent;
  const layout: SplitScreenLayoutValue = {
    isInSplitScreen: true,
    contentFlexRatio: isRow ? share : 1,
    mapFlexRatio: isRow ? 1 - share : 0,
    splitDirection: direction,
    isDragging,
  };

  return (
    <SplitScreenLayoutProvider value={isSplit ? layout : unsplitLayout}>
      <View style={[styles.fill, { flexDirection: direction }]}>
        <View
          testID="content-pane"
          style={
            isSplit
              ? [styles.content, { flex: share }, dropShadow(colors.realBlack, { opacity: 0.2, radius: 5 })]
              : styles.fill
          }
        >
          {children}
        </View>
        {isSplit && (
          <>
            <SplitDivider
              isUpright={isRow}
              share={share}
              length={isRow ? windowWidth : windowHeight}
              onDraggingChange={setIsDragging}
              onChange={setShare}
              onReset={resetToDefault}
            />
            <View style={[styles.map, { flex: 1 - share }]}>{mapComponent}</View>
          </>
        )}
      </View>
    </SplitScreenLayoutProvider>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { zIndex: 1 },
  map: { overflow: 'hidden' },
});
