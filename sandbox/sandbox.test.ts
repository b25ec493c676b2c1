/*
 * Drives a sandbox over real HTTP and sockets, checking what the client receives and, in places,
 * what the sandbox logged. A new sandbox starts before each test and closes after it, so logged
 * requests, faults and changed stores don't carry over. The small helpers call the service origin,
 * two of them with the token pair that a sign-in or a refresh gives.
 */
import { io } from 'socket.io-client';
import { sandboxKeys } from './appSettings';
import { type Sandbox, sampleAccounts, startSandbox, type TokenPair } from './index';
import { storeVersionsStore } from './routes/version';

let sandbox: Sandbox;
beforeEach(async () => {
  sandbox = await startSandbox();
});
afterEach(() => sandbox.close());

const call = (path: string, init?: RequestInit) => fetch(sandbox.origins.service + path, init);
const me = ({ accessToken }: TokenPair) =>
  call('/v3/users/me', { headers: { Authorization: `Bearer ${accessToken}` } });
const refresh = (pair: TokenPair) =>
  call('/v3/auth/refreshtoken', {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(pair),
  });

test.each([
  ['/api/VERSION/mobile?OS=ios', 200],
  ['/api/Version/Mobile', 400],
  ['/api/Version/Mobile?os=undefined', 400],
  ['/app/Version/Mobile?os=ios', 404],
  ['/app-v3/currency?date=2025-01-31', 400],
  ['/v3/users/me', 401],
])('GET %s is answered with %i', async (path, status) => {
  expect((await call(path)).status).toBe(status);
  // The array must match in length too, so the request has to be logged exactly once.
  expect(sandbox.requests).toMatchObject([{ status }]);
});

test('an expired access token is refused, and its refresh token buys one new pair', async () => {
  const expired = sandbox.signIn(sampleAccounts.agent, { access: -1 });
  expect((await me(expired)).status).toBe(401);

  const renewed = await (await refresh(expired)).json();
  expect((await (await me(renewed)).json()).information.email).toBe(sampleAccounts.agent.email);
  // The first refresh has used up this pair's refresh token, so sending it again must fail.
  expect((await refresh(expired)).status).toBe(401);
  expect(sandbox.requestsTo('/auth/refreshtoken', 'POST')[0]?.body).toEqual(expired);
});

test('sandboxes share no state', async () => {
  const other = await startSandbox();
  other.state(storeVersionsStore).IOSLabel = '99.0.0';
  expect((await me(other.signIn(sampleAccounts.owner))).status).toBe(401);
  expect(await (await call('/api/Version/Mobile?os=ios')).json()).toMatchObject({ IOSLabel: '1.0.0' });
  // `afterEach` closes only the shared sandbox, so this one has to be closed here.
  await other.close();
});

test('faults hit in the order given, then the route recovers', async () => {
  // All three rules match each call, but a fault that answers ends the search. The first call
  // therefore uses up only the 502 and leaves the other two for the calls after it.
  for (const fault of [502, 'garbage', 'drop'] as const) sandbox.fail('/version', fault, { times: 1 });

  expect((await call('/api/version')).status).toBe(502);
  await expect((await call('/api/version')).json()).rejects.toThrow();
  await expect(call('/api/version')).rejects.toThrow();
  expect((await call('/api/version')).status).toBe(200);
});

test('a stalled request is answered once the fault is undone', async () => {
  // The `$` keeps `/Version/Mobile` out of the fault, so the second call completes while the first
  // is held.
  const undo = sandbox.fail(/version$/, 'stall');
  const stalled = call('/api/version');
  await call('/api/Version/Mobile?os=ios');
  expect(sandbox.requestsTo('/version').map(({ status }) => status)).toEqual([undefined]);

  undo();
  expect((await stalled).status).toBe(200);
});

test('a port in use fails the start', async () => {
  const port = Number(new URL(sandbox.origins.site).port);
  await expect(startSandbox({ port })).rejects.toMatchObject({ code: 'EADDRINUSE' });
});

test('an event reaches the client that joined its room', async () => {
  const client = io(sandbox.settings.socketUrl, { transports: ['websocket'], auth: { token: sandboxKeys.socket } });
  const received = new Promise((resolve) => client.on('signal', resolve));
  client.emit('join', { userid: 'visitor_mobile' });
  // `join` is not acknowledged, and an event sent to an empty room is lost, so poll until the room
  // exists.
  while (sandbox.sockets.joined().length === 0) await call('/api/version');

  // Sent first: if rooms leaked, `received` would settle on "theirs".
  sandbox.sockets.emit('other_mobile', 'signal', 'theirs');
  sandbox.sockets.emit('visitor_mobile', 'signal', 'mine');
  expect(await received).toBe('mine');
  client.close();
});
