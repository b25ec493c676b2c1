export interface LabelPlacement {
  offset: number;
  /** Whether the pointer stands under the label's left side, middle or right side. */
  pointer: 'flex-start' | 'center' | 'flex-end';
}

interface Range {
  min: number;
  max: number;
  value: number;
}

/**
 * Places the price's label above the bar of a value range, with the pointer under the label's middle. At the bar's left
 * end and near its right end the label has a fixed place, and the pointer stands under the label's left or right side.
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
