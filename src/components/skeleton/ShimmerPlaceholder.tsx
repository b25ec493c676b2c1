import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLanguageContext, useSplitScreenContext, useThemeContext } from '@/contexts';
import { system } from '@/platform/system';
import { Grid } from '../lists/Grid';
import { useColumns } from '../lists/useColumns';
import { favoriteLayouts } from './favoriteLayouts';
import { itemLayouts } from './itemLayouts';
import { pageLayouts } from './pageLayouts';
import { ShimmerBar } from './ShimmerBar';
import type { Frame, Layout, Shape } from './shapes';

const layouts = { ...itemLayouts, ...favoriteLayouts, ...pageLayouts };

export type ShimmerTheme = keyof typeof layouts;

interface ShimmerPlaceholderProps {
  /** The content that the skeleton imitates. By default, the skeleton consists of plain bordered bars. */
  theme?: ShimmerTheme;
  /** How many items are drawn. The skeleton of a whole page is drawn once. */
  length?: number;
  /** The number of columns, for layouts that imitate a list. By default, they have as many as that list. */
  numColumns?: number;
  /** Set it to false to make the bars grey and not card-coloured. Some layouts are always grey. */
  reverse?: boolean;
  /** For the theme "transparent", the width of a bar. For "long", a percentage of the content pane. */
  width?: Frame['width'];
  height?: number;
  radius?: number;
}

/** The skeleton of content that is still loading. */
export function ShimmerPlaceholder({
  theme = 'long',
  length = 1,
  numColumns,
  reverse = true,
  width,
  height = 70,
  radius,
}: ShimmerPlaceholderProps) {
  const { colors, windowWidth, windowHeight } = useThemeContext();
  const { t } = useLanguageContext();
  const { isInSplitScreen, contentFlexRatio } = useSplitScreenContext();
  const { top: safeTop } = useSafeAreaInsets();
  const columns = useColumns(numColumns);

  const paneWidth = isInSplitScreen && windowWidth > windowHeight ? windowWidth * contentFlexRatio : windowWidth;
  const frame: Frame = {
    colors,
    percent: (share) => (paneWidth * share) / 100,
    safeTop,
    isIOS: system.isIOS,
    width,
    height,
    radius,
  };
  const { arrangement, style, item, isAlwaysGrey }: Layout = layouts[theme];

  const items = Array.from({ length: arrangement === 'page' ? 1 : length }, (_, index) => (
    <Bones key={index} shape={item(frame, index)} reverse={reverse && !isAlwaysGrey} />
  ));
  const busy = { testID: 'skeleton', accessible: true, role: 'progressbar', 'aria-label': t.locale.loading } as const;

  if (arrangement === 'strip') {
    return (
      <ScrollView {...busy} horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={style}>
        {items}
      </ScrollView>
    );
  }
  return (
    <View {...busy} style={style}>
      {arrangement === 'list' ? (
        <Grid items={items} columns={columns} rowGap={10} renderItem={(card) => card} />
      ) : (
        items
      )}
    </View>
  );
}

function Bones({ shape, reverse }: { shape: Shape; reverse: boolean }) {
  if ('bar' in shape) return <ShimmerBar {...shape.bar} reverse={reverse} />;

  return (
    <View style={shape.style}>
      {shape.children.map((child, index) => (
        <Bones key={index} shape={child} reverse={reverse} />
      ))}
    </View>
  );
}
