import type { ColorName, Colors } from '@/core/theme/palette';
import type { TextKey } from '@/locales';
import { blendColors } from '../../styles/colors';

interface ScoreBand {
  scores: readonly [from: number, to: number];
  /** Where the band lies on the legend, in per cent. The narrow middle bands get more room than their scores need. */
  share: readonly [from: number, to: number];
  label: TextKey;
  color: ColorName;
}

const topBand: ScoreBand = { scores: [70, 100], share: [85, 100], label: 'perfect', color: 'investmentPerfect' };

export const scoreBands: readonly ScoreBand[] = [
  { scores: [0, 40], share: [0, 25], label: 'very_low', color: 'investmentVeryLow' },
  { scores: [40, 50], share: [25, 45], label: 'low', color: 'investmentLow' },
  { scores: [50, 60], share: [45, 65], label: 'medium', color: 'investmentMedium' },
  { scores: [60, 70], share: [65, 85], label: 'good', color: 'investmentGood' },
  topBand,
];

export const clampScore = (score: number) => Math.min(100, Math.max(0, score));

/** Returns the score's band, and how far through the band the score lies, from 0 to 1. */
function locate(score: number) {
  const band = scoreBands.find(({ scores }) => score <= scores[1]) ?? topBand;
  const [from, to] = band.scores;
  return { band, fraction: (clampScore(score) - from) / (to - from) };
}

/** Returns where a score stands on the legend, in per cent of the legend's width. */
export function legendPosition(score: number): number {
  const { band, fraction } = locate(score);
  const [from, to] = band.share;
  return from + fraction * (to - from);
}

/** Returns the legend's colour at a score: each band runs from its own colour into the next band's. */
export function scoreColor(score: number, colors: Colors): string {
  const { band, fraction } = locate(score);
  const next = scoreBands[scoreBands.indexOf(band) + 1];
  return next ? blendColors(colors[band.color], colors[next.color], fraction) : colors[band.color];
}
