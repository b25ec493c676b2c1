export interface LabelPlacement {
  offset: number;
  /** Under which part of the label its pointer stands. */
  pointer: 'flex-start' | 'center' | 'flex-end';
}

interface Range {
  min: number;
  max: number;
  value: number;
}

/** Where the price floats above the bar of a value range. Near the ends it stops, and its pointer moves instead. */
export function placePriceLabel({ min, max, value }: Range, barWidth: number, labelWidth: number): LabelPlacement {
  if (!barWidth || !labelWidth) return { offset: 0, pointer: 'center' };

  // A price that is the whole range has no place in it, and takes the middle.
  const share = value === min && min === max ? 0.5 : (value - min) / (max - min);
  const offset = (barWidth - 48) * share;
  const lastOffset = barWidth - labelWidth;

  if (offset > barWidth - 100) return { offset: lastOffset, pointer: 'flex-end' };
  // The bar's area clips, so a label of many digits must stay inside it.
  if (offset <= 0) return { offset: Math.max(0, 65 - labelWidth / 2), pointer: 'flex-start' };
  return { offset: Math.min(offset, lastOffset), pointer: 'center' };
}
