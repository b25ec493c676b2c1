import { AppState } from 'react-native';
import type { Memory } from './interfaces/memory';

export const memory: Memory = {
  onWarning(listener) {
    const subscription = AppState.addEventListener('memoryWarning', listener);
    return () => subscription.remove();
  },
};
