import { type Sandbox, startSandbox } from '@sandbox/index';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { simulator } from '@/platform/simulator';
import { signOut } from '@/services/signOut';
import { SocketProvider, useSocketContext } from './SocketContext';

let mockSandbox: Sandbox | undefined;

jest.mock('@/core/settings', () => ({
  get settings() {
    return mockSandbox?.settings ?? {};
  },
}));

async function connect() {
  simulator.reset();
  const sandbox = await startSandbox();
  mockSandbox = sandbox;
  const { result } = renderHook(useSocketContext, { wrapper: SocketProvider });
  expect(result.current.socket).toBeNull();

  act(() => result.current.setOpenSocket(true));
  await waitFor(() => expect(result.current.connected).toBe(true), { timeout: 5000 });
  return { sandbox, result };
}

afterEach(() => mockSandbox?.close());

test('a lost connection is replaced by a fresh one, and sign-out leaves the room', async () => {
  const { sandbox, result } = await connect();
  const first = result.current.socket;

  sandbox.sockets.disconnectAll();
  await waitFor(() => expect(result.current.socket !== first && result.current.connected).toBe(true));

  result.current.socket?.emit('join', { userid: 'u1_mobile' });
  await waitFor(() => expect(sandbox.sockets.joined()).toEqual(['u1_mobile']));
  await act(signOut);
  await waitFor(() => expect(sandbox.sockets.joined()).toEqual([]));
});

test('there is no connection without a network, and a fresh one once that is back', async () => {
  const { result } = await connect();
  const first = result.current.socket;

  act(() => simulator.write('connectivity', { isConnected: false }));
  expect(result.current).toMatchObject({ socket: null, connected: false });
  act(() => simulator.write('connectivity', { isConnected: true }));
  await waitFor(() => expect(result.current.connected).toBe(true), { timeout: 5000 });
  expect(result.current.socket).not.toBe(first);
});
