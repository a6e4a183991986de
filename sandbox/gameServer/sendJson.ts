import type { WebSocket } from 'ws';

/** Unlike the app, servers write their JSON in UTF-8. */
export function sendJson(socket: WebSocket, controllerId: number, actionId: number, data: object): void {
  socket.send(Buffer.concat([Buffer.from([controllerId, actionId]), Buffer.from(JSON.stringify(data))]));
}
