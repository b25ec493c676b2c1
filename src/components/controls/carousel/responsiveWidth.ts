import { Dimensions } from 'react-native';
import { percentWidthPixel } from '@/core/device';
import { TABLET_SHEET_WIDTH } from '../sheet/Sheet';

/** Returns `percent` per cent of the window's current width, or of a sheet's, which is narrower on a tablet. */
export function getResponsiveWidthPixel(percent: number, isInActionSheet = false): number {
  const { width, height } = Dimensions.get('window');
  const isTabletSized = Math.min(width, height) >= 768 && Math.max(width, height) >= 1024;
  return isInActionSheet && isTabletSized ? (TABLET_SHEET_WIDTH * percent) / 100 : percentWidthPixel(percent);
}
