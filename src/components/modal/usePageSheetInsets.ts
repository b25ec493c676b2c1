import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { system } from '@/platform/system';

/** What the system's bars cover of a page sheet. Android has no such sheet: there the window reaches under both. */
export function usePageSheetInsets(): { top: number; bottom: number } {
  const { top, bottom } = useSafeAreaInsets();
  return system.isAndroid ? { top, bottom } : { top: 0, bottom: 0 };
}
