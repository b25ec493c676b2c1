import type { MeasureFrame } from './interface';

/**
 * Does not use `measureInWindow`, which on Android measures from the lower edge of the status bar. The app also draws
 * behind the status bar, so it needs positions from the top of the screen.
 */
export const measureFrame: MeasureFrame = (view, onMeasured) =>
  view.measure((_left, _top, width, height, x, y) => onMeasured({ x, y, width, height }));
