/** Expo's built-in template is for the next SDK. */
const TEMPLATE = 'expo-template-bare-minimum@56.0.37';

/** Generates `android/` and `ios/`, which are not committed. */
export function prebuildCommand(platform: 'android' | 'ios' | 'all'): string {
  return `npx expo prebuild --no-install --platform ${platform} --template ${TEMPLATE}`;
}
