import { exec } from 'node:child_process';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { promisify } from 'node:util';
import type { SystemName } from '@/platform/system/interface';
import { findSignatures, type Signatures } from './signatures';

/** What the Kotlin or Swift of an Expo package declares. */
export interface Declared {
  functions: string[];
  asyncFunctions: string[];
  classes: string[];
  props: string[];
  events: string[];
}

/** The native code that a build holds. */
export interface Links {
  packages: string[];
  expoModules: Record<string, Declared>;
  /** Of React Native and the packages. */
  signatures: Signatures;
}

function modulesOf(packageName: string, system: SystemName): [string, Declared][] {
  const folder = join('node_modules', packageName, system === 'ios' ? 'ios' : 'android/src');
  if (!existsSync(folder)) return [];
  const source = readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.(kt|swift)$/.test(file) && !/test/i.test(file))
    .map((file) => readFileSync(join(folder, file), 'utf8'))
    .join('\n');
  const all = (pattern: RegExp) => [...new Set([...source.matchAll(pattern)].map(([, name = '']) => name))];
  const declared = {
    functions: all(/\bFunction(?:<.*>)?\(\s*"(\w+)"/g),
    asyncFunctions: all(/AsyncFunction(?:<.*>)?\(\s*"(\w+)"/g),
    classes: all(/\bClass(?:<.*>)?\(\s*"?(\w+)/g),
    props: all(/\bProp(?:<.*>)?\(\s*"(\w+)"/g),
    events: all(/"(on[A-Z]\w+)"/g),
  };
  return all(/\b(?:Name\(|moduleName = |MODULE_NAME = )"(\w+)"/g).map((name) => [name, declared]);
}

/** Asks both of autolinking's resolvers what they would link, given these environment variables. */
export async function findLinks(system: SystemName, variables: Record<string, string>): Promise<Links> {
  async function ask(command: string) {
    const env = { ...process.env, ...variables };
    return JSON.parse((await promisify(exec)(`npx expo-modules-autolinking ${command} --json`, { env })).stdout);
  }
  const { dependencies }: { dependencies: object } = await ask(`react-native-config -p ${system}`);
  const { modules }: { modules: { packageName: string }[] } = await ask(
    `resolve -p ${system === 'ios' ? 'apple' : system}`,
  );
  // The development client is no part of a release.
  const expoPackages = modules.map(({ packageName }) => packageName).filter((name) => !name.startsWith('expo-dev-'));
  const packages = Object.keys(dependencies);
  return {
    packages,
    signatures: findSignatures(['react-native', ...packages], system),
    expoModules: Object.fromEntries(expoPackages.flatMap((name) => modulesOf(name, system))),
  };
}
