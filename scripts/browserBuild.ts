import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { BROWSER_BUILD } from '../config/folders';
import { run } from './run';

const INPUTS = [
  'src',
  'e2e/gallery',
  'config',
  'public',
  'index.ts',
  'index.web.ts',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
];
const STAMP = join(BROWSER_BUILD, '.inputs');

function filesIn(path: string): string[] {
  if (!statSync(path).isDirectory()) return path.endsWith('.test.ts') ? [] : [path];
  return readdirSync(path).flatMap((name) => filesIn(join(path, name)));
}

function hashInputs(): string {
  const hash = createHash('sha256');
  for (const file of INPUTS.filter(existsSync).flatMap(filesIn)) hash.update(file).update(readFileSync(file));
  return hash.digest('hex');
}

/** Builds the app for browsers, unless nothing has changed since the last build. */
export async function buildForBrowsers(): Promise<void> {
  const inputs = hashInputs();
  if (existsSync(STAMP) && readFileSync(STAMP, 'utf8') === inputs) return;

  console.log('Building the app for browsers…');
  // Left unminified, so that the stack of a failed journey can be read.
  await run(`npx expo export --platform web --no-minify --output-dir ${BROWSER_BUILD}`, {
    env: { TAVORIN_TARGET: 'browser', EXPO_NO_DOTENV: '1' },
    quiet: true,
  });
  writeFileSync(STAMP, inputs);
}
