import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { PHONE_BUILD } from '../config/folders';
import { sandboxKeys } from '../sandbox/appSettings';
import { settingDefinitions } from '../src/core/settings/schema';
import { run } from './run';

export const SYSTEMS = ['android', 'ios'] as const;

/** A release that points nowhere: enough to prove that the app builds. */
export const releaseVariables = {
  ...Object.fromEntries(
    Object.values(settingDefinitions)
      .filter((setting) => 'isRequired' in setting && setting.isRequired)
      .map(({ variable }) => [variable, 'https://www.example.com']),
  ),
  TAVORIN_ANSWER_KEY: '0000000000000000',
  EXPO_NO_DOTENV: '1',
  CI: '1',
};

const EQUIPMENT =
  /^\/(sandbox|e2e|bench|scripts|testing|src\/platform\/simulator|node_modules\/(leaflet|idb-keyval|react-native-web))\/|^\/src\/.*\.web\.tsx?$/;

export function bundlePath(system: (typeof SYSTEMS)[number]): string {
  const folder = join(PHONE_BUILD, '_expo/static/js', system);
  const bundle = readdirSync(folder).find((name) => name.endsWith('.hbc'));
  if (!bundle) throw new Error(`The export made no Hermes bundle for ${system}.`);
  return join(folder, bundle);
}

function checkHoldsNoEquipment(bundle: string): void {
  const { sources }: { sources: string[] } = JSON.parse(readFileSync(`${bundle}.map`, 'utf8'));
  if (!sources.some((source) => source.startsWith('/src/'))) throw new Error(`${bundle}.map lists none of our files.`);
  const bytes = readFileSync(bundle);
  const found = [
    ...sources.filter((source) => EQUIPMENT.test(source)),
    ...Object.values(sandboxKeys).filter((key) => bytes.includes(key)),
  ];
  if (found.length > 0) throw new Error(`${bundle} holds development equipment: ${found.join(', ')}`);
}

export async function exportPhoneBundles(): Promise<void> {
  await run(`npx expo export --platform android --platform ios --source-maps --output-dir ${PHONE_BUILD}`, {
    env: releaseVariables,
    quiet: true,
  });
  for (const system of SYSTEMS) checkHoldsNoEquipment(bundlePath(system));
}
