import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { type DayEvent, useLanguageContext, useThemeContext } from '@/contexts';
import { useDelay } from '@/core/requests';
import { haptics } from '@/platform/haptics';
import { clampTimeToDay, floorToQuarter, rangeOn, type Span, spanOf } from '../dayMinutes';
import { type BlockPlace, placeBlocks } from './blockLayout';
import { ChoiceBlock } from './ChoiceBlock';
import type { Choice } from './choice';
import { EventBlock, type EventHandlers, PlainBlock } from './EventBlock';
import { NowLine } from './HourLines';
import { toMinutes, toPoints } from './scale';
import type { DragHandlers } from './useBlockDrag';

const COLUMN_GAP = 8;
/** The wait before a long press is reported, so that the user can see where it has landed. */
const REPORT_DELAY_MS = 200;

interface DayBlocksProps extends EventHandlers, DragHandlers {
  day: string;
  events?: readonly DayEvent[];
  choice?: Choice;
  onBackgroundLongPress: (minute: number) => void;
}

/** One day's blocks, over a background that takes a long press. */
export function DayBlocks({
  day,
  events = [],
  choice,
  onEventPress,
  onEventLongPress,
  onBackgroundLongPress,
  onChange,
  onDragStateChange,
}: DayBlocksProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const [pressed, setPressed] = useState<Span>();
  const report = useDelay();

  const places = placeBlocks([...events, ...(choice ? [choice.range] : [])].map(spanOf));

  function press(y: number) {
    const minute = clampTimeToDay(Math.round(toMinutes(y)));
    if (!choice) {
      const start = floorToQuarter(minute);
      setPressed({ start, end: clampTimeToDay(start + 60) });
      haptics.trigger('impactLight');
    }
    report.start(() => onBackgroundLongPress(minute), REPORT_DELAY_MS);
  }

  const longPress = Gesture.LongPress()
    .runOnJS(true)
    .onStart(({ y }) => press(y))
    .onFinalize(() => setPressed(undefined));

  return (
    <View style={styles.day}>
      <GestureDetector gesture={longPress} touchAction="pan-y">
        <View testID={`timeline-${day}`} collapsable={false} style={StyleSheet.absoluteFill} />
      </GestureDetector>
      {events.map((event, index) => (
        <Place key={event.id} place={places[index]}>
          <EventBlock event={event} onEventPress={onEventPress} onEventLongPress={onEventLongPress} />
        </Place>
      ))}
      <NowLine day={day} />
      {choice && (
        <Place place={places.at(-1)}>
          <ChoiceBlock choice={choice} onChange={onChange} onDragStateChange={onDragStateChange} />
        </Place>
      )}
      {pressed && (
        <Place place={{ ...pressed, column: 0, columnCount: 1 }}>
          <PlainBlock title={t.locale.new_event} color={colors.tavorinRed} range={rangeOn(day, pressed)} />
        </Place>
      )}
    </View>
  );
}

function Place({ place, children }: { place?: BlockPlace; children: ReactNode }) {
  if (!place) return null;
  const { start, end, column, columnCount } = place;
  const share = 100 / columnCount;

  return (
    <View
      style={[
        styles.place,
        { top: toPoints(start), height: toPoints(end - start), left: `${column * share}%`, width: `${share}%` },
      ]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  day: { flex: 1, marginRight: 16 - COLUMN_GAP },
  place: { position: 'absolute', paddingRight: COLUMN_GAP, paddingBottom: 1, pointerEvents: 'box-none' },
});
