export const SCALE_INTERVALS = 9;

const STEPS = [
  { above: 10_000, step: 1000 },
  { above: 1000, step: 100 },
  { above: 100, step: 50 },
  { above: 10, step: 10 },
];

/** The value at the top of the plot, and its ten labels from the top down, each rounded to a round step. */
export function barScale(values: readonly number[]): { top: number; labels: number[] } {
  const largest = Math.max(0, ...values);
  const step = STEPS.find(({ above }) => largest > above)?.step ?? 1;
  const top = Math.ceil(largest / step) * step;
  const labels = Array.from(
    { length: SCALE_INTERVALS + 1 },
    (_, row) => Math.round(((SCALE_INTERVALS - row) * top) / SCALE_INTERVALS / step) * step,
  );
  return { top, labels };
}
