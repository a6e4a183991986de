import type { IncomingMessage, ServerResponse } from 'node:http';
import { controls } from '../control/index.ts';
import type { Portal } from '../Portal.ts';
import type { SocketServers } from '../sockets/SocketServers.ts';
import { readBody, sendJson } from './reply.ts';

export async function answerControl(
  portal: Portal,
  sockets: SocketServers,
  request: IncomingMessage,
  response: ServerResponse,
): Promise<void> {
  const order = JSON.parse((await readBody(request)).toString('utf8')) as Record<string, unknown>;
  const name = String(order['do']);
  const control = Object.hasOwn(controls, name) ? controls[name] : undefined;
  if (control) sendJson(response, (await control(order, portal, sockets)) ?? null);
  else sendJson(response, { error: `unknown order ${name}`, known: Object.keys(controls) }, 404);
}
