import { startPainters } from './art/painters.ts';
import { createRequestHandler } from './http/createRequestHandler.ts';
import type { RequestHandler } from './http/createRequestHandler.ts';
import { phoneScript } from './phone/phoneScript.ts';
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
  // A phone has its script at hand, so the first page must not wait until it is put together.
  await Promise.all([sockets.open(portal), phoneScript()]);
  return { portal, request: createRequestHandler(portal, sockets), close: () => sockets.close() };
}
