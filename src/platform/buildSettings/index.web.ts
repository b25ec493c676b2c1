import Constants from 'expo-constants';
import type { BuildSettings } from './interface';

declare global {
  /** Written into the page by the server that hosts it, so that one build runs against a sandbox on any port. */
  var tavorinSettings: Record<string, string> | undefined;
}

export const buildSettings: BuildSettings = {
  read: () => globalThis.tavorinSettings ?? Constants.expoConfig?.extra?.settings ?? {},
};
