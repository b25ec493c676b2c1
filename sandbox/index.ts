import { once } from 'node:events';
import { createServer, type Server } from 'node:http';
import type { Socket } from 'node:net';
import { getRequestListener } from '@hono/node-server';
import { appSettings } from './appSettings';
import { issueTokens, type TokenLifetimes, type TokenPair } from './data/accounts';
import * as routeGroups from './routes';
import { createApp } from './server/app';
import { type OriginName, originNames } from './server/bases';
import type { Instance } from './server/call';
import { type Fault, type FaultOptions, Faults } from './server/faults';
import { matches, type PathPattern, type ReceivedRequest } from './server/requestLog';
import { attachSockets } from './server/sockets';
import { createStateReader } from './server/store';

export { type SampleAccount, sampleAccounts } from './data/sampleAccounts';
export { samplePlace, samplePoints } from './geography';
export { encrypted } from './server/encryption';
export type { Fault, ReceivedRequest, TokenPair };

export interface SandboxOptions {
  /** Loopback by default. The origins name this host, so a phone needs the computer's own address. */
  host?: string;
  /** The first of three consecutive ports. Free ones by default. */
  port?: number;
  /** Gets one line for each request, and for each code or link that is "sent". */
  log?: (line: string) => void;
}

export interface Sandbox extends Instance {
  /** Everything received, oldest first. */
  requests: ReceivedRequest[];
  requestsTo(path: PathPattern, method?: string): ReceivedRequest[];
  /** Makes a route misbehave. Returns the undo. */
  fail(path: PathPattern, fault: Fault, options?: FaultOptions): () => void;
  /** Makes a route answer this JSON body. Returns the undo. */
  answer(path: PathPattern, body: unknown, options?: FaultOptions): () => void;
  /** A token pair, as a sign-in would give. */
  signIn(account: { id: string }, lifetimes?: TokenLifetimes): TokenPair;
  close(): Promise<void>;
}

function byOrigin<Value>(create: (origin: OriginName) => Value): Record<OriginName, Value> {
  return { service: create('service'), site: create('site'), outside: create('outside') };
}

const apps = byOrigin((origin) => createApp(origin, Object.values(routeGroups).flat()));

export async function startSandbox(options: SandboxOptions = {}): Promise<Sandbox> {
  const { host = '127.0.0.1', port, log = () => {} } = options;
  const requests: ReceivedRequest[] = [];
  const faults = new Faults();
  const connections = new Set<Socket>();

  const servers = byOrigin<Server>((origin) =>
    createServer(
      // Idle connections stay open: closing one just as a client reuses it would fail that request.
      { keepAliveTimeout: 0 },
      getRequestListener(
        (request, { incoming }) => apps[origin].fetch(request, { socket: incoming.socket, instance, faults, requests }),
        { overrideGlobalObjects: false },
      ),
    ).on('connection', (socket) => connections.add(socket.on('close', () => connections.delete(socket)))),
  );
  const sockets = attachSockets(servers.service);

  async function close() {
    const closed = Object.values(servers).map((server) => new Promise((resolve) => server.close(resolve)));
    sockets.disconnectAll();
    for (const connection of connections) connection.destroy();
    await Promise.all(closed);
  }

  try {
    for (const [index, origin] of originNames.entries()) {
      await once(servers[origin].listen(port ? port + index : 0, host), 'listening');
    }
  } catch (error) {
    await close();
    throw error;
  }

  const origins = byOrigin((origin) => `http://${host}:${portOf(servers[origin])}`);
  const settings = appSettings(origins);
  const state = createStateReader(settings);
  const instance: Instance = { origins, settings, state, sockets, log };

  return {
    ...instance,
    requests,
    requestsTo: (path, method) => requests.filter((request) => matches(request, path, method)),
    fail: (path, fault, faultOptions) => faults.add(path, fault, faultOptions),
    answer: (path, body, faultOptions) => faults.add(path, { status: 200, body }, faultOptions),
    signIn: (account, lifetimes) => issueTokens(state, account.id, lifetimes),
    close,
  };
}

function portOf(server: Server): number {
  const address = server.address();
  if (typeof address !== 'object' || address === null) throw new Error('The server is not listening on a port.');
  return address.port;
}
