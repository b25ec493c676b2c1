import type { Yoga } from 'yoga-layout/load';
import type { SuppliedSettings } from '@/core/settings/schema';
import type { SystemName } from '@/platform/system/interface';
import type { Links } from '../links';

export interface Device {
  os: SystemName;
  viewport: { width: number; height: number };
  /** What the system bars cover. */
  insets: { top: number; bottom: number };
}

/** What the launcher hands to this folder, which is compiled inside the app's realm and sees none of Node's globals. */
export interface Host extends Device {
  isDevelopment: boolean;
  links: Links;
  settings: SuppliedSettings;
  /** The link that launches the app. */
  link?: string;
  store: Record<string, string>;
  secureStore: Record<string, string>;
  yoga: Yoga;
  node: Pick<typeof globalThis, 'fetch' | 'FormData' | 'Blob' | 'AbortController' | 'queueMicrotask'>;
  report(kind: string, error: unknown): void;
  log(text: string): void;
}

declare const launchedWith: Host;

export const host = launchedWith;
export const isIOS = host.os === 'ios';
export const isTablet = Math.min(host.viewport.width, host.viewport.height) >= 600;
export const insets = { ...host.insets, left: 0, right: 0 };
export const windowFrame = { x: 0, y: 0, ...host.viewport };
