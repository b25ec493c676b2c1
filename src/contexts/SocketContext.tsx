import { createContext, type PropsWithChildren, useContext, useEffect, useState } from 'react';
import { onReconnect } from '@/core/device';
import { type NotificationSocket, openNotificationSocket } from '@/services/notificationSocket';
import { useOnSignOut } from './useOnSignOut';

export interface SocketContextValue {
  socket: NotificationSocket | null;
  /** Whether a connection is wanted. There is none until somebody asks. */
  openSocket: boolean;
  setOpenSocket: (isWanted: boolean) => void;
  connected: boolean;
}

const SocketContext = createContext<SocketContextValue>({
  socket: null,
  openSocket: false,
  setOpenSocket: () => {},
  connected: false,
});

export function useSocketContext(): SocketContextValue {
  return useContext(SocketContext);
}

export function SocketProvider({ children }: PropsWithChildren) {
  const [openSocket, setOpenSocket] = useState(false);
  const [wasGivenUp, setWasGivenUp] = useState(false);
  const [connection, setConnection] = useState<Pick<SocketContextValue, 'socket' | 'connected'>>({
    socket: null,
    connected: false,
  });

  useEffect(() => {
    if (!openSocket || wasGivenUp) return;
    return openNotificationSocket({ onChange: setConnection, onOffline: () => setWasGivenUp(true) });
  }, [openSocket, wasGivenUp]);

  useEffect(() => onReconnect(() => setWasGivenUp(false)), []);

  // The server has no way to leave a room but to hang up.
  useOnSignOut(() => setOpenSocket(false));

  return <SocketContext value={{ ...connection, openSocket, setOpenSocket }}>{children}</SocketContext>;
}
