import NetInfo from '@react-native-community/netinfo';
import type { Connectivity } from './interface';

// Switches off the library's test of whether the internet can be reached, which would call an outside host again and
// again. The app only needs to know whether the device is connected.
NetInfo.configure({ reachabilityShouldRun: () => false });

export const connectivity: Connectivity = {
  subscribe: (listener) => NetInfo.addEventListener(({ isConnected }) => listener(isConnected)),
};
