import { type PropsWithChildren, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type Size, sharedStyles, TutorialGround, TutorialOverlay } from '@/components';
import { useLanguageContext, useMapContext, useThemeContext, useUserContext } from '@/contexts';
import { Levels } from '@/core/reference';
import { getStorageItem, setStorageItem } from '@/core/storage';
import { system } from '@/platform/system';
import { getCardPositionStyle, homeTutorialSteps } from './steps';

const COMPLETED_KEY = 'homeTutorialBasicCompleted';
const START_DELAY_MS = 1000;
const SCROLL_DELAY_MS = 300;

interface HomeTutorialProps extends PropsWithChildren {
  scrollToTop: () => void;
}

/** The home screen under its guided tour, which starts once the screen has settled, and ends when done or skipped. */
export function HomeTutorial({ scrollToTop, children }: HomeTutorialProps) {
  const { geoMapDecided } = useUserContext();
  const { setIsHomeTourDone } = useMapContext();
  const [isVisible, setIsVisible] = useState(false);

  useEffect(() => {
    if (!geoMapDecided) return;
    const showUnlessCompleted = async () => {
      const isCompleted = Boolean(await getStorageItem(COMPLETED_KEY));
      setIsVisible(!isCompleted);
      setIsHomeTourDone(isCompleted);
    };
    const timer = setTimeout(showUnlessCompleted, START_DELAY_MS);
    return () => clearTimeout(timer);
  }, [geoMapDecided, setIsHomeTourDone]);

  function dismiss() {
    setIsVisible(false);
    setIsHomeTourDone(true);
  }

  return (
    <View style={sharedStyles.flex1}>
      <TutorialGround isCovered={isVisible}>{children}</TutorialGround>
      {isVisible && <Tour scrollToTop={scrollToTop} onDismiss={dismiss} />}
    </View>
  );
}

function Tour({ scrollToTop, onDismiss }: { scrollToTop: () => void; onDismiss: () => void }) {
  const { t } = useLanguageContext();
  const { windowWidth, windowHeight } = useThemeContext();
  const { showSplitScreenMap: isSplitScreen, activeLevel } = useMapContext();
  const { top, bottom } = useSafeAreaInsets();
  const [size, setSize] = useState<Size>({ width: windowWidth, height: windowHeight });
  const [chosenIndex, setIndex] = useState(0);

  // On Android the header's controls, which the tour frames, lie a little lower.
  const stage = {
    width: size.width,
    height: size.height,
    top: system.isAndroid ? top + 3 : top,
    bottom,
    isSplitScreen,
    isAtWorld: activeLevel === Levels.World,
  };
  const steps = homeTutorialSteps(t, stage);
  // While the map shows the world, the tour has one step less. On a split screen the user can move the map to the world
  // during the tour, so the chosen step may no longer exist.
  const index = Math.min(chosenIndex, steps.length - 1);
  const step = steps[index];

  const unfoldHeader = useEffectEvent(() => step?.needsTopOfScreen && scrollToTop());
  useEffect(() => {
    const timer = setTimeout(unfoldHeader, SCROLL_DELAY_MS);
    return () => clearTimeout(timer);
  }, [index]);

  function end(how: 'skipped' | 'finished') {
    if (how === 'finished') scrollToTop();
    // A failure has been logged; the tour stays, and the next press tries again.
    setStorageItem(COMPLETED_KEY, 'true').then(onDismiss, () => {});
  }

  if (!step) return null;
  return (
    <View style={styles.cover} onLayout={({ nativeEvent: { layout } }) => setSize(layout)}>
      <TutorialOverlay
        steps={steps}
        index={index}
        onIndexChange={setIndex}
        onEnd={end}
        size={size}
        cardWidth={size.width - 40}
        cardPosition={getCardPositionStyle(step, stage)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ cover: { position: 'absolute', inset: 0, zIndex: 100 } });
