/*
 * Draws the background of a day timeline: one labelled rule per hour, a vertical edge beside the
 * labels, and a separate marker for the present time. Both parts are placed absolutely on the
 * scale that `HOUR_HEIGHT` sets, so they must lie in a container of the same scale as the event
 * blocks. The hour rules take no touches' meaning from anything else and hold no state, while the
 * marker keeps its own clock.
 */
import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components';
import { useThemeContext } from '@/contexts';
import { toFormTime } from '@/services/calendar';
import { dayOf, minuteOf } from '../dayMinutes';
import { HOUR_HEIGHT, toPoints } from './scale';

/**
 * Half of this height is subtracted from each row's top, so that the centred rule falls on the
 * hour: with `top` 20, the row of 03:00 begins at 20 + 150 - 7 = 163 and its rule lies at 170.
 */
const LABEL_HEIGHT = 14;
/**
 * 25 entries, since the day is closed by a rule at 24:00 as well as opened by one at 00:00.
 */
const HOURS = Array.from({ length: 25 }, (_, hour) => hour);

export function HourLines({ inset, top }: { inset: number; top: number }) {
  const { colors } = useThemeContext();
  const line = { backgroundColor: colors.borderSecond };

  return (
    <View aria-hidden style={StyleSheet.absoluteFill}>
      <View style={[styles.edge, line, { left: inset - 4 }]} />
      {HOURS.map((hour) => (
        <View key={hour} style={[styles.hour, { top: top + hour * HOUR_HEIGHT - LABEL_HEIGHT / 2 }]}>
          <Text size={11} style={[styles.label, { width: inset - 10 }]}>
            {`${String(hour).padStart(2, '0')}:00`}
          </Text>
          <View style={[styles.line, line]} />
        </View>
      ))}
    </View>
  );
}

/** The line at the present time. Only today's page shows it. */
export function NowLine({ day }: { day: string }) {
  const { colors } = useThemeContext();
  const [now, setNow] = useState(() => toFormTime(dayjs()));

  useEffect(() => {
    const timer = setInterval(() => setNow(toFormTime(dayjs())), 30_000);
    return () => clearInterval(timer);
  }, []);

  // The timer runs on pages of other days too, so after midnight the line leaves one page and
  // appears on the next within about 30 seconds.
  if (dayOf(now) !== day) return null;
  const red = { backgroundColor: colors.tavorinRed };

  return (
    <View style={[styles.now, red, { top: toPoints(minuteOf(now)) }]}>
      <View style={[styles.nowKnob, red]} />
    </View>
  );
}

const styles = StyleSheet.create({
  edge: { position: 'absolute', top: 0, bottom: 0, width: StyleSheet.hairlineWidth },
  hour: { position: 'absolute', left: 0, right: 0, height: LABEL_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  label: { textAlign: 'center' },
  line: { flex: 1, height: StyleSheet.hairlineWidth },
  now: { position: 'absolute', left: 0, right: 0, height: 1, pointerEvents: 'none' },
  nowKnob: { width: 7, height: 7, marginTop: -3, borderRadius: 3.5 },
});
