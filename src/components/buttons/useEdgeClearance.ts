import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { system } from '@/platform/system';

/** The gap between the bottom inset and a floating button. The inset of an iPhone's home indicator is gap enough. */
export function useEdgeClearance(): number {
  const { bottom } = useSafeAreaInsets();
  return system.isAndroid || bottom === 0 ? 15 : 0;
}
