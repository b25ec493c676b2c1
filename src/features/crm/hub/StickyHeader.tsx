import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { between, StableBlurView, useCollapse } from '@/components';
import { useThemeContext } from '@/contexts';

export const TAB_BAR_HEIGHT = 55;
export const FOLDING_ROW_HEIGHT = 55;

/** The blurred background of the hub's tab bar and of a sub-tab's own controls below it. Lists scroll under it. */
export function StickyHeader({ children }: PropsWithChildren) {
  const { colors } = useThemeContext();

  return (
    <StableBlurView borderColor={colors.borderSecond} style={styles.header}>
      {children}
    </StableBlurView>
  );
}

/** A row of controls that folds away on scrolling down, unless it is fixed. It fades out before it is folded. */
export function ControlsRow({ isFixed = false, children }: PropsWithChildren<{ isFixed?: boolean }>) {
  const collapse = useCollapse();
  const fold = useAnimatedStyle(() => {
    const folded = isFixed ? 0 : collapse.get();
    return { height: between(FOLDING_ROW_HEIGHT, 0, folded), opacity: interpolate(folded, [0, 0.7, 1], [1, 0, 0]) };
  });

  return (
    <Animated.View testID="hub-controls" style={[styles.window, fold]}>
      <View style={styles.row}>{children}</View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    paddingTop: TAB_BAR_HEIGHT,
    borderBottomWidth: 0.5,
  },
  window: { overflow: 'hidden' },
  row: { height: FOLDING_ROW_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 10 },
});
