import { heatMapColorList } from '@/core/reference';
import type { HeatMapRange } from './colouring';

const widest = { boxes: 11, boxWidth: 14, maxWidth: '70%' } as const;

const sizes = [
  { under: 250, boxes: 5, boxWidth: 10, maxWidth: '95%' },
  { under: 350, boxes: 6, boxWidth: 12, maxWidth: '90%' },
  { under: 450, boxes: 7, boxWidth: 12, maxWidth: '85%' },
  { under: 550, boxes: 8, boxWidth: 12, maxWidth: '80%' },
  { under: 650, boxes: 10, boxWidth: 13, maxWidth: '75%' },
] as const;

/** A narrower map shows fewer of the scale's colours, evenly picked from its first to its last. */
export function legendLayout(mapWidth: number) {
  const { boxes, boxWidth, maxWidth } = sizes.find(({ under }) => mapWidth < under) ?? widest;
  const last = heatMapColorList.length - 1;
  const picked = Array.from({ length: boxes }, (_, box) => Math.round((box * last) / (boxes - 1)));
  return { boxColors: heatMapColorList.filter((_, position) => picked.includes(position)), boxWidth, maxWidth };
}

export function isWorthShowing({ min, max }: HeatMapRange): boolean {
  // With a decimal comma, "0,85" would be read as 0.
  const bounds = [min, max].map((text) => Number.parseFloat(text.replace(',', '.')));
  return !bounds.some(Number.isNaN) && bounds.some((bound) => bound !== 0);
}
