import { useThemeContext } from '@/contexts';
import { getResponsiveDimensions } from '@/core/device';

/** The cards keep their shape, so across a whole tablet in landscape the second row would fall off the screen. */
export const CHOOSER_WIDTH = 820;

export function useChooserSizes() {
  const { windowWidth, windowHeight, isPad } = useThemeContext();
  return getResponsiveDimensions(Math.min(windowWidth, CHOOSER_WIDTH), windowHeight, isPad);
}
