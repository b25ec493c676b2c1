import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { compileFunction } from 'node:vm';
import { buildSync } from 'esbuild';
import type { SuppliedSettings } from '@/core/settings/schema';
import { type Bundle, linksFile, scriptOf, sdkKeys } from './builds';
import { Faults } from './Faults';
import { Handset, type NativeSide } from './Handset';
import type { Device, Host } from './native/host';
import { createRealm } from './realm';

export interface HandsetOptions extends Device, Bundle, Partial<Pick<Host, 'link' | 'store' | 'secureStore'>> {
  /** A sandbox's. */
  settings: SuppliedSettings;
  /** None by default. */
  keys?: keyof typeof sdkKeys;
}

/** Compiled inside the realm, its objects, promises and buffers pass the app's `instanceof`. */
function createNativeSide(realm: object, host: Host): NativeSide {
  const { outputFiles } = buildSync({
    entryPoints: [join(__dirname, 'native/index.ts')],
    bundle: true,
    packages: 'external',
    platform: 'node',
    write: false,
  });
  const source = `${outputFiles[0]?.text}\nreturn module.exports.nativeSide;`;
  const options = { filename: 'native side', parsingContext: realm };
  return compileFunction(source, ['module', 'require', 'launchedWith'], options)({}, require, host);
}

/** Starts a bundle that `buildForHandsets` has made, in a realm of its own. */
export async function launch({ keys = 'none', mode, isEager, settings, ...options }: HandsetOptions): Promise<Handset> {
  const { loadYoga } = await import('yoga-layout/load');
  const bundle = { os: options.os, mode, isEager };
  const script = scriptOf(bundle);
  const realm = createRealm();
  const faults = new Faults(bundle);
  const native = createNativeSide(realm, {
    store: {},
    secureStore: {},
    ...options,
    isDevelopment: mode === 'development',
    links: JSON.parse(readFileSync(linksFile(options.os, keys), 'utf8')),
    settings: { ...settings, ...sdkKeys[keys] },
    yoga: await loadYoga(),
    node: globalThis,
    report: (kind, error) => faults.add(kind, error),
    log: (text) => process.env.PHONE_LOG && console.log(text),
  });

  const handset = new Handset(native, options, faults);
  native.start(() => script.runInContext(realm));
  return handset;
}
