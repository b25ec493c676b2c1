import { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

export const PHOTO_HEIGHT = 280;
/** What stays of the photos, below the top inset. */
export const COLLAPSED_HEIGHT = 53;

/** How far the page has scrolled. */
export type PageOffset = SharedValue<number>;

/** For the buttons and tags over the photos. Once they are gone they take no taps. */
export function useFadeOut(offset: PageOffset) {
  return useAnimatedStyle(() => ({
    opacity: interpolate(offset.get(), [100, 200], [0.9, 0], 'clamp'),
    display: offset.get() >= 200 ? 'none' : 'flex',
  }));
}
