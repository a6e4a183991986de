import { startPainters } from './art/painters.ts';
import { createRequestHandler } from './http/createRequestHandler.ts';
import type { RequestHandler } from './http/createRequestHandler.ts';
import { Portal } from './Portal.ts';
import { SocketServers } from './sockets/SocketServers.ts';

export interface Sandbox {
  portal: Portal;
  request: RequestHandler;
  close: () => void;
}

/** A whole portal on this machine: web API, content, pages and game servers. */
export async function createSandbox(seed?: number): Promise<Sandbox> {
  const portal = new Portal(seed);
  startPainters();
  const sockets = new SocketServers();
  await sockets.open(portal);
  return { portal, request: createRequestHandler(portal, sockets), close: () => sockets.close() };
}
