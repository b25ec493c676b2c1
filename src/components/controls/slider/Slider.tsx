import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { formatPiece } from '@/core/format';
import { Text } from '../../primitives/Text';
import { FieldLabel } from '../fields/FieldLabel';
import { MARKER_SIZE, SLIDER_HEIGHT, SliderMarker } from './SliderMarker';
import { intervalStops, listedStops } from './stops';

export interface SliderProps {
  label: string;
  unit?: string;
  isRequired?: boolean;
  /** One value, or the two ends of a range. */
  values: readonly number[];
  setValues?: (values: number[]) => void;
  /**
   * For values that are not evenly spaced, such as 1, 5, 20: all the values that a thumb can rest on, in ascending
   * order. `min`, `max` and `increment` are then ignored.
   */
  sliderValues?: readonly number[];
  min?: number;
  max?: number;
  increment?: number;
}

export function Slider({
  label,
  unit = '',
  isRequired,
  values,
  setValues,
  sliderValues,
  min = 0,
  max = 100,
  increment = 1,
}: SliderProps) {
  const { colors } = useThemeContext();
  const { language, t } = useLanguageContext();
  const [width, setWidth] = useState(0);

  // A copy of the values, so that the caption follows the thumb even if the caller doesn't pass new values back.
  const given = values.join();
  const [copy, setCopy] = useState({ given, values });
  if (copy.given !== given) setCopy({ given, values });

  const stops = sliderValues ? listedStops(sliderValues) : intervalStops(min, max, increment);
  const isRange = copy.values.length > 1;
  const [firstIndex = 0, secondIndex = 0] = copy.values.map(stops.indexOf);
  const first = useSharedValue(firstIndex);
  const second = useSharedValue(secondIndex);
  const pitch = Math.max(0, width - MARKER_SIZE) / Math.max(1, stops.lastIndex);
  const captions = copy.values.map((value) => `${formatPiece(value, language.value)} ${unit}`);

  /** Moves one thumb to a stop. The other thumb keeps its value, which may lie between two stops. */
  function moveTo(thumb: number, index: number) {
    const next = copy.values.map((value, position) => (position === thumb ? stops.valueAt(index) : value));
    setCopy({ given, values: next });
    setValues?.(next);
  }

  const chosenPart = useAnimatedStyle(() => {
    const [from, to] = isRange ? [first.get(), second.get()] : [0, first.get()];
    return { left: from * pitch, width: (to - from) * pitch };
  });

  return (
    <View>
      <View style={styles.header}>
        <FieldLabel isRequired={isRequired} style={styles.label}>
          {label}
        </FieldLabel>
        <Text style={styles.caption}>{captions.join(' - ')}</Text>
      </View>
      <View
        role="group"
        aria-label={label}
        onLayout={(event) => setWidth(event.nativeEvent.layout.width)}
        style={styles.slider}
      >
        <View style={[styles.track, { backgroundColor: colors.border }]}>
          <Animated.View style={[styles.chosenPart, { backgroundColor: colors.tavorinBlue }, chosenPart]} />
        </View>
        <SliderMarker
          label={isRange ? `${label} ${t.locale.Minimum}` : label}
          valueText={captions[0] ?? ''}
          stops={stops}
          pitch={pitch}
          index={firstIndex}
          lowest={0}
          highest={isRange ? Math.max(0, secondIndex - 1) : stops.lastIndex}
          position={first}
          // Where the two thumbs overlap, the one that still has room to move must receive the touch.
          isOnTop={firstIndex > stops.lastIndex / 2}
          onMove={(index) => moveTo(0, index)}
        />
        {isRange && (
          <SliderMarker
            label={`${label} ${t.locale.Maksimum}`}
            valueText={captions[1] ?? ''}
            stops={stops}
            pitch={pitch}
            index={secondIndex}
            lowest={Math.min(firstIndex + 1, stops.lastIndex)}
            highest={stops.lastIndex}
            position={second}
            isOnTop={false}
            onMove={(index) => moveTo(1, index)}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  label: { flexShrink: 1 },
  caption: { flexShrink: 1, textAlign: 'right', fontVariant: ['tabular-nums'] },
  slider: { height: SLIDER_HEIGHT, justifyContent: 'center' },
  track: { height: 4, borderRadius: 2, marginHorizontal: MARKER_SIZE / 2 },
  chosenPart: { position: 'absolute', height: 4, borderRadius: 2 },
});
