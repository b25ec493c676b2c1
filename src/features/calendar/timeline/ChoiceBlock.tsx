import { StyleSheet, View, type ViewProps } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { adjustableProps, dropShadow, sharedStyles, withOpacity } from '@/components';
import { useLanguageContext, useThemeContext, useTimezoneContext } from '@/contexts';
import { clampTimeToDay, clockOf, dayOf, QUARTER, rangeOn, spanOf } from '../dayMinutes';
import { clockRange, foreignTimes } from '../timeTexts';
import { BlockText } from './BlockText';
import { type Choice, draggedSpan, type Grip, isAllowed } from './choice';
import { PlainBlock } from './EventBlock';
import { HOUR_HEIGHT, toPoints } from './scale';
import { type DragHandlers, useBlockDrag } from './useBlockDrag';

const COMPACT_BELOW = HOUR_HEIGHT - 5;
const HANDLE_SIZE = 24;
const HANDLE_MARGIN = 10;
const HANDLE_AREA = HANDLE_SIZE + 2 * HANDLE_MARGIN;

/** The time that is being chosen. Dragging the block moves it, and dragging a handle changes its start or its end. */
export function ChoiceBlock({ choice, ...handlers }: DragHandlers & { choice: Choice }) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { deviceTimezone } = useTimezoneContext().timezoneInfo;
  const { range, title, color, timezone, grips } = choice;
  const span = spanOf(range);
  const { preview, gestures } = useBlockDrag(span, handlers);

  const height = toPoints(span.end - span.start);
  const isCompact = height < COMPACT_BELOW;
  const lineCount = height > 1.5 * HOUR_HEIGHT ? 2 : 1;
  const showsPreview = preview && !isCompact;
  const shown = showsPreview
    ? rangeOn(dayOf(range.start), { start: clampTimeToDay(preview.start), end: clampTimeToDay(preview.end) })
    : range;
  const foreign = foreignTimes(shown, timezone, deviceTimezone);

  if (grips.length === 0) return <PlainBlock title={title} color={color} range={range} foreign={foreign} />;

  /** Lets a screen reader change the time in steps of a quarter hour, instead of by dragging. */
  const adjustable = (grip: Grip, label: string, value: string): ViewProps => ({
    ...adjustableProps((direction) => {
      const next = draggedSpan(span, grip, toPoints(direction * QUARTER));
      if (isAllowed(next, grip)) handlers.onChange(next);
    }),
    'aria-label': label,
    'aria-valuetext': value,
  });

  const face = (
    <View
      {...(grips.includes('move') && adjustable('move', title, clockRange(range)))}
      style={[styles.face, isCompact && styles.compact, { backgroundColor: color }]}
    >
      <GridPattern height={height} />
      <BlockText size={13} weight="semiBold" numberOfLines={lineCount} style={styles.shrink}>
        {title}
      </BlockText>
      {isCompact ? (
        <BlockText style={styles.shrink}>
          {foreign ? `${clockRange(range)} 📍 ${foreign.label}` : clockRange(range)}
        </BlockText>
      ) : (
        <View style={[styles.times, showsPreview && { backgroundColor: withOpacity(colors.realBlack, 0.45) }]}>
          <BlockText size={12} weight={showsPreview ? 'bold' : 'regular'}>
            {clockRange(shown)}
          </BlockText>
          {foreign && (
            <BlockText
              size={10}
              numberOfLines={lineCount}
              style={sharedStyles.textAlignCenter}
            >{`${foreign.label}: ${foreign.times}`}</BlockText>
          )}
        </View>
      )}
      {foreign && !isCompact && height < HOUR_HEIGHT && <BlockText style={styles.badge}>📍</BlockText>}
    </View>
  );

  const knob = (
    <View
      style={[
        styles.knob,
        { backgroundColor: colors.alwaysWhite, borderColor: color },
        dropShadow(colors.realBlack, { opacity: 0.25, radius: 2, offset: 1 }),
      ]}
    />
  );

  return (
    <View style={styles.frame}>
      {grips.includes('move') ? <GestureDetector gesture={gestures.move}>{face}</GestureDetector> : face}
      {grips.includes('top') && (
        <GestureDetector gesture={gestures.top}>
          <View {...adjustable('top', t.locale.start_time, clockOf(range.start))} style={[styles.handle, styles.top]}>
            {knob}
          </View>
        </GestureDetector>
      )}
      {grips.includes('bottom') && (
        <GestureDetector gesture={gestures.bottom}>
          <View {...adjustable('bottom', t.locale.end_time, clockOf(range.end))} style={[styles.handle, styles.bottom]}>
            {knob}
          </View>
        </GestureDetector>
      )}
    </View>
  );
}

/** A line for each quarter of an hour from the block's start, every fourth one stronger. */
function GridPattern({ height }: { height: number }) {
  const { colors } = useThemeContext();
  const step = toPoints(QUARTER);

  return Array.from({ length: Math.floor(height / step) }, (_, index) => (
    <View
      key={index}
      style={[
        styles.line,
        { top: index * step, opacity: index % 4 ? 0.15 : 0.25, backgroundColor: colors.alwaysWhite },
      ]}
    />
  ));
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  frame: { flex: 1, minHeight: 35, pointerEvents: 'box-none' },
  face: { ...centred, flex: 1, paddingHorizontal: 8, borderRadius: 8, overflow: 'hidden', cursor: 'pointer' },
  compact: { flexDirection: 'row', gap: 6, paddingHorizontal: HANDLE_SIZE + HANDLE_MARGIN },
  shrink: { flexShrink: 1, maxWidth: '100%', textAlign: 'center' },
  times: { alignItems: 'center', maxWidth: '100%', paddingHorizontal: 3, borderRadius: 6 },
  badge: { position: 'absolute', top: 2, right: HANDLE_AREA },
  line: { position: 'absolute', left: 8, right: 8, height: 1 },
  handle: { ...centred, position: 'absolute', width: HANDLE_AREA, height: HANDLE_AREA, cursor: 'pointer' },
  top: { top: -HANDLE_AREA / 2, right: 0 },
  bottom: { bottom: -HANDLE_AREA / 2, left: 0 },
  knob: { width: HANDLE_SIZE, height: HANDLE_SIZE, borderRadius: HANDLE_SIZE / 2, borderWidth: 2 },
});
