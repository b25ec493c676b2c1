import { APP_PORT } from '../config/ports';
import { startPreviewSandbox } from './preview';
import { main, run } from './run';

main(async () => {
  const sandbox = await startPreviewSandbox();
  await run(`npx expo start --web --localhost --port ${APP_PORT}`, {
    env: { TAVORIN_TARGET: 'browser', TAVORIN_SANDBOX_HOST: '127.0.0.1', EXPO_NO_DOTENV: '1' },
  });
  await sandbox.close();
});
