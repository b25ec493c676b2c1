import type { ExpoConfig } from 'expo/config';
import { withAppDelegate, withMainApplication } from 'expo/config-plugins';

// The crash reporter and the push platform cannot be started from script and bring no plugin, so the one call that
// each documents is added at launch. A build without their keys gets none of it. Every Android build gets a call that
// gives its HTTP client a time-out.

export function insertAfter(source: string, anchor: RegExp, line: string): string {
  if (source.includes(line)) return source;
  if (!anchor.test(source)) throw new Error(`The native template has changed: nothing matches ${anchor}.`);
  return source.replace(anchor, (found) => `${found}\n${line}`);
}

export const withAndroidLaunchCall = (config: ExpoConfig, call: string) =>
  withMainApplication(config, (mod) => {
    mod.modResults.contents = insertAfter(mod.modResults.contents, /super\.onCreate\(\)/, `    ${call}`);
    return mod;
  });

const NETWORK = 'com.facebook.react.modules.network.OkHttpClientProvider';
const SECONDS = 'java.util.concurrent.TimeUnit.SECONDS';

/**
 * Android's HTTP client waits for ever. After a change of network, a request that only the script gives up leaves its dead
 * connection to the next one, so the client gives up first, and closes it. A server's addresses are tried one after another,
 * each for the whole time to connect.
 */
export const withAndroidTimeOut = (config: ExpoConfig) =>
  withAndroidLaunchCall(
    config,
    `${NETWORK}.setOkHttpClientFactory { ${NETWORK}.createClientBuilder(this).connectTimeout(20, ${SECONDS}).readTimeout(55, ${SECONDS}).build() }`,
  );

export const withIosLaunchCall = (config: ExpoConfig, module: string, call: string) =>
  withAppDelegate(config, (mod) => {
    const imported = insertAfter(mod.modResults.contents, /^import React$/m, `import ${module}`);
    mod.modResults.contents = insertAfter(imported, /didFinishLaunchingWithOptions[^{]*\{/, `    ${call}`);
    return mod;
  });
