import type { System } from './interfaces/system';
import { simulator } from './simulator';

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
