import { dropShadow } from '../styles/colors';
import { bar, column, type Layout, rule, type Shape, spread } from './shapes';

/** The widths of a label and of its value, in per cent of the card, and whether the value stands out. */
type Pair = [label: number, value: number, isLarge?: boolean];

interface Figures {
  labelHeight: number;
  radius: number;
  /** The colour of the line under each section but the last. */
  rules: string[];
  sections: Pair[][];
}

function figures({ labelHeight, radius, rules, sections }: Figures): Shape[] {
  const pairRow = ([label, value, isLarge]: Pair) =>
    spread(
      { paddingVertical: 4 },
      bar(`${label}%`, labelHeight, radius),
      bar(`${value}%`, labelHeight + (isLarge ? 2 : 0), radius),
    );

  return sections.flatMap((pairs, index) => [
    column({ gap: 8, marginBottom: 8 }, ...pairs.map(pairRow)),
    ...rules.slice(index, index + 1).map((color) => rule(color, { height: 0.5, marginVertical: 8 })),
  ]);
}

export const favoriteLayouts = {
  favorite: {
    arrangement: 'strip',
    style: { paddingHorizontal: 10, paddingTop: 8, gap: 10 },
    item: ({ colors }) =>
      column(
        {
          width: 263,
          height: 630,
          marginRight: 15,
          marginBottom: 15,
          borderRadius: 16,
          overflow: 'hidden',
          backgroundColor: colors.backgroundSecond,
        },
        bar('100%', 120, 0),
        column(
          { padding: 16, paddingTop: 10 },
          bar('85%', 18, 4, { marginBottom: 8 }),
          ...figures({
            labelHeight: 14,
            radius: 4,
            rules: [colors.border, 'transparent', 'transparent'],
            sections: [
              [
                [25, 60, true],
                [35, 50, true],
                [30, 45, true],
                [20, 70],
              ],
              [[40, 30, true]],
              [
                [15, 25],
                [25, 15],
                [30, 15],
                [25, 15],
              ],
              [
                [35, 25, true],
                [30, 25, true],
                [40, 25, true],
                [35, 25, true],
              ],
            ],
          }),
          column({ height: 24, marginTop: 8 }),
        ),
      ),
  },
  favoriteComparison: {
    arrangement: 'box',
    style: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', paddingHorizontal: 10, gap: 10 },
    item: ({ colors }) =>
      column(
        {
          width: '48%',
          aspectRatio: 1.2,
          marginBottom: 15,
          borderRadius: 16,
          borderWidth: 1,
          borderColor: colors.border,
          overflow: 'hidden',
          backgroundColor: colors.backgroundSecond,
          ...dropShadow(colors.realBlack, { opacity: 0.08, radius: 4, offset: 2 }),
        },
        bar('100%', 150, 0),
        column(
          { padding: 16, paddingTop: 14 },
          bar('90%', 16, 4, { marginBottom: 12 }),
          ...figures({
            labelHeight: 12,
            radius: 3,
            rules: [colors.border, colors.border, colors.border],
            sections: [
              [
                [20, 50, true],
                [30, 40, true],
                [25, 35, true],
                [15, 60],
              ],
              [[35, 25, true]],
              [
                [12, 20],
                [20, 12],
                [25, 12],
                [20, 12],
              ],
              [
                [30, 20, true],
                [25, 20, true],
                [35, 20, true],
                [30, 20, true],
              ],
            ],
          }),
          column({ height: 24, marginTop: 12 }),
        ),
      ),
  },
} satisfies Record<string, Layout>;
