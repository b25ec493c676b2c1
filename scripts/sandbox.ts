import { existsSync } from 'node:fs';
import { startPreviewSandbox } from './preview';
import { main } from './run';

main(async () => {
  if (existsSync('.env')) process.loadEnvFile();
  await startPreviewSandbox(process.env.TAVORIN_SANDBOX_HOST || undefined);
});
