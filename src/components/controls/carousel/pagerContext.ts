import { createContext } from 'react';
import type { GestureType } from 'react-native-gesture-handler';

interface Pager {
  /** The gesture that turns the pages. A zoomed page blocks it. */
  nativeGesture?: GestureType;
  /** The page that is shown. */
  index?: number;
}

/** What a full-screen carousel tells its pages. */
export const PagerContext = createContext<Pager>({});
