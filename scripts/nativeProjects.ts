import { dirname } from 'node:path';

/** Generates `android/` and `ios/`. Expo's built-in template is for the next SDK, so the pinned one is named. */
export function prebuildCommand(platform: 'android' | 'ios' | 'all'): string {
  const template = dirname(require.resolve('expo-template-bare-minimum/package.json'));
  return `npx expo prebuild --no-install --platform ${platform} --template "${template}"`;
}
