import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { Script } from 'node:vm';
import { originalPositionFor, TraceMap } from '@jridgewell/trace-mapping';
import type { SuppliedSettings } from '@/core/settings/schema';
import type { SystemName } from '@/platform/system/interface';
import { HANDSET_BUILD } from '../../config/folders';
import { simulatedSdkSettings } from '../../sandbox/appSettings';

/** A development bundle has React Native's invariants and warnings. A release bundle is what ships. */
export const MODES = ['development', 'release'] as const;

export interface Bundle {
  os: SystemName;
  mode: (typeof MODES)[number];
  /** Built without `inlineRequires`, for the benchmark to compare with. */
  isEager?: boolean;
}

/** The keys of a build decide which SDKs are linked, and which the app starts. */
export const sdkKeys = {
  none: {},
  all: {
    ...simulatedSdkSettings,
    crashReporterKey: 'c'.repeat(32),
    performanceKey: 'd'.repeat(32),
    socialClientToken: 'social-token',
    pushKeyAndroid: 'push-key-android',
    pushKeyIos: 'push-key-ios',
    serviceFileAndroid: 'google-services.json',
    serviceFileIos: 'GoogleService-Info.plist',
  },
} satisfies Record<string, SuppliedSettings>;

export const bundleFile = ({ os, mode, isEager }: Bundle) =>
  join(HANDSET_BUILD, `${os}.${mode}${isEager ? '.eager' : ''}.js`);
export const linksFile = (os: SystemName, keys: string) => join(HANDSET_BUILD, `${os}.links.${keys}.json`);

const scripts = new Map<string, Script>();

/** Compiled once for all the launches of a process. */
export function scriptOf(bundle: Bundle): Script {
  const file = bundleFile(bundle);
  const script = scripts.get(file) ?? new Script(readFileSync(file, 'utf8'), { filename: 'index.bundle' });
  scripts.set(file, script);
  return script;
}

const PLUMBING = /\n +at .*(metro-runtime|js-polyfills|ExceptionsManager|LogBox|native side:).*/g;

/** Names the source files in stacks. Reading the map stalls the process for seconds, so no app should be running. */
export function symbolicate(bundle: Bundle, texts: string[]): string[] {
  let map: TraceMap | undefined;
  const located = texts.map((text) =>
    text.replace(/[^\s(]*\.bundle[^\s:]*:(\d+):(\d+)/g, (place, line, column) => {
      map ??= new TraceMap(readFileSync(`${bundleFile(bundle)}.map`, 'utf8'));
      const original = originalPositionFor(map, { line: Number(line), column: column - 1 });
      return original.source ? `${original.source}:${original.line}` : place;
    }),
  );
  return located.map((text) => text.replace(PLUMBING, ''));
}
