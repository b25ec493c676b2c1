import { spawnSync } from 'node:child_process';
import { parseArgs } from 'node:util';
import { projects } from '../e2e/phone/projects';
import { buildForHandsets } from './handsetBuild';
import { main } from './run';

/** Takes Playwright's arguments, and builds only the bundles that `--project` names. */
main(async () => {
  const args = process.argv.slice(2);
  const asked = parseArgs({ args, strict: false, options: { project: { type: 'string', multiple: true } } }).values;
  await buildForHandsets(projects.filter(({ name }) => asked.project?.includes(name) ?? true).map(({ use }) => use));
  const playwright = [require.resolve('@playwright/test/cli'), 'test', '--config', 'e2e/phone', ...args];
  process.exitCode = spawnSync(process.execPath, playwright, { stdio: 'inherit' }).status ?? 1;
});
