import type { IncomingMessage, ServerResponse } from 'node:http';
import { apiMethods } from '../api/index.ts';
import { Refusal } from '../api/ApiMethod.ts';
import type { Portal } from '../Portal.ts';
import { readBody, sendJson } from './reply.ts';
import { SignIn } from './SignIn.ts';

/** One call of the web API: the form field `input` holds the request record as JSON. */
export async function answerApi(portal: Portal, request: IncomingMessage, response: ServerResponse): Promise<void> {
  const envelope = readEnvelope((await readBody(request)).toString('utf8'));
  if (!envelope) {
    portal.reportUnknown('api', `${request.url}: not a request record`);
    sendJson(response, { Code: 0, Message: 'Bad request' }, 400);
    return;
  }
  const name = String(envelope['MethodName'] ?? envelope['ApiName']);
  const method = Object.hasOwn(apiMethods, name) ? apiMethods[name] : undefined;
  if (!method) {
    portal.reportUnknown('api', name);
    sendJson(response, { Code: 0, Message: `Unknown method ${name}` });
    return;
  }
  try {
    const signIn = new SignIn(portal, request, response);
    if (signIn.player && envelope['Lang']) signIn.player.notes['language'] = envelope['Lang'];
    const data = await method({ portal, signIn, data: envelope['Data'], envelope, headers: request.headers });
    sendJson(response, { Code: 1, Message: '', Data: data ?? null });
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    sendJson(response, { Code: error.code, Message: error.message, Data: error.data });
  }
}

function readEnvelope(body: string): Record<string, unknown> | undefined {
  try {
    const value: unknown = JSON.parse(new URLSearchParams(body).get('input') ?? '');
    return typeof value === 'object' && value !== null ? (value as Record<string, unknown>) : undefined;
  } catch {
    return undefined;
  }
}
