import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { system } from '@/platform/system';

/** How far above the safe area a floating button stands. An iPhone's home indicator already leaves enough room. */
export function useEdgeClearance(): number {
  const { bottom } = useSafeAreaInsets();
  return system.isAndroid || bottom === 0 ? 15 : 0;
}
