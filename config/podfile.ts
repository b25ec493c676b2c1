import type { ExpoConfig } from 'expo/config';
import { withPodfile } from 'expo/config-plugins';
import type { Settings } from '../src/core/settings/schema';
import { insertAfter } from './launchCalls';
import { linkedSdks } from './linkedSdks';

const EXPO_MODULES = /use_expo_modules!.*/;

function withEditedPodfile(config: ExpoConfig, edit: (podfile: string) => string): ExpoConfig {
  return withPodfile(config, (mod) => {
    mod.modResults.contents = edit(mod.modResults.contents);
    return mod;
  });
}

export const withPod = (config: ExpoConfig, name: string, version: string) =>
  withEditedPodfile(config, (podfile) => insertAfter(podfile, EXPO_MODULES, `  pod '${name}', '${version}'`));

/** Expo links its own kind of modules without asking `react-native.config.js`, and the social SDK's starts it. */
export function withoutUnlinkedExpoModules(config: ExpoConfig, settings: Settings): ExpoConfig {
  const unlinked = Object.entries(linkedSdks(settings)).flatMap(([name, { ios }]) => (ios ? [] : name));
  return withEditedPodfile(config, (podfile) =>
    podfile.replace(EXPO_MODULES, `use_expo_modules!(exclude: ${JSON.stringify(unlinked)})`),
  );
}
