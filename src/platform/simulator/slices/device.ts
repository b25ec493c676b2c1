import { version } from '../../../../package.json';
import type { SystemName } from '../../system/interface';
import { hasPage } from '../page';

interface DeviceFacts {
  os: SystemName;
  androidApiLevel: number;
  appVersion: string;
  isTablet: boolean;
  language: string;
  region: string;
  uniqueId: string;
}

/** Android counts a device as a tablet if its shorter side is at least this long. */
const TABLET_WIDTH = 600;

export const device: DeviceFacts = {
  os: 'ios',
  androidApiLevel: 35,
  appVersion: version,
  isTablet: hasPage && Math.min(innerWidth, innerHeight) >= TABLET_WIDTH,
  language: hasPage ? navigator.language.slice(0, 2).toLowerCase() : 'en',
  region: 'TR',
  uniqueId: 'simulated-device',
};

export const connectivity: { isConnected: boolean | null } = { isConnected: true };

export const camera = { hasBackCamera: true };

export const disk = { totalSpace: 128 * 1024 ** 3, freeSpace: 48 * 1024 ** 3 };
