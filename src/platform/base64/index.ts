import { fromByteArray, toByteArray } from 'react-native-quick-base64';
import type { Base64 } from './interface';

export const base64: Base64 = {
  encode: (bytes) => fromByteArray(bytes),
  decode: (text) => toByteArray(text, true),
};
