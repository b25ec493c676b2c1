import { createContext } from 'react';
import type { GestureType } from 'react-native-gesture-handler';

interface Pager {
  /** The gesture that turns the pages. A page that is zoomed in blocks it. */
  nativeGesture?: GestureType;
  /** The page that is shown. */
  index?: number;
}

/** What a full-screen carousel passes to its pages. */
export const PagerContext = createContext<Pager>({});
