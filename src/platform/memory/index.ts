import { AppState } from 'react-native';
import type { Memory } from './interface';

export const memory: Memory = {
  onWarning(listener) {
    const subscription = AppState.addEventListener('memoryWarning', listener);
    return () => subscription.remove();
  },
};
