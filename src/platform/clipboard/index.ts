import { setStringAsync } from 'expo-clipboard';
import type { Clipboard } from './interface';

export const clipboard: Clipboard = {
  setString: async (text) => void (await setStringAsync(text)),
};
