import type { ExpoConfig } from 'expo/config';
import { withEntitlementsPlist } from 'expo/config-plugins';

/** With either of these entitlements, even a build for the simulator needs a signing identity. */
export const withoutSignedEntitlements = (config: ExpoConfig) =>
  withEntitlementsPlist(config, (mod) => {
    delete mod.modResults['com.apple.developer.applesignin'];
    delete mod.modResults['com.apple.developer.associated-domains'];
    return mod;
  });
