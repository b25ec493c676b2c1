import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { assistantTitleStyle, sharedStyles } from '@/components';
import { useLanguageContext, useMapContext, useThemeContext, useUserContext } from '@/contexts';
import { currentScreenName, goBack } from '@/core/navigation';
import { bottomTabList } from '@/core/options';
import { Levels } from '@/core/reference';
import { MainHeader } from '@/features/search';
import { Maps } from './main/Maps';

const RETURN_DELAY_MS = 500;
const drawableAnalyses = ['comparable', 'trend', 'demography'];

/** The main map: either a screen of its own, with a header, or the split screen's pane. */
export function MapContent({ isSplitScreen = false }: { isSplitScreen?: boolean }) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { isLogin } = useUserContext();
  const { activeTab, activeSubTab, activeLevel, isPolygonDrawingMode, isMapTourOn, setEnableRadiusEditing } =
    useMapContext();

  const tab = activeTab.value;
  const analysis = tab === 'analysis' ? activeSubTab : '';
  const isAboveCities = activeLevel === Levels.World || activeLevel === Levels.Country;
  const isRadius = tab === 'analysis' || tab === 'assistant';

  useFocusEffect(useCallback(() => () => setEnableRadiusEditing(false), [setEnableRadiusEditing]));

  // Comparables exist only around a point, and election results only from a city down.
  const hasNothingToShow = useEffectEvent(
    () => (analysis === 'comparable' && activeLevel !== Levels.Point) || (analysis === 'vote' && isAboveCities),
  );
  useEffect(() => {
    // The screen closes where it has nothing to show, but not during the tutorial, which visits such levels too and
    // then puts the map back.
    if (isSplitScreen || isMapTourOn || !hasNothingToShow()) return;
    const timer = setTimeout(() => currentScreenName() === 'Map' && goBack(), RETURN_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isSplitScreen, isMapTourOn, activeLevel, tab]);

  return (
    <View style={[sharedStyles.flex1, { backgroundColor: isSplitScreen ? colors.background : colors.header }]}>
      {!isSplitScreen && (
        <MainHeader
          isMap
          title={bottomTabList(t).find(({ value }) => value === tab)?.label ?? t.locale.layout_menu_locations}
          style={tab === 'AI' && assistantTitleStyle}
          radiusEditing={isRadius && !isPolygonDrawingMode}
        />
      )}
      <Maps
        isThematic
        isRadius={isRadius}
        isSplitScreen={isSplitScreen}
        enablePolygonEditor={isLogin && drawableAnalyses.includes(analysis) && !isAboveCities}
      />
    </View>
  );
}

export function MapScreenWrapper() {
  return <MapContent />;
}
