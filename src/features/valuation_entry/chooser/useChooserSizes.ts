import { useThemeContext } from '@/contexts';
import { getResponsiveDimensions } from '@/core/device';

/**
 * The cards grow no wider than this, because they keep their shape: at the full width of a tablet in landscape, their
 * second row would be off the screen.
 */
export const CHOOSER_WIDTH = 820;

export function useChooserSizes() {
  const { windowWidth, windowHeight, isPad } = useThemeContext();
  return getResponsiveDimensions(Math.min(windowWidth, CHOOSER_WIDTH), windowHeight, isPad);
}
