import { Children, isValidElement, type ReactElement, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useThemeContext } from '@/contexts';
import { Icon } from '../../icons/Icon';
import { Text } from '../../primitives/Text';
import { TABLET_SHEET_WIDTH } from '../sheet/Sheet';
import { PagerContext } from './pagerContext';
import { Track } from './Track';
import { useSnapping } from './useSnapping';

const CARD_SHARE = 0.72;
const LIFT = 50;
/** How many cards or pages are mounted on each side of the one shown. */
const NEIGHBOURS = 2;

export interface SwiperProps {
  children: ReactNode;
  /** "Animation" lifts the card in the middle, "Default" is a strip of cards, "Slider" shows one full-width page. */
  mode?: 'Animation' | 'Default' | 'Slider';
  /** "Animation": the space above the cards. */
  padding?: number;
  /** "Default" and "Slider": the card or page to show. */
  indexNumber?: number;
  /** "Default": the space at the top of each card's frame. */
  contentPadding?: number;
  isInActionSheet?: boolean;
}

interface ModeProps extends Pick<SwiperProps, 'padding' | 'indexNumber' | 'contentPadding'> {
  cards: ReactElement[];
  /** The width that the cards' sizes are calculated from. */
  width: number;
}

const MODES = { Animation: LiftedCards, Default: Strip, Slider: Pages };

export function Swiper({ children, mode = 'Animation', isInActionSheet = false, ...props }: SwiperProps) {
  const { isPad, windowWidth } = useThemeContext();
  const Mode = MODES[mode];

  return (
    <View style={styles.container}>
      <Mode
        {...props}
        cards={Children.toArray(children).filter(isValidElement)}
        width={isInActionSheet && isPad ? TABLET_SHEET_WIDTH : windowWidth}
      />
    </View>
  );
}

function LiftedCards({ cards, width, padding = 0 }: ModeProps) {
  const cardWidth = width * CARD_SHARE;
  const side = (width - cardWidth) / 2 - 10;
  const row = useSnapping({ count: cards.length, interval: cardWidth });

  return (
    <Track
      row={row}
      style={[
        styles.liftedRow,
        { width: cards.length * cardWidth + 2 * side, paddingTop: padding, paddingHorizontal: side },
      ]}
    >
      {cards.map((card, position) => (
        <LiftedCard
          key={card.key}
          position={position}
          width={cardWidth}
          offset={row.offset}
          isActive={position === row.index}
        >
          {Math.abs(position - row.index) <= NEIGHBOURS && card}
        </LiftedCard>
      ))}
    </Track>
  );
}

interface LiftedCardProps {
  position: number;
  width: number;
  offset: SharedValue<number>;
  isActive: boolean;
  children: ReactNode;
}

function LiftedCard({ position, width, offset, isActive, children }: LiftedCardProps) {
  const lift = useAnimatedStyle(() => ({
    transform: [{ translateY: interpolate(offset.get() / width - position, [-1, 0, 1], [0, -LIFT, 0], 'clamp') }],
  }));

  return (
    <Animated.View style={[styles.liftedCard, { width, zIndex: isActive ? 1 : 0 }, lift]}>{children}</Animated.View>
  );
}

function Strip({ cards, width, indexNumber, contentPadding = 0 }: ModeProps) {
  const [visibleWidth, setVisibleWidth] = useState(width);
  const cardWidth = width * CARD_SHARE;
  const interval = cardWidth + styles.strip.gap;
  const rowWidth = Math.max(visibleWidth, cards.length * interval);
  const row = useSnapping({
    count: cards.length,
    interval,
    startIndex: indexNumber,
    lastOffset: rowWidth - visibleWidth,
  });

  return (
    <Track
      row={row}
      style={[styles.strip, { width: rowWidth }]}
      onLayout={({ nativeEvent }) => setVisibleWidth(nativeEvent.layout.width)}
    >
      {cards.map((card, position) => (
        <View key={card.key} style={[styles.frame, { width: cardWidth, paddingTop: contentPadding }]}>
          {Math.abs(position - row.index) <= NEIGHBOURS && card}
        </View>
      ))}
    </Track>
  );
}

function Pages({ cards, width: expectedWidth, indexNumber }: ModeProps) {
  const { colors } = useThemeContext();
  // Measured, because a tablet's page sheet is narrower than the window.
  const [measuredWidth, setMeasuredWidth] = useState(0);
  const width = measuredWidth || expectedWidth;
  const row = useSnapping({ count: cards.length, interval: width, startIndex: indexNumber });

  return (
    <PagerContext value={{ nativeGesture: row.gesture, index: row.index }}>
      <Track
        row={row}
        style={{ width: cards.length * width }}
        onLayout={({ nativeEvent }) => setMeasuredWidth(nativeEvent.layout.width)}
      >
        {cards.map((card, position) => (
          <View key={card.key} style={[styles.frame, { width }]}>
            {Math.abs(position - row.index) <= NEIGHBOURS && card}
          </View>
        ))}
      </Track>
      <View style={[styles.counter, { backgroundColor: colors.realBlack }]}>
        <Icon name="camera" size={15} color={colors.alwaysWhite} />
        <Text weight="semiBold" size={14} color={colors.alwaysWhite}>{`${row.index + 1}/${cards.length}`}</Text>
      </View>
    </PagerContext>
  );
}

const styles = StyleSheet.create({
  container: { flexDirection: 'row' },
  liftedRow: { height: 500 },
  liftedCard: { paddingHorizontal: 8, alignItems: 'center' },
  strip: { justifyContent: 'center', gap: 1 },
  frame: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
  counter: {
    position: 'absolute',
    left: 16,
    bottom: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 5,
    paddingHorizontal: 10,
    borderRadius: 8,
    pointerEvents: 'none',
  },
});
