import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { transform } from 'esbuild';
import { BROWSER_BUILD } from '../config/folders';
import { APP_INPUTS, buildIfChanged } from './buildStamp';
import { run } from './run';

const INPUTS = [...APP_INPUTS, 'e2e/gallery', 'public', 'index.web.ts'];

/** A third shorter, which each journey's launch gains from. The names stay, so that the stack of a failed one can be read. */
async function shortenScripts() {
  const folder = join(BROWSER_BUILD, '_expo/static/js/web');
  for (const file of readdirSync(folder).map((name) => join(folder, name))) {
    const { code } = await transform(readFileSync(file, 'utf8'), { minifyWhitespace: true, minifySyntax: true });
    writeFileSync(file, code);
  }
}

/** Builds the app for browsers, unless nothing has changed since the last build. */
export const buildForBrowsers = () =>
  buildIfChanged(join(BROWSER_BUILD, '.inputs'), INPUTS, async () => {
    console.log('Building the app for browsers…');
    await run(`npx expo export --platform web --no-minify --output-dir ${BROWSER_BUILD}`, {
      env: { TAVORIN_TARGET: 'browser', EXPO_NO_DOTENV: '1' },
      quiet: true,
    });
    await shortenScripts();
  });
