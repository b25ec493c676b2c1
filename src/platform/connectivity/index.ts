import NetInfo from '@react-native-community/netinfo';
import type { Connectivity } from './interface';

// Only the connection matters. The library's own probe would call an outside host again and again.
NetInfo.configure({ reachabilityShouldRun: () => false });

export const connectivity: Connectivity = {
  subscribe: (listener) => NetInfo.addEventListener(({ isConnected }) => listener(isConnected)),
};
