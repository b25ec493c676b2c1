import { useSplitScreenLayout, useThemeContext } from '@/contexts';

/** The window's width, or the map's share of that width while the map stands beside the content. */
export function useMapAreaWidth(): number {
  const { windowWidth } = useThemeContext();
  const { isInSplitScreen, splitDirection, mapFlexRatio } = useSplitScreenLayout();
  return isInSplitScreen && splitDirection === 'row' ? windowWidth * mapFlexRatio : windowWidth;
}
