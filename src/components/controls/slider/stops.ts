/** The values a slider's thumbs can rest on. Neighbours are equally far apart on the track, whatever their values. */
export interface Stops {
  lastIndex: number;
  valueAt(index: number): number;
  /** The index of the stop nearest to the value. */
  indexOf(value: number): number;
}

/** Returns evenly spaced stops. They are computed and not listed, since a filter's radius slider has 14,851 of them. */
export function intervalStops(min: number, max: number, increment: number): Stops {
  // Rounds off binary errors, such as that of 0.1 * 3.
  const tidy = (value: number) => Number(value.toPrecision(12));
  const lastIndex = Math.max(0, Math.floor(tidy((max - min) / increment)));
  return {
    lastIndex,
    valueAt: (index) => tidy(min + index * increment),
    indexOf: (value) => Math.min(Math.max(Math.round((value - min) / increment), 0), lastIndex),
  };
}

export function listedStops(values: readonly number[]): Stops {
  const valueAt = (index: number) => values[index] ?? 0;
  return {
    lastIndex: Math.max(0, values.length - 1),
    valueAt,
    indexOf: (value) =>
      values.reduce(
        (best, stop, index) => (Math.abs(stop - value) < Math.abs(valueAt(best) - value) ? index : best),
        0,
      ),
  };
}
