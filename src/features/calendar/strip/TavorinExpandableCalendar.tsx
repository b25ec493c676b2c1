import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { dropShadow, ShimmerPlaceholder, TouchableOpacity } from '@/components';
import { type MarkedDates, useLanguageContext, useThemeContext } from '@/contexts';
import type { Theme } from '@/core/theme/palette';
import { SidewaysPager } from '../SidewaysPager';
import { StripHeader } from './StripHeader';
import { CLOSED_HEIGHT, KNOB_HEIGHT, WEEK_HEIGHT } from './sizes';
import { daysOfWeek, firstWeekOf, MONTH_WEEKS, monthNumberOf, turnedDay, weekNumberOf } from './stripPages';
import { useExpansion } from './useExpansion';
import { WeekRow } from './WeekRow';

const PLACEHOLDER_MS = 150;
const TRAVEL = (MONTH_WEEKS - 1) * WEEK_HEIGHT;

interface StripProps {
  /** "YYYY-MM-DD", like every day in this component. */
  currentDate: string;
  markedDates: MarkedDates;
  /** 0 is Sunday. */
  firstDayOfWeek?: number;
  /** Without its knob, the strip cannot be opened into a month. */
  hideKnob?: boolean;
  allowShadow?: boolean;
  onDayPress: (day: string) => void;
  onDayLongPress?: (day: string) => void;
  /** Called when the user turns to another week or month, with the day there that should become the current one. */
  onPageChange: (day: string) => void;
}

/**
 * A week that pages sideways and can be pulled open into a month. The calendar library has such a strip too, but it
 * always shows a month while a screen reader is on, and in a browser it assumes that every user has a screen reader.
 */
export function TavorinExpandableCalendar({ allowShadow = true, ...props }: StripProps) {
  const { colors, theme } = useThemeContext();
  const [drawnTheme, setDrawnTheme] = useState<Theme>();

  useEffect(() => {
    const timer = setTimeout(() => setDrawnTheme(theme), PLACEHOLDER_MS);
    return () => clearTimeout(timer);
  }, [theme]);

  return (
    <View
      testID="expandable-calendar"
      style={[
        styles.frame,
        { backgroundColor: props.hideKnob ? colors.backgroundSecond : colors.background },
        allowShadow && dropShadow(colors.shadow, { opacity: 0.12, radius: 4, offset: 4 }),
      ]}
    >
      {drawnTheme === theme ? (
        <Strip {...props} />
      ) : (
        <View style={[styles.placeholder, props.hideKnob && styles.withoutKnob]}>
          <ShimmerPlaceholder theme="calendar" length={1} reverse={false} />
        </View>
      )}
    </View>
  );
}

function Strip({
  currentDate,
  markedDates,
  firstDayOfWeek = 1,
  hideKnob = false,
  onDayPress,
  onDayLongPress,
  onPageChange,
}: StripProps) {
  const { colors } = useThemeContext();
  const { labels } = useLanguageContext();
  const { phase, openness, pull, setOpen } = useExpansion(TRAVEL, !hideKnob);
  const showsMonth = phase !== 'closed';
  const isMoving = phase === 'moving';
  const week = weekNumberOf(currentDate, firstDayOfWeek);
  const month = monthNumberOf(currentDate);
  const heightAbove = (week - firstWeekOf(month, firstDayOfWeek)) * WEEK_HEIGHT;

  const opening = useAnimatedStyle(() => ({ height: WEEK_HEIGHT + openness.get() * TRAVEL }));
  // Keeps the current week in view while the month closes around it.
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: (openness.get() - 1) * heightAbove }] }));

  const turn = (direction: 1 | -1) => onPageChange(turnedDay(currentDate, showsMonth ? 'month' : 'week', direction));

  function pressDay(day: string) {
    onDayPress(day);
    setOpen(false);
  }

  const renderWeek = (number: number, isInert: boolean, ofMonth?: number) => (
    <WeekRow
      key={number}
      days={daysOfWeek(number, firstDayOfWeek)}
      month={ofMonth}
      markedDates={markedDates}
      isInert={isInert || isMoving}
      onDayPress={pressDay}
      onDayLongPress={onDayLongPress}
    />
  );

  function renderMonth(number: number, isInert: boolean) {
    const first = firstWeekOf(number, firstDayOfWeek);
    return Array.from({ length: MONTH_WEEKS }, (_, row) => renderWeek(first + row, isInert, number));
  }

  return (
    <GestureDetector gesture={pull}>
      <View style={hideKnob && styles.withoutKnob}>
        <StripHeader currentDate={currentDate} firstDayOfWeek={firstDayOfWeek} showsMonth={showsMonth} onTurn={turn} />
        <Animated.View style={[styles.opening, opening]}>
          {showsMonth ? (
            <Animated.View style={slide}>
              <SidewaysPager page={month} onTurn={turn} renderPage={renderMonth} style={styles.month} />
            </Animated.View>
          ) : (
            <SidewaysPager key={firstDayOfWeek} page={week} onTurn={turn} renderPage={renderWeek} style={styles.week} />
          )}
        </Animated.View>
        {!hideKnob && (
          <TouchableOpacity
            aria-label={labels.showMonth}
            aria-expanded={showsMonth}
            disabled={isMoving}
            hitSlop={0}
            onPress={() => setOpen(!showsMonth)}
            style={styles.knobArea}
          >
            <View style={[styles.knob, { backgroundColor: colors.inputIcon }]} />
          </TouchableOpacity>
        )}
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  frame: { borderBottomLeftRadius: 12, borderBottomRightRadius: 12 },
  placeholder: { height: CLOSED_HEIGHT, overflow: 'hidden' },
  withoutKnob: { height: CLOSED_HEIGHT - KNOB_HEIGHT + 12 },
  opening: { overflow: 'hidden' },
  week: { height: WEEK_HEIGHT },
  month: { height: MONTH_WEEKS * WEEK_HEIGHT },
  knobArea: { height: KNOB_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  knob: { width: 40, height: 4, borderRadius: 2, opacity: 0.5 },
});
