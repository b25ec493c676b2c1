import { join } from 'node:path';
import { BROWSER_BUILD } from '../config/folders';
import { APP_INPUTS, buildIfChanged } from './buildStamp';
import { run } from './run';

const INPUTS = [...APP_INPUTS, 'e2e/gallery', 'public', 'index.web.ts'];

/** Builds the app for browsers, unless nothing has changed since the last build. */
export const buildForBrowsers = () =>
  buildIfChanged(join(BROWSER_BUILD, '.inputs'), INPUTS, async () => {
    console.log('Building the app for browsers…');
    // Left unminified, so that the stack of a failed journey can be read.
    await run(`npx expo export --platform web --no-minify --output-dir ${BROWSER_BUILD}`, {
      env: { TAVORIN_TARGET: 'browser', EXPO_NO_DOTENV: '1' },
      quiet: true,
    });
  });
