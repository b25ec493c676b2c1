import { type PropsWithChildren, useEffect, useEffectEvent, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type Size, TutorialGround, TutorialOverlay } from '@/components';
import { useLanguageContext, useMapContext, useMapNavigation, useMapReader } from '@/contexts';
import { getStorageItem, setStorageItem } from '@/core/storage';
import { type Demonstration, startDemonstration } from './demonstration';
import { cardPosition, mapTutorialSteps } from './steps';

const COMPLETED_KEY = 'mapTutorialCompleted';
/**
 * After the tour has ended, it cannot start again for this long. In this time the map is put back, and the tour is
 * stored as completed.
 */
const QUIET_MS = 10_000;

interface MapTutorialProps extends PropsWithChildren {
  isMapReady: boolean;
  isSplitScreen: boolean;
  isBreadcrumbs: boolean;
  splitScreenTopMargin: number;
  containerDimensions: Size;
  fitBounds: () => void;
}

/**
 * The map, with the guided tour over it until the user has finished or skipped the tour once. The tour starts only when
 * the map is at rest.
 */
export function MapTutorial({ isMapReady, isSplitScreen, containerDimensions, children, ...props }: MapTutorialProps) {
  const { t } = useLanguageContext();
  const { isLoading, polygonsLoaded, isPolygonDrawingMode, isHomeTourDone, setIsMapTourOn } = useMapContext();
  const navigation = useMapNavigation();
  const readMap = useMapReader();
  const insets = useSafeAreaInsets();
  const [tour, setTour] = useState<{ demonstration: Demonstration; index: number }>();
  const [lastTutorialDismissal, setLastTutorialDismissal] = useState(0);
  const isAtRest = isMapReady && polygonsLoaded && !isLoading && !isPolygonDrawingMode;
  const mayBegin = !tour && isAtRest && (isHomeTourDone || !isSplitScreen);

  const begin = useEffectEvent(() => {
    if (!mayBegin || Date.now() - lastTutorialDismissal < QUIET_MS) return;
    setIsMapTourOn(true);
    setTour({ demonstration: startDemonstration(readMap, navigation, props.fitBounds), index: 0 });
  });
  useEffect(() => {
    async function checkTutorialStatus() {
      if (!(await getStorageItem(COMPLETED_KEY))) begin();
    }
    if (mayBegin) void checkTutorialStatus();
  }, [mayBegin]);

  // Resets `isMapTourOn` if the map closes during the tour. After the tour, `end` does that, once the map has been put
  // back.
  const breakOff = useEffectEvent(() => tour && setIsMapTourOn(false));
  useEffect(() => () => void breakOff(), []);

  const stage = {
    ...containerDimensions,
    topMargin: props.splitScreenTopMargin,
    bottomInset: insets.bottom,
    isSplitScreen,
  };
  const steps = mapTutorialSteps(t, stage).filter(({ id }) => id !== 'breadcrumbs' || props.isBreadcrumbs);
  const step = tour && steps[tour.index];

  function turnTo(demonstration: Demonstration, index: number) {
    demonstration.show(steps[index]?.id ?? 'welcome');
    setTour({ demonstration, index });
  }

  function end(demonstration: Demonstration) {
    setTour(undefined);
    setLastTutorialDismissal(Date.now());
    demonstration
      .putBack()
      .then(() => setStorageItem(COMPLETED_KEY, 'true'))
      .catch(console.error)
      .then(() => setIsMapTourOn(false));
  }

  return (
    <>
      <TutorialGround isCovered={tour !== undefined}>{children}</TutorialGround>
      {step && (
        <TutorialOverlay
          steps={steps}
          index={tour.index}
          onIndexChange={(index) => turnTo(tour.demonstration, index)}
          onEnd={() => end(tour.demonstration)}
          isCompact={isSplitScreen}
          size={containerDimensions}
          cardWidth={containerDimensions.width - 55}
          cardPosition={cardPosition(step, stage)}
        />
      )}
    </>
  );
}
