import { useEffect, useRef, useState } from 'react';
import { type LayoutRectangle, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { useThemeContext } from '@/contexts';
import type { SelectOption } from '@/core/options';
import { system } from '@/platform/system';
import { Text } from '../primitives/Text';
import { TouchableOpacity } from '../primitives/TouchableOpacity';
import { EdgeFade } from '../surfaces/EdgeFade';
import { useScrollEdges } from '../surfaces/useScrollEdges';
import { TabUnderline } from './TabUnderline';

/**
 * The bar scrolls until the selected tab is this far from the left edge, so that the tab before it can be seen. The
 * last tab has as much space after it.
 */
const PEEK = 50;

export interface AnimatedTabBarProps<Option extends SelectOption> {
  list: readonly (Option | null)[] | undefined;
  /** The selected tab, found by its `value`. Without it, the first tab is underlined. */
  searchType?: Pick<Option, 'value'> | null;
  setSearchType?: (option: Option) => void;
  /** Called whenever a tab is laid out. */
  onReset?: () => void;
  lineColor?: string;
  textColor?: string;
  textSize?: number;
  /** Style of the bar. Its background colour is also used for the fades at the edges. */
  containerStyle?: StyleProp<ViewStyle>;
  /** The top margin of the labels, which moves them towards the underline. */
  lineMargin?: number;
  showEdgeFade?: boolean;
}

/** A scrolling row of text tabs with an underline that slides to the selected one. */
export function AnimatedTabBar<Option extends SelectOption>({ list = [], ...props }: AnimatedTabBarProps<Option>) {
  const tabs = list.filter((option) => option !== null);
  // When the labels change, for example with the language, the bar mounts anew, measures them and returns to its start.
  const identity = JSON.stringify([props.textSize, tabs.map(({ value, label }) => [value, label])]);

  return <MeasuredTabs key={identity} tabs={tabs} {...props} />;
}

function MeasuredTabs<Option extends SelectOption>({
  tabs,
  searchType,
  setSearchType,
  onReset,
  lineColor,
  textColor,
  textSize = 15,
  containerStyle,
  lineMargin = 0,
  showEdgeFade = system.isAndroid,
}: Omit<AnimatedTabBarProps<Option>, 'list'> & { tabs: Option[] }) {
  const { colors } = useThemeContext();
  const animated = !useReducedMotion();
  const scrollView = useRef<ScrollView>(null);
  const { hidesLeft, hidesRight, scrollProps } = useScrollEdges();
  const [barWidth, setBarWidth] = useState(0);
  const [frames, setFrames] = useState<Record<number, LayoutRectangle>>({});

  const selectedIndex = searchType ? tabs.findIndex(({ value }) => value === searchType.value) : 0;
  const selectedFrame = frames[selectedIndex];
  const selectedX = selectedFrame?.x;
  const overflows = barWidth > 0 && Object.values(frames).reduce((sum, { width }) => sum + width, 0) >= barWidth;

  useEffect(() => {
    if (!overflows || selectedX === undefined) return;
    scrollView.current?.scrollTo({ x: Math.max(0, selectedX - PEEK), animated });
  }, [overflows, selectedX, animated]);

  const background = StyleSheet.flatten(containerStyle)?.backgroundColor;
  const fadeColor = typeof background === 'string' ? background : colors.background;

  return (
    <View style={[styles.bar, containerStyle]}>
      {showEdgeFade && hidesLeft && <EdgeFade edge="left" color={fadeColor} />}
      <ScrollView
        {...scrollProps}
        ref={scrollView}
        role="tablist"
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        onLayout={(event) => {
          scrollProps.onLayout(event);
          setBarWidth(event.nativeEvent.layout.width);
        }}
        style={styles.strip}
      >
        <TabUnderline frame={selectedFrame} color={lineColor ?? colors.tavorinBlue} />
        {tabs.map((option, index) => (
          <TouchableOpacity
            key={String(option.value)}
            role="tab"
            aria-label={option.label}
            aria-selected={index === selectedIndex}
            disabled={option.disabled}
            onPress={() => setSearchType?.(option)}
            onLayout={({ nativeEvent: { layout } }) => {
              onReset?.();
              // On a hidden screen, views report a width of 0, which must not be kept.
              if (layout.width > 0) setFrames((measured) => ({ ...measured, [index]: layout }));
            }}
            style={[styles.tab, { marginTop: lineMargin }, index === tabs.length - 1 && styles.lastTab]}
          >
            <Text weight="semiBold" size={textSize} color={option.disabled ? colors.textDisabled : textColor}>
              {option.label}
            </Text>
          </TouchableOpacity>
        ))}
      </ScrollView>
      {showEdgeFade && hidesRight && <EdgeFade edge="right" color={fadeColor} />}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  strip: { height: 27, marginTop: 10, marginBottom: 8 },
  tab: { paddingHorizontal: 10, borderRadius: 50 },
  lastTab: { marginRight: PEEK },
});
