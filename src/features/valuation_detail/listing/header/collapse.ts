import { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

export const PHOTO_HEIGHT = 280;
/** The height that the photos shrink to, below the top inset. */
export const COLLAPSED_HEIGHT = 53;

/** How far the page has scrolled. */
export type PageOffset = SharedValue<number>;

/** Fades out the buttons and tags over the photos. Once they are invisible, they take no taps. */
export function useFadeOut(offset: PageOffset) {
  return useAnimatedStyle(() => ({
    opacity: interpolate(offset.get(), [100, 200], [0.9, 0], 'clamp'),
    display: offset.get() >= 200 ? 'none' : 'flex',
  }));
}
