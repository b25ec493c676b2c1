import { setStringAsync } from 'expo-clipboard';
import type { Clipboard } from './interfaces/clipboard';

export const clipboard: Clipboard = {
  setString: async (text) => void (await setStringAsync(text)),
};
