import { useEffect, useEffectEvent } from 'react';
import type { ConsultancySocketMessage } from '@/core/records/consultancy';
import { useSocketContext } from '../SocketContext';

const SIGNAL = 'signalClientWithMessage';

/** Listens to the notification socket as this user or visitor. Each new connection has to be joined again. */
export function useRequestSignals(identity: string | null, onSignal: (message: ConsultancySocketMessage) => void) {
  const { socket, openSocket, connected } = useSocketContext();
  const handleSignal = useEffectEvent(onSignal);

  useEffect(() => {
    if (!socket || !openSocket || !connected || !identity) return;
    const listener = (message: ConsultancySocketMessage) => handleSignal(message);

    socket.emit('join', { userid: `${identity}_mobile` });
    socket.on(SIGNAL, listener);
    return () => void socket.off(SIGNAL, listener);
  }, [socket, openSocket, connected, identity]);
}
