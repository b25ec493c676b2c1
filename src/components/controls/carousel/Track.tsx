import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import type { SnappingRow } from './useSnapping';

interface TrackProps extends Pick<ViewProps, 'onLayout'> {
  row: SnappingRow;
  /** Style of the moving row. It must state the row's whole width: Android ignores touches on a child outside it. */
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The frame in which a part of a carousel's row is visible. */
export function Track({ row, style, onLayout, children }: TrackProps) {
  return (
    <GestureDetector gesture={row.gesture} touchAction="pan-y">
      <View testID="carousel" onLayout={onLayout} style={styles.window} {...row.screenReaderProps}>
        <Animated.View style={[styles.row, style, row.rowStyle]}>{children}</Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden' },
  row: { flexGrow: 1, flexDirection: 'row', alignItems: 'center' },
});
