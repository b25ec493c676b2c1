import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { DayMarks } from '@/contexts';
import type { Colors } from '@/core/theme/palette';

/** The colours of a day's dots: one for each event, or a single one for a day with many events. */
export function dotColorsOf(marks: DayMarks | undefined, colors: Colors): string[] {
  return marks?.eventCount ? [colors.calendarOfficial] : (marks?.dots?.map(({ color }) => color) ?? []);
}

export function EventDots({ dotColors, style }: { dotColors: readonly string[]; style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.row, style]}>
      {dotColors.map((backgroundColor, index) => (
        <View key={index} testID="event-dot" style={[styles.dot, { backgroundColor }]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { position: 'absolute', alignSelf: 'center', flexDirection: 'row', gap: 2, pointerEvents: 'none' },
  dot: { width: 5, height: 5, borderRadius: 2.5 },
});
