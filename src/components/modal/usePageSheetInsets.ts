import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { system } from '@/platform/system';

/**
 * Returns how much of a page sheet the system's bars cover. Android has no page sheets, so there the window reaches
 * under both bars.
 */
export function usePageSheetInsets(): { top: number; bottom: number } {
  const { top, bottom } = useSafeAreaInsets();
  return system.isAndroid ? { top, bottom } : { top: 0, bottom: 0 };
}
