import { simulator } from '../simulator';
import type { System } from './interface';

export const system: System = {
  get os() {
    return simulator.read('device').os;
  },
  get isIOS() {
    return system.os === 'ios';
  },
  get isAndroid() {
    return system.os === 'android';
  },
  mayRefuseWindows: false,
  get androidApiLevel() {
    return system.isAndroid ? simulator.read('device').androidApiLevel : 0;
  },
};
