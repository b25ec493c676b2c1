import { createContext, type PropsWithChildren, useContext, useEffect, useState } from 'react';
import { useNetInfo } from '@/core/device';
import { type NotificationSocket, openNotificationSocket } from '@/services/notificationSocket';
import { useOnSignOut } from './useOnSignOut';

export interface SocketContextValue {
  socket: NotificationSocket | null;
  /** Whether a connection is wanted. There is none until a part of the app asks for it. */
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
  const [isOnline] = useNetInfo();
  const [connection, setConnection] = useState<Pick<SocketContextValue, 'socket' | 'connected'>>({
    socket: null,
    connected: false,
  });

  // Connects anew when the network returns: the old connection may be dead, and would take most of a minute to notice.
  useEffect(() => (openSocket && isOnline ? openNotificationSocket(setConnection) : undefined), [openSocket, isOnline]);

  // Only closing the connection stops the server from sending messages for the user who has signed out.
  useOnSignOut(() => setOpenSocket(false));

  return <SocketContext value={{ ...connection, openSocket, setOpenSocket }}>{children}</SocketContext>;
}
