import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { main } from '../run';
import { compile } from './compile';
import { checkWorklets } from './worklets';

const isSource = (name: string) => /(?<!\.test|\.d)\.tsx?$/.test(name);

/** Compiles every file of the app as a release does, whether or not a test reaches it. */
main(async () => {
  const paths = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter(isSource);
  const files = paths.map((name) => join('src', name)).map((path) => compile(path, readFileSync(path, 'utf8')));
  const worklets = checkWorklets(files);

  const bailOuts = files.flatMap((file) => file.bailOuts).map((bailOut) => `React Compiler gave up at ${bailOut}`);
  const faults = [...bailOuts, ...worklets.faults];
  if (faults.length > 0) throw new Error(faults.join('\n'));
  console.log(`${files.length} files compile without a bail-out, and their ${worklets.count} worklets are sound.`);
});
