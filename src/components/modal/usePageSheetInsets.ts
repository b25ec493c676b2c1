import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { system } from '@/platform/system';

/** How much of a page sheet the system's bars cover. Android's sheet is a full window, which reaches under both. */
export function usePageSheetInsets(): { top: number; bottom: number } {
  const { top, bottom } = useSafeAreaInsets();
  return system.isAndroid ? { top, bottom } : { top: 0, bottom: 0 };
}
