import { hide, preventAutoHideAsync } from 'expo-splash-screen';
import type { Splash } from './interface';

export const splash: Splash = {
  hold: () => void preventAutoHideAsync(),
  hide: () => hide(),
};
