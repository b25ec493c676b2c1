import { io, type Socket } from 'socket.io-client';
import { settings } from '@/core/settings';
import { connectivity } from '@/platform/connectivity';

export type NotificationSocket = Socket;

interface ConnectionHandlers {
  onChange: (connection: { socket: NotificationSocket | null; connected: boolean }) => void;
  /** An attempt failed while the device was offline, so that retrying is pointless. */
  onOffline: () => void;
}

const LONGEST_RETRY_DELAY_MS = 10_000;

function hangUp(socket: Socket) {
  socket.removeAllListeners();
  socket.close();
}

/** Keeps one client connected to the notification server until the returned function is called. */
export function openNotificationSocket({ onChange, onOffline }: ConnectionHandlers): () => void {
  let isOnline = true;
  const stopWatching = connectivity.subscribe((isConnected) => {
    isOnline = isConnected === true;
  });

  function createClient(): Socket {
    const socket = io(settings.socketUrl, {
      transports: ['websocket'],
      reconnection: true,
      reconnectionDelayMax: LONGEST_RETRY_DELAY_MS,
      auth: { token: settings.socketToken },
      forceNew: true,
    });

    function handleFailure(error: unknown) {
      if (!isOnline) onOffline();
      onChange({ socket, connected: false });
      console.log(error);
    }

    socket.on('connect', () => onChange({ socket, connected: true }));
    socket.on('connect_error', handleFailure);
    socket.on('connect_failed', handleFailure);
    // A client that the server has dropped does not come back by itself.
    socket.on('disconnect', () => {
      hangUp(socket);
      current = createClient();
    });

    onChange({ socket, connected: false });
    return socket;
  }

  let current = createClient();

  return () => {
    stopWatching();
    hangUp(current);
    onChange({ socket: null, connected: false });
  };
}
