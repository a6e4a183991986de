import type { IncomingMessage, ServerResponse } from 'node:http';
import { pages } from '../pages/index.ts';
import type { Portal } from '../Portal.ts';
import { readBody, send, sendJson } from './reply.ts';
import { SignIn } from './SignIn.ts';

/** The portal's pages are named by a controller and an action: "/Payment/Deposit". */
export function isPagePath(path: string): boolean {
  return /^\/[A-Z][A-Za-z0-9]*(\/[A-Z][A-Za-z0-9]*)+\/?$/.test(path);
}

export async function answerPage(
  portal: Portal,
  request: IncomingMessage,
  response: ServerResponse,
  url: URL,
): Promise<void> {
  const page = Object.hasOwn(pages, url.pathname) ? pages[url.pathname] : undefined;
  if (!page) {
    portal.reportUnknown('page', url.pathname);
    send(response, 404, 'text/html; charset=utf-8', '<p>This page does not exist.</p>');
    return;
  }
  const form = new URLSearchParams(request.method === 'POST' ? (await readBody(request)).toString('utf8') : '');
  const answer = await page({ portal, signIn: new SignIn(portal, request, response), query: url.searchParams, form });
  if (typeof answer === 'string') send(response, 200, 'text/html; charset=utf-8', answer);
  else sendJson(response, answer);
}
