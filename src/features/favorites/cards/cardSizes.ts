export type CardVariant = 'default' | 'comparison';

/** The sizes depend on the window's height, so that a whole card fits on a small phone. */
const CLASSES = {
  small: { picture: { default: 100, comparison: 80 }, title: [15, 20, 32], oneLineTitle: 20, analysisText: 11 },
  medium: { picture: { default: 110, comparison: 90 }, title: [16, 22, 36], oneLineTitle: 22, analysisText: 12 },
  large: { picture: { default: 140, comparison: 100 }, title: [17, 24, 44], oneLineTitle: 24, analysisText: 13 },
} as const;

const GAUGES = {
  default: {
    compact: { size: 28, fontSize: 10, strokeWidth: 3.5 },
    roomy: { size: 32, fontSize: 11, strokeWidth: 3.5 },
  },
  comparison: {
    compact: { size: 24, fontSize: 9, strokeWidth: 2.5 },
    roomy: { size: 28, fontSize: 10, strokeWidth: 2.5 },
  },
};

export function cardSizes(variant: CardVariant, windowHeight: number) {
  const isCompact = windowHeight < 950;
  const compactClass = windowHeight < 750 ? CLASSES.small : CLASSES.medium;
  const { picture, title, oneLineTitle, analysisText } = isCompact ? compactClass : CLASSES.large;
  const [fontSize, lineHeight, minHeight] = variant === 'default' ? title : [14, 18, oneLineTitle];

  return {
    pictureHeight: picture[variant],
    padding: variant === 'default' ? 12 : 8,
    title: { fontSize, lineHeight, minHeight },
    text: isCompact ? 12 : 13,
    analysisText,
    rowPadding: isCompact ? 3 : 5,
    gauge: GAUGES[variant][isCompact ? 'compact' : 'roomy'],
    button: variant === 'default' ? { minHeight: 32, text: 13 } : { minHeight: 24, text: 11 },
  };
}

export type CardSizes = ReturnType<typeof cardSizes>;
