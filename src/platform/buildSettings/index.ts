import Constants from 'expo-constants';
import type { BuildSettings } from './interface';

export const buildSettings: BuildSettings = {
  read: () => Constants.expoConfig?.extra?.settings ?? {},
};
