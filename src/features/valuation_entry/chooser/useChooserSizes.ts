import { useThemeContext } from '@/contexts';
import { getResponsiveDimensions } from '@/core/device';

/**
 * The rows of cards grow no wider than this. A wider card is also taller, so at the full width of a tablet in landscape
 * the second row would be off the screen.
 */
export const CHOOSER_WIDTH = 820;

export function useChooserSizes() {
  const { windowWidth, windowHeight, isPad } = useThemeContext();
  return getResponsiveDimensions(Math.min(windowWidth, CHOOSER_WIDTH), windowHeight, isPad);
}
