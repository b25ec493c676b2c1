/*
 * Describes the placeholder for four full pages as trees of shapes. Nothing is drawn here: the
 * renderer calls an entry's `item` with a frame, and the helpers from `shapes` turn sizes and
 * styles into nested plain objects. Values that depend on the device, such as the safe area and
 * the theme's colours, come in through the frame, while shapes without such values are built once
 * and shared.
 */
import { bar, bars, cells, circle, column, type Frame, type Layout, row, rule, type Shape, spread } from './shapes';

/** Adds the height of the status bar, which covers the top of the page. */
const fromTop = ({ safeTop, isIOS }: Frame, points: number) => points + safeTop - (isIOS ? 17 : 0);

/**
 * The banner is absolute, so it takes no room in its column and the content after it starts at the
 * page's top. That content therefore needs its own top padding from `fromTop`. With a `safeTop` of
 * 47 on iOS, the banner is 122 + 47 - 17 = 152 high.
 */
const banner = (frame: Frame): Shape =>
  bar(frame.percent(100), fromTop(frame, 122), 0, { position: 'absolute', top: 0 });

/** A round picture that overlaps the banner. Its border keeps the two apart. */
const avatar = ({ colors }: Frame, size: number) => circle(size, { borderWidth: 3, borderColor: colors.background });

/**
 * Built once and placed in `comparablePage` several times, so these objects must not be changed
 * after creation.
 */
const lineWithCircle = spread({ paddingHorizontal: 20 }, bar('40%', 15), circle(40));
const lineWithValue = spread({ paddingHorizontal: 40, marginVertical: 5 }, bar('40%', 15), bar(50, 15));

/**
 * `satisfies` checks each entry against `Layout` but keeps the exact keys, so a misspelt page name
 * fails to compile.
 */
export const pageLayouts = {
  calendar: {
    arrangement: 'page',
    item: () =>
      column(
        { padding: 10, borderRadius: 12, overflow: 'hidden' },
        spread(
          { paddingTop: 10, marginBottom: 16, paddingHorizontal: 33 },
          bar(10, 10, 3),
          bar(120, 18, 4),
          bar(10, 10, 3),
        ),
        row({ marginBottom: 12 }, ...cells(7, {}, bar(24, 12, 3))),
        row({}, ...cells(7, { paddingVertical: 4 }, circle(28))),
      ),
  },
  agentPage: {
    arrangement: 'page',
    isAlwaysGrey: true,
    // The banner comes first so that the avatar is painted over it. Content starts at 80 and the
    // banner ends at 122, both shifted alike, so the avatar overlaps it by 42 points on each
    // device. The second row of bars needs 420 points with its gaps, hence the hidden overflow.
    item: (frame) =>
      column(
        {},
        banner(frame),
        column(
          { paddingTop: fromTop(frame, 80), paddingHorizontal: 18, gap: 10 },
          spread({ marginBottom: 12 }, avatar(frame, 86), bar(50, 50)),
          ...bars(['50%', '90%', '45%'], 15),
          row({ gap: 5, marginVertical: 10 }, ...bars([65, 80, 65], 25)),
          ...bars(['65%', '60%'], 15),
          row({ gap: 10, paddingHorizontal: 5, marginTop: 15, overflow: 'hidden' }, ...bars([110, 90, 90, 100], 25)),
          bar('100%', 260),
          bar('40%', 15, 12, { marginHorizontal: 5, marginTop: 10, marginBottom: 10 }),
          bar('100%', 260),
        ),
      ),
  },
  comparablePage: {
    arrangement: 'page',
    isAlwaysGrey: true,
    // Here the top bar is part of the flow, so its height pushes the rest down. The outer column
    // has no side padding: the bar and the rule reach both edges, and the other parts bring their
    // own 20 points.
    item: ({ colors, safeTop, isIOS }) =>
      column(
        { gap: 10 },
        bar('100%', 230 + safeTop - (isIOS ? 13 : 1), 0),
        column(
          { gap: 15, paddingHorizontal: 20 },
          ...bars(['90%', '70%'], 15),
          row({ gap: 15, marginVertical: 5 }, ...bars([150, 90], 25)),
        ),
        spread({ gap: 5, paddingHorizontal: 20, marginBottom: 5, overflow: 'hidden' }, ...bars([140, 100, 110], 25)),
        rule(colors.borderLight),
        row(
          { flexWrap: 'wrap', gap: 5, paddingHorizontal: 20, marginBottom: 5 },
          ...bars([50, 50, 50, 80, 60, 80], 22),
        ),
        row({ flexWrap: 'wrap', gap: 10, paddingHorizontal: 20 }, ...bars([110, 105, 110, 140, 140, 70, 60, 110], 22)),
        row(
          { marginTop: 20, gap: 20, paddingHorizontal: 20 },
          circle(100),
          column({ flex: 1, gap: 10 }, ...bars(['60%', '20%', '60%', '60%', '30%'], 15)),
        ),
        lineWithCircle,
        lineWithValue,
        lineWithValue,
        lineWithCircle,
        lineWithCircle,
      ),
  },
  contactDetail: {
    arrangement: 'page',
    isAlwaysGrey: true,
    // The small circle and the spacing put the avatar at 50 + 34 + 10 + 10 = 104, so it overlaps
    // the banner's edge at 122 by 18 points.
    item: (frame) =>
      column(
        {},
        banner(frame),
        column(
          { paddingTop: fromTop(frame, 50), paddingHorizontal: 20, gap: 10 },
          circle(34),
          column({ alignItems: 'center', gap: 15, marginVertical: 10 }, avatar(frame, 92), bar('60%', 32, 5)),
          row({ gap: 10, marginVertical: 10 }, ...cells(5, { gap: 5 }, circle(18), bar(40, 13, 3))),
          spread({ marginVertical: 15 }, ...bars([60, '40%'], 20, 5)),
          spread({ marginVertical: 10 }, bar(100, 18, 5), bar('45%', 50)),
          row(
            { gap: 10, marginVertical: 20 },
            circle(24),
            column({ flex: 1, gap: 8 }, ...bars(['80%', '75%', '60%'], 16, 4)),
          ),
          column({ gap: 15, marginVertical: 20 }, ...bars(['25%', '30%', '35%', '25%'], 45)),
        ),
      ),
  },
} satisfies Record<string, Layout>;
