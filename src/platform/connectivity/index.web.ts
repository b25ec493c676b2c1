import { simulator } from '../simulator';
import type { Connectivity } from './interface';

// The browser's own `onLine` is ignored: the sandbox is reachable without any network.
export const connectivity: Connectivity = {
  subscribe(listener) {
    const report = () => listener(simulator.read('connectivity').isConnected);
    report();
    return simulator.watch('connectivity', report);
  },
};
