import type { MeasureFrame } from './interface';

/** Does not use `measure`, which in a browser ignores transforms, such as the one that holds a sheet in place. */
export const measureFrame: MeasureFrame = (view, onMeasured) =>
  view.measureInWindow((x, y, width, height) => onMeasured({ x, y, width, height }));
