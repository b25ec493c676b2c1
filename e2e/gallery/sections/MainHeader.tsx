/*
 * Places a page with a header, banners, a marquee and bottom buttons inside a split-screen layout,
 * where a plain green view takes the place of the map. Content reads from the layout context
 * whether the screen is split and passes that to the header. Its scroll view reports to the
 * handler from useScrollAnimation.
 */
import Animated from 'react-native-reanimated';
import {
  BottomActionButtonList,
  Header,
  Marquee,
  RealizedValueCTA,
  SellerPromotionBanner,
  SplitScreenLayout,
  Text,
  useScrollAnimation,
  View,
} from '@/components';
import { useSplitScreenLayout, useThemeContext } from '@/contexts';

/**
 * Fills the callbacks of the banners and bottom buttons, so pressing them changes nothing.
 */
const ignore = () => {};

/**
 * Its hooks run beneath SplitScreenLayout, so they can see context provided there; called in
 * MainHeader they would run above it.
 */
function Content() {
  const { colors } = useThemeContext();
  const { isInSplitScreen } = useSplitScreenLayout();
  const { scrollHandler } = useScrollAnimation();

  // The fixed content height of 3000 leaves room to scroll however few children there are. A
  // throttle of 16 ms allows about one scroll event per frame at 60 Hz.
  return (
    <View backgroundColor={colors.background} style={{ flex: 1 }}>
      <Header
        title="Analysis"
        isSplitScreen={isInSplitScreen}
        searchBar={<View backgroundColor={colors.headerRedInput} style={{ height: 44, borderRadius: 40 }} />}
      />
      <Animated.ScrollView
        onScroll={scrollHandler}
        scrollEventThrottle={16}
        contentContainerStyle={{ height: 3000, padding: 16, gap: 16 }}
      >
        <SellerPromotionBanner onPress={ignore} />
        <RealizedValueCTA onPress={ignore} />
        <Marquee reverse duration={10000} style={{ maxWidth: 180 }}>
          <Text numberOfLines={1}>Flats by the sea for next summer</Text>
        </Marquee>
      </Animated.ScrollView>
      <BottomActionButtonList type="secondary" positionLeft onCancel={ignore} onPress={ignore}>
        3 Selected
      </BottomActionButtonList>
    </View>
  );
}

export default function MainHeader() {
  const { colors } = useThemeContext();

  return (
    <SplitScreenLayout showMap mapComponent={<View backgroundColor={colors.green100} style={{ flex: 1 }} />}>
      <Content />
    </SplitScreenLayout>
  );
}
