/*
 * Builds the Hono app that answers for one origin. A request passes CORS, is read and logged, and
 * then meets the faults, which may delay it, answer in the route's place or spoil the route's
 * answer. Routes are registered from most to least specific, with a 404 behind them. Handlers end
 * a request early by throwing a `Refusal`, which the error handler turns into a response.
 */
import type { Socket } from 'node:net';
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { TrieRouter } from 'hono/router/trie-router';
import { type OriginName, prefixOf } from './bases';
import { createCall, type Instance } from './call';
import type { Faults } from './faults';
import { Refusal, refuse } from './refusal';
import { type ReceivedRequest, readRequest } from './requestLog';
import type { Route } from './routing';

interface Bindings {
  socket: Socket;
  instance: Instance;
  faults: Faults;
  requests: ReceivedRequest[];
}

type App = Hono<{ Bindings: Bindings; Variables: { request: ReceivedRequest } }>;

/** The routes of one origin. It holds no state: each sandbox passes its own in with every request. */
export function createApp(origin: OriginName, routes: Route[]): App {
  const app: App = new Hono({
    router: new TrieRouter(),
    // Routes are registered in lower case too, so letter case never decides a match. One trailing
    // slash is dropped, but "/" stays whole.
    getPath: (request) => new URL(request.url).pathname.toLowerCase().replace(/(.)\/$/, '$1'),
  });

  app.use(cors({ maxAge: 600, exposeHeaders: ['*'] }));
  app.use(async (context, next) => {
    const { faults, requests, instance, socket } = context.env;
    const request = await readRequest(origin, context);
    // Logged before the faults run, so a stalled request is already listed, with its status
    // undefined.
    requests.push(request);
    context.set('request', request);

    const response = await faults.apply(request, socket, () => next().then(() => context.res));
    if (response !== context.res) context.res = response;

    // A dropped connection has ended its socket: the status stays undefined and the line prints
    // "---".
    if (!socket.writableEnded) request.status = context.res.status;
    const reason = context.error ? ` ${context.error.message}` : '';
    instance.log(`${request.status ?? '---'} ${request.method} ${request.fullPath}${reason}`);
  });

  const taken = new Set<string>();
  for (const { base, method, path, handler } of [...routes].sort((a, b) => vagueness(a) - vagueness(b))) {
    const prefix = prefixOf(base, origin);
    // An empty prefix is valid, so only `undefined` means that the base lies on another origin.
    if (prefix === undefined) continue;

    const fullPath = lowerCaseButParameters(prefix + path);
    if (taken.has(method + fullPath)) throw new Error(`Two sandbox routes answer ${method} ${fullPath}.`);
    taken.add(method + fullPath);

    app.on(method, fullPath, async (context) => {
      const answer = await handler(createCall(context.env.instance, context.get('request'), context));
      if (answer instanceof Response) return answer;
      // `undefined` gives an empty 200, while `null` is sent as JSON.
      return answer === undefined ? context.body(null) : Response.json(answer);
    });
  }

  app.all('*', ({ req }) => refuse(404, `Nothing answers ${req.method} ${req.path}.`));
  app.onError((error) => {
    if (error instanceof Refusal) {
      const { body, status, headers } = error;
      return Response.json(body, { status, headers });
    }
    console.error('A sandbox route crashed:', error);
    return Response.json({ status: 500, detail: error.message }, { status: 500 });
  });
  return app;
}

/** The first route that matches answers, so "/contacts/detail" must come before "/contacts/:id" and "/*". */
function vagueness({ path }: Route): number {
  return (path.includes('*') ? 100 : 0) + path.split(':').length;
}

function lowerCaseButParameters(path: string): string {
  // "/Users/:userId" becomes "/users/:userId": `param` looks the name up with its capitals.
  return path.replace(/\/[^:/][^/]*/g, (segment) => segment.toLowerCase());
}
