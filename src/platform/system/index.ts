import { Platform } from 'react-native';
import type { System } from './interface';

const isAndroid = Platform.OS === 'android';

export const system: System = {
  os: isAndroid ? 'android' : 'ios',
  isIOS: !isAndroid,
  isAndroid,
  mayRefuseWindows: !isAndroid,
  androidApiLevel: isAndroid ? Number(Platform.Version) : 0,
};
