import type { MeasureFrame } from './interface';

/**
 * Does not use `measureInWindow`, which on Android counts from below the status bar although the app draws under it.
 */
export const measureFrame: MeasureFrame = (view, onMeasured) =>
  view.measure((_left, _top, width, height, x, y) => onMeasured({ x, y, width, height }));
