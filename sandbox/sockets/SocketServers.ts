import { createServer } from 'node:http';
import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { WebSocketServer } from 'ws';
import type { WebSocket } from 'ws';
import type { Portal } from '../Portal.ts';
import { socketServices } from './index.ts';
import type { SocketName } from './index.ts';
import type { SocketService } from './SocketService.ts';

const names = Object.keys(socketServices) as SocketName[];

/** Opens every socket server on a free port and writes its address into the portal. */
export class SocketServers {
  private readonly _servers = new Map<SocketName, WebSocketServer>();
  private readonly _listeners: Server[] = [];

  async open(portal: Portal): Promise<void> {
    await Promise.all(names.map((name) => this._listen(name, portal)));
  }

  /** Cuts every connection to one server, as a lost network does. */
  cut(name: SocketName): number {
    const clients: Set<WebSocket> = this._servers.get(name)?.clients ?? new Set();
    for (const client of clients) client.terminate();
    return clients.size;
  }

  close(): void {
    for (const name of this._servers.keys()) this.cut(name);
    for (const server of this._servers.values()) server.close();
    for (const http of this._listeners) http.close();
  }

  private async _listen(name: SocketName, portal: Portal): Promise<void> {
    const http = createServer();
    // The page's own server keeps the process alive, not these.
    http.unref();
    this._listeners.push(http);
    const server = new WebSocketServer({ server: http });
    this._servers.set(name, server);
    const service: SocketService = socketServices[name];
    server.on('connection', (socket) => {
      socket.on('error', (error) => console.warn(`sandbox: ${name} socket: ${error.message}`));
      service(socket, portal);
    });
    await new Promise<void>((resolve, reject) => {
      http.once('error', reject);
      http.listen(0, '127.0.0.1', resolve);
    });
    portal.addresses[name] = `127.0.0.1:${(http.address() as AddressInfo).port}`;
  }
}
