import { mkdirSync, writeFileSync } from 'node:fs';
import { HANDSET_BUILD } from '../config/folders';
import { settingDefinitions } from '../src/core/settings/schema';
import { type Bundle, bundleFile, linksFile, sdkKeys } from '../testing/handset/builds';
import { findLinks } from '../testing/handset/links';
import { APP_INPUTS, buildIfChanged } from './buildStamp';
import { releaseVariables } from './phoneBuilds';
import { run } from './run';

const LINK_INPUTS = [
  'config',
  'src/core/settings/schema.ts',
  'package.json',
  'package-lock.json',
  'react-native.config.js',
  'testing/handset/builds.ts',
  'testing/handset/links.ts',
  'testing/handset/signatures.ts',
];

/** Each setting's variable is set, so that none comes from the shell. */
const variablesOf = (keys: Record<string, string>) =>
  Object.fromEntries(Object.entries(settingDefinitions).map(([name, { variable }]) => [variable, keys[name] ?? '']));

async function writeLinks({ os }: Bundle) {
  for (const [name, keys] of Object.entries(sdkKeys)) {
    await buildIfChanged(`${linksFile(os, name)}.inputs`, LINK_INPUTS, async () => {
      const links = await findLinks(os, { ...variablesOf(keys), ...releaseVariables });
      writeFileSync(linksFile(os, name), JSON.stringify(links));
    });
  }
}

function writeBundle(bundle: Bundle) {
  const file = bundleFile(bundle);
  const options = `--platform ${bundle.os} --dev ${bundle.mode === 'development'} --minify false --entry-file index.ts`;
  return buildIfChanged(`${file}.inputs`, APP_INPUTS, async () => {
    console.log(`Building the ${bundle.mode} bundle for ${bundle.os}…`);
    await run(`npx expo export:embed ${options} --bundle-output ${file} --sourcemap-output ${file}.map`, {
      env: { ...releaseVariables, EAGER_MODULES: bundle.isEager ? '1' : '' },
      quiet: true,
    });
  });
}

/** Makes what `testing/handset` launches, unless nothing has changed since the last time. */
export async function buildForHandsets(bundles: Bundle[]): Promise<void> {
  mkdirSync(HANDSET_BUILD, { recursive: true });
  for (const bundle of bundles) await Promise.all([writeBundle(bundle), writeLinks(bundle)]);
}
