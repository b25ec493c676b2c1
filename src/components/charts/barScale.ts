export const SCALE_INTERVALS = 9;

const STEPS = [
  { above: 10_000, step: 1000 },
  { above: 1000, step: 100 },
  { above: 100, step: 50 },
  { above: 10, step: 10 },
];

/** Returns the scale's top, and its rounded labels from the top down. All labels differ, unless the top is 0. */
export function barScale(values: readonly number[]): { top: number; labels: number[] } {
  const largest = Math.max(0, ...values);
  const step = STEPS.find(({ above }) => largest > above)?.step ?? 1;
  // Labels are whole numbers, so two neighbours must differ by at least 1.
  const top = largest && Math.max(SCALE_INTERVALS, Math.ceil(largest / step) * step);
  const interval = top / SCALE_INTERVALS;
  const rounding = interval >= step ? step : 1;
  const labels = Array.from(
    { length: SCALE_INTERVALS + 1 },
    (_, row) => Math.round(((SCALE_INTERVALS - row) * interval) / rounding) * rounding,
  );
  return { top, labels };
}
