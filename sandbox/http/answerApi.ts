import type { IncomingMessage, ServerResponse } from 'node:http';
import { apiMethods } from '../api/index.ts';
import { Refusal } from '../api/ApiMethod.ts';
import type { ApiCall } from '../api/ApiMethod.ts';
import type { Portal } from '../Portal.ts';
import { answerOnce } from './answerOnce.ts';
import { readBody, sendJson } from './reply.ts';
import { SignIn } from './SignIn.ts';

/** One call of the web API: the form field `input` holds the request record as JSON. */
export async function answerApi(portal: Portal, request: IncomingMessage, response: ServerResponse): Promise<void> {
  const form = new URLSearchParams((await readBody(request)).toString('utf8'));
  const envelope = readEnvelope(form.get('input'));
  if (!envelope) {
    portal.reportUnknown('api', `${request.url}: not a request record`);
    sendJson(response, { Code: 0, Message: 'Bad request' }, 400);
    return;
  }
  const signIn = new SignIn(portal, request, response);
  const call = { portal, signIn, data: envelope['Data'], envelope, headers: request.headers };
  sendJson(response, await answerOnce(signIn.player, form, () => carryOut(call)));
}

async function carryOut(call: ApiCall): Promise<object> {
  const { portal, signIn, envelope } = call;
  const name = String(envelope['MethodName'] ?? envelope['ApiName']);
  const method = Object.hasOwn(apiMethods, name) ? apiMethods[name] : undefined;
  if (!method) {
    portal.reportUnknown('api', name);
    return { Code: 0, Message: `Unknown method ${name}` };
  }
  if (signIn.player && envelope['Lang']) signIn.player.notes['language'] = envelope['Lang'];
  try {
    return { Code: 1, Message: '', Data: (await method(call)) ?? null };
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    return { Code: error.code, Message: error.message, Data: error.data };
  }
}

function readEnvelope(input: string | null): Record<string, unknown> | undefined {
  try {
    const value: unknown = JSON.parse(input ?? '');
    return typeof value === 'object' && value !== null ? (value as Record<string, unknown>) : undefined;
  } catch {
    return undefined;
  }
}
