import { generateProject } from './nativeProjects';
import { main, run } from './run';

main(async () => {
  const [system, ...options] = process.argv.slice(2);
  if (system !== 'android' && system !== 'ios') throw new Error('Run `npm run android` or `npm run ios`.');
  await generateProject(system);
  if (!options.includes('--project-only')) await run(`npx expo run:${system} ${options.join(' ')}`);
});
