export interface LabelPlacement {
  offset: number;
  /** The part of the label under which its pointer stands. */
  pointer: 'flex-start' | 'center' | 'flex-end';
}

interface Range {
  min: number;
  max: number;
  value: number;
}

/**
 * Places the price's label above the bar of a value range. If the price is at the bar's left end or near its right end,
 * the label has a fixed place, and its pointer stands under its left or right side instead of its middle.
 */
export function placePriceLabel({ min, max, value }: Range, barWidth: number, labelWidth: number): LabelPlacement {
  if (!barWidth || !labelWidth) return { offset: 0, pointer: 'center' };

  // If the range is a single value, the price has no position in it and is shown in the middle.
  const share = value === min && min === max ? 0.5 : (value - min) / (max - min);
  const offset = (barWidth - 48) * share;
  const lastOffset = barWidth - labelWidth;

  if (offset > barWidth - 100) return { offset: lastOffset, pointer: 'flex-end' };
  // Anything outside the bar's area is cut off, so a label with many digits must stay inside it.
  if (offset <= 0) return { offset: Math.max(0, 65 - labelWidth / 2), pointer: 'flex-start' };
  return { offset: Math.min(offset, lastOffset), pointer: 'center' };
}
