import { useEffect, useEffectEvent, useRef } from 'react';
import type { ConsultancySocketMessage } from '@/core/records/consultancy';
import { useSocketContext } from '../SocketContext';

const SIGNAL = 'signalClientWithMessage';

interface SignalHandlers {
  onSignal: (message: ConsultancySocketMessage) => void;
  /** Called when a lost connection is back. Signals that were sent while it was lost never arrive. */
  onReturn: () => void;
}

/** Listens to the notification socket as this user or visitor, who has to join again on each new connection. */
export function useRequestSignals(identity: string | null, handlers: SignalHandlers) {
  const { socket, openSocket, connected } = useSocketContext();
  const handleSignal = useEffectEvent(handlers.onSignal);
  const handleReturn = useEffectEvent(handlers.onReturn);
  const lastIdentity = useRef<string>(undefined);

  useEffect(() => {
    if (!socket || !openSocket || !connected || !identity) return;
    const listener = (message: ConsultancySocketMessage) => handleSignal(message);

    socket.emit('join', { userid: `${identity}_mobile` });
    socket.on(SIGNAL, listener);
    if (lastIdentity.current === identity) handleReturn();
    lastIdentity.current = identity;
    return () => void socket.off(SIGNAL, listener);
  }, [socket, openSocket, connected, identity]);
}
