import { StyleSheet } from 'react-native';
import { TouchableOpacity } from '@/components';
import { type DayEvent, useTimezoneContext } from '@/contexts';
import { type EventTimeRange, spanOf } from '../dayMinutes';
import { clockRange, foreignTimes, wholeRangeOf, type ZoneTimes } from '../timeTexts';
import { BlockText } from './BlockText';
import { toPoints } from './scale';

/** From this height on there is room for the times in both zones. */
const ROOMY_HEIGHT = 60;
/** Below this height, the title and the times share a line. */
const TWO_LINES_HEIGHT = 34;

interface PlainBlockProps {
  title: string;
  color: string;
  range: EventTimeRange;
  foreign?: ZoneTimes | null;
  onPress?: () => void;
  onLongPress?: () => void;
}

export function PlainBlock({ title, color, range, foreign, onPress, onLongPress }: PlainBlockProps) {
  const { start, end } = spanOf(range);
  const height = toPoints(end - start);
  const times = clockRange(range);

  return (
    <TouchableOpacity
      aria-label={`${title}, ${times}`}
      disabled={!onPress}
      hitSlop={0}
      onPress={onPress}
      onLongPress={onLongPress}
      backgroundColor={color}
      style={[styles.block, height < TWO_LINES_HEIGHT && styles.oneLine]}
    >
      <BlockText size={13} weight="semiBold" style={styles.title}>
        {title}
      </BlockText>
      {height >= ROOMY_HEIGHT ? (
        <>
          <BlockText size={12}>{times}</BlockText>
          {foreign && <BlockText>{`${foreign.label}: ${foreign.times}`}</BlockText>}
        </>
      ) : (
        height > 0 && <BlockText size={10}>{foreign ? `📍 ${foreign.label}` : times}</BlockText>
      )}
    </TouchableOpacity>
  );
}

export interface EventHandlers {
  onEventPress?: (event: DayEvent) => void;
  onEventLongPress?: (event: DayEvent) => void;
}

export function EventBlock({ event, onEventPress, onEventLongPress }: EventHandlers & { event: DayEvent }) {
  const { deviceTimezone } = useTimezoneContext().timezoneInfo;
  const isContinued = event.isPartOfMultiDayEvent && !event.isFirstDay;

  return (
    <PlainBlock
      title={isContinued ? `${event.title} ...` : event.title}
      color={event.color}
      range={event}
      foreign={foreignTimes(wholeRangeOf(event), event.timezone, deviceTimezone)}
      onPress={onEventPress && (() => onEventPress(event))}
      onLongPress={onEventLongPress && (() => onEventLongPress(event))}
    />
  );
}

const styles = StyleSheet.create({
  block: { flex: 1, paddingHorizontal: 8, paddingVertical: 3, borderRadius: 8, overflow: 'hidden' },
  oneLine: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingVertical: 0 },
  title: { flexShrink: 1 },
});
