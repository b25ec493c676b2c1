import { useThemeContext } from '@/contexts';
import { getResponsiveDimensions } from '@/core/device';

/** The cards keep their shape: as wide as a tablet in landscape, their second row would be off the screen. */
export const CHOOSER_WIDTH = 820;

export function useChooserSizes() {
  const { windowWidth, windowHeight, isPad } = useThemeContext();
  return getResponsiveDimensions(Math.min(windowWidth, CHOOSER_WIDTH), windowHeight, isPad);
}
