import type { Server as HttpServer } from 'node:http';
import { Server } from 'socket.io';
import { sandboxKeys } from '../appSettings';
import { isRecord } from './fields';

export interface Sockets {
  /** Sends an event to the clients that joined under this id: a user or visitor id followed by "_mobile". */
  emit(room: string, event: string, payload: unknown): void;
  /** The ids that connected clients have joined under. */
  joined(): string[];
  /** Cuts every connection, as a restarting server would. */
  disconnectAll(): void;
}

/** The notification server. */
export function attachSockets(server: HttpServer): Sockets {
  const io = new Server(server, { transports: ['websocket'], serveClient: false });

  io.use((socket, next) => {
    next(socket.handshake.auth.token === sandboxKeys.socket ? undefined : new Error('Invalid socket token.'));
  });
  io.on('connection', (socket) => {
    socket.on('join', (payload: unknown) => {
      if (isRecord(payload) && typeof payload.userid === 'string') socket.join(payload.userid);
    });
  });

  return {
    emit: (room, event, payload) => void io.to(room).emit(event, payload),
    joined: () => [...io.sockets.adapter.rooms.keys()].filter((room) => !io.sockets.sockets.has(room)),
    disconnectAll: () => io.disconnectSockets(true),
  };
}
