import { io, type Socket } from 'socket.io-client';
import { settings } from '@/core/settings';

export type NotificationSocket = Socket;

interface Connection {
  socket: NotificationSocket | null;
  connected: boolean;
}

const LONGEST_RETRY_DELAY_MS = 10_000;

function hangUp(socket: Socket) {
  socket.removeAllListeners();
  socket.close();
}

/** Keeps one client connected to the notification server until the returned function is called. */
export function openNotificationSocket(onChange: (connection: Connection) => void): () => void {
  function createClient(): Socket {
    const socket = io(settings.socketUrl, {
      transports: ['websocket'],
      reconnection: true,
      reconnectionDelayMax: LONGEST_RETRY_DELAY_MS,
      auth: { token: settings.socketToken },
      forceNew: true,
    });

    function handleFailure(error: unknown) {
      onChange({ socket, connected: false });
      console.log(error);
    }

    socket.on('connect', () => onChange({ socket, connected: true }));
    socket.on('connect_error', handleFailure);
    socket.on('connect_failed', handleFailure);
    // A client that the server has disconnected does not reconnect by itself.
    socket.on('disconnect', () => {
      hangUp(socket);
      current = createClient();
    });

    onChange({ socket, connected: false });
    return socket;
  }

  let current = createClient();

  return () => {
    hangUp(current);
    onChange({ socket: null, connected: false });
  };
}
