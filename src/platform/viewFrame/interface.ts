import type { LayoutRectangle, View } from 'react-native';

export type MeasurableView = Pick<View, 'measure' | 'measureInWindow'>;

/** Reports where a view is drawn, from the top left corner of the screen or of the native modal that holds it. */
export type MeasureFrame = (view: MeasurableView, onMeasured: (frame: LayoutRectangle) => void) => void;
