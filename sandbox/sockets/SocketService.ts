import type { WebSocket } from 'ws';
import type { Portal } from '../Portal.ts';

/** Called for each new connection. Sockets carry binary frames only. */
export type SocketService = (socket: WebSocket, portal: Portal) => void;

/** Stands in where a server isn't built yet: whatever arrives is a finding. */
export function unanswered(name: string): SocketService {
  return (socket, portal) => {
    socket.on('message', (frame: Buffer) => {
      portal.reportUnknown('frame', `${name}: ${frame.subarray(0, 32).toString('hex')}`);
    });
  };
}
