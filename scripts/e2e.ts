import { spawnSync } from 'node:child_process';
import { buildForBrowsers } from './browserBuild';
import { ensureChromium } from './chromium';
import { main } from './run';

main(async () => {
  await ensureChromium();
  await buildForBrowsers();
  const playwright = [require.resolve('@playwright/test/cli'), 'test', ...process.argv.slice(2)];
  process.exitCode = spawnSync(process.execPath, playwright, { stdio: 'inherit' }).status ?? 1;
});
