import type { ExpoConfig } from 'expo/config';
import { withAndroidManifest, withInfoPlist } from 'expo/config-plugins';

const SCHEMES = ['tel', 'telprompt', 'mailto', 'sms', 'geo', 'maps', 'tavorin'];

/** Both systems answer "no app can open this" for any scheme that the app has not declared. */
export function withOpenableLinks(config: ExpoConfig): ExpoConfig {
  const forIos = withInfoPlist(config, (mod) => {
    const declared = mod.modResults.LSApplicationQueriesSchemes ?? [];
    mod.modResults.LSApplicationQueriesSchemes = [...new Set([...declared, ...SCHEMES])];
    return mod;
  });

  return withAndroidManifest(forIos, (mod) => {
    const { manifest } = mod.modResults;
    const intent = SCHEMES.map((scheme) => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    const others = manifest.queries.filter((query) => JSON.stringify(query.intent) !== JSON.stringify(intent));
    manifest.queries = [...others, { intent }];
    return mod;
  });
}
