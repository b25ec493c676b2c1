import { BottomTabBarHeightCallbackContext, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useContext } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';
import { GradientIcon, Icon, StableBlurView } from '@/components';
import { useLanguageContext, useScrollContext, useSplitScreenLayout, useThemeContext } from '@/contexts';
import type { TabName } from '@/core/navigation';
import { bottomTab } from '@/core/options';
import { system } from '@/platform/system';
import { isTabName, tabs } from './tabs';

const BAR_HEIGHT = 50;
const CLEARANCE_BELOW_ITEMS = 5;
const FADED = system.isIOS ? 0.5 : 0.6;

/** Floats over the content, and fades on the UI thread as the content scrolls. */
export function TabBar({ state, navigation, insets }: BottomTabBarProps) {
  const { isInSplitScreen, splitDirection } = useSplitScreenLayout();
  const { height, start, end } = useScrollContext().scrollAnimationValues;
  const reportHeight = useContext(BottomTabBarHeightCallbackContext);

  const isAboveMap = isInSplitScreen && splitDirection !== 'row';
  const bottomInset = isAboveMap ? 0 : insets.bottom;

  const fade = useDerivedValue(() =>
    interpolate(height.get(), [start.get(), end.get()], [1, FADED], Extrapolation.CLAMP),
  );

  function select({ key, name, params }: (typeof state.routes)[number], isFocused: boolean) {
    const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (!isFocused && !event.defaultPrevented) navigation.navigate(name, params);
  }

  return (
    <View
      testID="main-tabs"
      role="tablist"
      onLayout={(event) => reportHeight?.(event.nativeEvent.layout.height)}
      style={[styles.bar, { height: BAR_HEIGHT + bottomInset, paddingBottom: bottomInset + CLEARANCE_BELOW_ITEMS }]}
    >
      <MenuBlur fade={fade} />
      {state.routes.map(
        (route, index) =>
          isTabName(route.name) && (
            <TabItem
              key={route.key}
              name={route.name}
              isFocused={index === state.index}
              fade={fade}
              onPress={() => select(route, index === state.index)}
            />
          ),
      )}
    </View>
  );
}

function MenuBlur({ fade }: { fade: SharedValue<number> }) {
  const { colors, theme } = useThemeContext();
  const fading = useAnimatedStyle(() => ({ opacity: fade.get(), borderTopWidth: fade.get() }));

  return (
    <Animated.View
      testID="tab-bar-background"
      style={[StyleSheet.absoluteFill, { borderTopColor: colors.borderTab }, fading]}
    >
      <StableBlurView
        blurType={theme}
        blurAmount={19}
        style={[styles.fill, { backgroundColor: system.isIOS ? colors.bottomTabBarOpal : colors.bottomTabBar }]}
      />
    </Animated.View>
  );
}

interface TabItemProps {
  name: TabName;
  isFocused: boolean;
  fade: SharedValue<number>;
  onPress: () => void;
}

function TabItem({ name, isFocused, fade, onPress }: TabItemProps) {
  const { t } = useLanguageContext();
  const { colors } = useThemeContext();
  const { value, icon, focusedIcon } = tabs[name];
  const glyph = isFocused ? focusedIcon : icon;

  // The Home icon fades with the bar, and the other icons fade more strongly.
  const fading = useAnimatedStyle(() => ({ opacity: name === 'HomeStack' ? fade.get() : fade.get() ** 2 }));

  return (
    <Pressable
      role="tab"
      aria-label={bottomTab(t, value).label}
      aria-selected={isFocused}
      android_disableSound
      onPress={onPress}
      style={styles.fill}
    >
      <Animated.View style={[styles.tabItem, fading]}>
        {name === 'AIStack' ? (
          <GradientIcon name={glyph} size={23} />
        ) : (
          <Icon name={glyph} size={22} color={isFocused ? colors.tavorinRed : colors.textLight} />
        )}
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0, flexDirection: 'row' },
  fill: { flex: 1 },
  tabItem: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingTop: CLEARANCE_BELOW_ITEMS },
});
