import { APP_PORT } from '../config/ports';
import { serveApp } from './appServer';
import { buildForBrowsers } from './browserBuild';
import { startPreviewSandbox } from './preview';
import { main } from './run';

main(async () => {
  await buildForBrowsers();
  const sandbox = await startPreviewSandbox();
  const { origin } = await serveApp(sandbox.settings, APP_PORT);
  console.log(`\nOpen ${origin} in a narrow window (add ?os=android for Android). Ctrl+C stops.`);
});
