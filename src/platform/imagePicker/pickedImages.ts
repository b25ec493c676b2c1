import { permissions } from '../permissions';
import type { ImageRequest } from './interface';

export async function requireSource({ source }: ImageRequest) {
  if (source === 'camera' && (await permissions.request('camera')) !== 'granted') {
    throw new Error('The camera permission was refused');
  }
}

/** Scales a size down so that its longer side is `maxSize` at most. Never scales it up. */
export function scaledDown(width: number, height: number, maxSize: number) {
  const scale = Math.min(1, maxSize / Math.max(width, height));
  return { width: Math.round(width * scale), height: Math.round(height * scale) };
}

export const byteLength = (base64: string) => Math.floor((base64.replace(/=+$/, '').length * 3) / 4);
