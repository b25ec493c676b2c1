import type { ViewStyle } from 'react-native';
import { bar, bars, circle, column, type Frame, type Layout, row, rule, type Shape, spread } from './shapes';

const card = ({ colors }: Frame): ViewStyle => ({
  backgroundColor: colors.backgroundSecond,
  borderRadius: 12,
  overflow: 'hidden',
});

const avatars = (size: number): Layout => ({
  arrangement: 'box',
  style: { flexDirection: 'row', justifyContent: 'space-between', gap: 10, paddingHorizontal: 10, marginLeft: -5 },
  item: () =>
    column(
      { alignItems: 'center', gap: 5, marginTop: 10, marginBottom: 15 },
      circle(size, { marginBottom: 5 }),
      ...bars([65, 65], 10),
    ),
});

function articleLineWidth(index: number) {
  if (index % 2 === 0) return '90%';
  return index % 3 === 0 ? '70%' : '100%';
}

/** One bordered bar per item, for content without a layout of its own. Its width is a share of the content pane. */
function borderedBar({ percent, width, height, radius }: Frame): Shape {
  return {
    bar: {
      width: width === undefined ? '100%' : percent(Number.parseFloat(String(width))),
      height,
      radius,
      border: true,
    },
  };
}

export const itemLayouts = {
  valuationCard: {
    arrangement: 'list',
    isAlwaysGrey: true,
    item: (frame) =>
      row(
        card(frame),
        bar(85, 85, 12, { margin: 10, marginBottom: 10 }),
        column({ flex: 1, gap: 5 }, bar('97%', 40, 5), bar('97%', 20, 5), bar('97%', 15, 5)),
      ),
  },
  agentCard: {
    arrangement: 'list',
    isAlwaysGrey: true,
    item: (frame) =>
      row(
        { ...card(frame), paddingVertical: 5 },
        bar(85, 85, 40, { marginHorizontal: 10 }),
        column(
          { flex: 1, gap: 5 },
          ...bars(['35%', '55%'], 15, 5),
          column({ marginTop: 5, gap: 5 }, ...bars(['85%', '85%'], 15, 5)),
        ),
      ),
  },
  alarmCard: {
    arrangement: 'list',
    isAlwaysGrey: true,
    item: (frame) => {
      const inside = (share: number) => frame.percent(share) - 20;
      return column(
        { ...card(frame), padding: 10, gap: 5 },
        spread({ marginBottom: 5 }, bar(inside(80), 30), bar(18, 18, 3)),
        ...bars([inside(95), inside(30)], 10, 5),
        bar(inside(30), 10, 12, { alignSelf: 'flex-end' }),
      );
    },
  },
  blogCard: {
    arrangement: 'list',
    isAlwaysGrey: true,
    item: () =>
      row(
        { height: 95, paddingBottom: 5, paddingHorizontal: 20, gap: 10, alignItems: 'stretch' },
        column(
          { flex: 1, paddingVertical: 5, gap: 5 },
          ...bars(['100%', '65%'], 15, 5),
          bar('45%', 15, 5, { marginTop: 'auto' }),
        ),
        bar(90, 90),
      ),
  },
  contactCard: {
    arrangement: 'list',
    item: ({ colors, percent }, index) =>
      column(
        { overflow: 'hidden' },
        ...(index % 3 === 0 ? [bar(15, 20, 5), rule(colors.borderLight, { marginTop: 5, marginBottom: 10 })] : []),
        row(
          { marginTop: 10, gap: 5 },
          circle(60, { marginHorizontal: 5 }),
          column({ gap: 10 }, ...bars([50, 55, 30].map(percent), 10, 5)),
        ),
      ),
  },
  favoriteListActionSheet: {
    arrangement: 'box',
    item: () =>
      row(
        { paddingVertical: 18, paddingHorizontal: 16, gap: 12 },
        circle(18),
        column({ flex: 1, gap: 4, overflow: 'hidden' }, bar(200, 16, 4), bar(250, 12, 4)),
        ...bars([18, 18], 18, 4),
      ),
  },
  alarm: {
    arrangement: 'box',
    style: { flexDirection: 'row', justifyContent: 'space-between', gap: 5 },
    item: () => column({ gap: 3 }, bar(65, 65, 30), bar(65, 10)),
  },
  contact: avatars(70),
  contactSm: avatars(50),
  trendCard: {
    arrangement: 'box',
    isAlwaysGrey: true,
    item: ({ colors, percent }) =>
      spread({ gap: 5, backgroundColor: colors.background }, ...bars([22, 22, 22, 22].map(percent), 110)),
  },
  transparent: {
    arrangement: 'box',
    item: ({ width = '100%', height, radius = 0 }) => bar(width, height, radius, { marginTop: 10 }),
  },
  long: { arrangement: 'box', item: borderedBar },
  blogText: {
    arrangement: 'box',
    isAlwaysGrey: true,
    style: { gap: 10 },
    item: ({ radius = 0 }, index) => bar(articleLineWidth(index), 15, radius),
  },
  reportCard: {
    arrangement: 'box',
    isAlwaysGrey: true,
    style: { gap: 10 },
    item: (frame) =>
      row(
        { ...card(frame), height: 65, borderRadius: frame.radius ?? 10 },
        row(
          { width: '85%', paddingHorizontal: 10, gap: 10 },
          bar(50, 50),
          column({ flex: 1, gap: 5 }, bar('100%', 20, 5), bar('100%', 10, 5)),
        ),
      ),
  },
} satisfies Record<string, Layout>;
