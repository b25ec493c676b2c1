import { once } from 'node:events';
import { readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import { getRequestListener } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { BROWSER_BUILD } from '../config/folders';
import { simulatedSdkSettings } from '../sandbox/appSettings';
import type { SuppliedSettings } from '../src/core/settings/schema';

export interface AppServer {
  origin: string;
  close(): Promise<void>;
}

/** Serves the browser build on loopback, with its settings written into the page. */
export async function serveApp(settings: SuppliedSettings, port = 0): Promise<AppServer> {
  const script = `<script>window.tavorinSettings=${JSON.stringify({ ...simulatedSdkSettings, ...settings })}</script>`;
  const page = readFileSync(`${BROWSER_BUILD}/index.html`, 'utf8').replace('<head>', () => `<head>${script}`);

  const app = new Hono();
  for (const folder of ['/_expo/*', '/assets/*', '/favicon.ico']) {
    app.get(folder, serveStatic({ root: BROWSER_BUILD }), (c) => c.body(null, folder === '/favicon.ico' ? 204 : 404));
  }
  app.get('*', (c) => c.html(page));

  const server = createServer(getRequestListener(app.fetch, { overrideGlobalObjects: false }));
  await once(server.listen(port, '127.0.0.1'), 'listening');
  const address = server.address();

  return {
    origin: `http://127.0.0.1:${typeof address === 'object' ? address?.port : port}`,
    async close() {
      server.closeAllConnections();
      await once(server.close(), 'close');
    },
  };
}
