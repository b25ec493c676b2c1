import { prebuildCommand } from './nativeProjects';
import { main, run } from './run';

main(async () => {
  const [system, ...options] = process.argv.slice(2);
  if (system !== 'android' && system !== 'ios') throw new Error('Run `npm run android` or `npm run ios`.');
  await run(prebuildCommand(system));
  await run(`npx expo run:${system} ${options.join(' ')}`);
});
