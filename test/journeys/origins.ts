import { readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { RequestHandler } from '../../sandbox/http/createRequestHandler.ts';

/** What each host answers when page, site and API lie apart. The page's host keeps the content. */
const isForSite = (path: string): boolean => path.startsWith('/mobile/api') || path.startsWith('/Content/buy-coin/');
const isForPage = (path: string): boolean => /^\/(content|sandbox|cordova)/i.test(path) && !isForSite(path);
/** The build must bring these: an operator's servers don't have them. */
const isOwnFile = (path: string): boolean => /^\/(resources|Content\/scripts)\//.test(path);

/** Where the page lies when the origins are apart. */
export const APP_FOLDER = '/play/';

/** The portal's site and its web API on two origins of their own, as an operator has them. */
export class Origins {
  private readonly _servers: Server[] = [];
  private _settings = '';

  constructor(
    private readonly _portal: RequestHandler,
    private readonly _appFolder: string,
  ) {}

  /** Takes the portal's place on the page's own server. */
  readonly answerPage: RequestHandler = (request, response, next) => {
    const path = request.url ?? '/';
    if (this._settings) this._answerApart(request, response, next);
    else if (isOwnFile(path)) next();
    else this._portal(request, response, next);
  };

  private readonly _answerApart: RequestHandler = (request, response, next) => {
    const isInFolder = request.url?.startsWith(APP_FOLDER);
    const path = (request.url = request.url?.replace(APP_FOLDER, '/') ?? '/');
    if (isForPage(path) && !isOwnFile(path)) this._portal(request, response, next);
    else if (!isInFolder) response.writeHead(404).end();
    else if (path === '/') response.setHeader('Content-Type', 'text/html').end(this._page());
    else next();
  };

  async separate(pageOrigin: string): Promise<void> {
    const site = await this._listen(pageOrigin, isForSite);
    const api = await this._listen(pageOrigin, (path) => !isForSite(path));
    this._settings = `"portal": "${site}", "api": "${api}"`;
  }

  close(): void {
    for (const server of this._servers) server.close().closeAllConnections();
  }

  private _page(): string {
    return readFileSync(`${this._appFolder}/index.html`, 'utf8').replace(/"portal": "",\s*"api": ""/, this._settings);
  }

  private async _listen(pageOrigin: string, answers: (path: string) => boolean): Promise<string> {
    const server = createServer((request, response) => {
      response.setHeader('Access-Control-Allow-Origin', pageOrigin);
      response.setHeader('Access-Control-Allow-Credentials', 'true');
      response.setHeader('Access-Control-Allow-Headers', 'TokenIAP');
      const refuse = (): void => void response.writeHead(404).end();
      if (request.method === 'OPTIONS') response.end();
      else if (answers(request.url ?? '/')) this._portal(request, response, refuse);
      else refuse();
    });
    this._servers.push(server);
    await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
    return `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  }
}
