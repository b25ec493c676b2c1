import Constants from 'expo-constants';
import type { BuildSettings } from './interfaces/buildSettings';

export const buildSettings: BuildSettings = {
  read: () => Constants.expoConfig?.extra?.settings ?? {},
};
