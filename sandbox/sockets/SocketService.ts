import type { WebSocket } from 'ws';
import type { Portal } from '../Portal.ts';

/** Called for each new connection. Sockets carry binary frames only. */
export type SocketService = (socket: WebSocket, portal: Portal) => void;
