import Constants from 'expo-constants';
import type { BuildSettings } from './interface';

declare global {
  /**
   * The build settings. The server writes them into the page, so that the same build works with a sandbox on any port.
   */
  var tavorinSettings: Record<string, string> | undefined;
}

export const buildSettings: BuildSettings = {
  read: () => globalThis.tavorinSettings ?? Constants.expoConfig?.extra?.settings ?? {},
};
