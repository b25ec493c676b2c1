import type { MeasureFrame } from './interface';

/**
 * Does not use `measureInWindow`, which also counts how far the whole app was from the window's corner at its last
 * layout. On an iPhone, a page sheet pushes the app back.
 */
export const measureFrame: MeasureFrame = (view, onMeasured) =>
  view.measure((_left, _top, width, height, x, y) => onMeasured({ x, y, width, height }));
