import { readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { ConfigRecord } from '../../sandbox/config/ConfigPart.ts';
import type { RequestHandler } from '../../sandbox/http/createRequestHandler.ts';
import type { Portal } from '../../sandbox/Portal.ts';
import { contentPolicy } from '../../tools/contentPolicy.ts';

/** What each server answers when all lie apart. The servers name banners and items by paths on the portal's site. */
const isForSite = (path: string): boolean =>
  /^\/(mobile\/api|Content\/buy-coin\/|content\/(banners|items)\/)/.test(path);
const isForContent = (path: string): boolean => path.startsWith('/content/') && !isForSite(path);
/** The portal's pages come from here with their pictures, which the content server has too. */
const isForApi = (path: string): boolean =>
  path.startsWith('/content/images/') || (!isForSite(path) && !isForContent(path));
/** The simulated phone belongs to the page. */
const isPhone = (path: string): boolean => /^\/(sandbox|cordova|__cdvfile)/.test(path);
/** The build must bring these: an operator's servers don't have them. */
const isOwnFile = (path: string): boolean => /^\/(resources|Content\/scripts)\//.test(path);

/** Hosts of one site share the portal's cookies. */
const host = (name: string, port: string | number): string => `http://${name}.portal.localhost:${port}`;

/** Where the page lies when the origins are apart. */
export const APP_FOLDER = '/play/';

/** The portal's site, its web API and the content server on origins of their own, as an operator has them. */
export class Origins {
  private readonly _servers: Server[] = [];
  private _settings: Record<string, string> = {};
  /** The page's own origin, when it isn't the portal's. */
  page?: string;

  constructor(
    private readonly _portal: RequestHandler,
    private readonly _appFolder: string,
  ) {}

  /** Takes the portal's place on the page's own server. */
  readonly answerPage: RequestHandler = (request, response, next) => {
    const path = request.url ?? '/';
    response.setHeader('Content-Security-Policy', contentPolicy);
    if (this.page) this._answerApart(request, response, next);
    else if (isOwnFile(path)) next();
    else this._portal(request, response, next);
  };

  private readonly _answerApart: RequestHandler = (request, response, next) => {
    const isInFolder = request.url?.startsWith(APP_FOLDER);
    const path = (request.url = request.url?.replace(APP_FOLDER, '/') ?? '/');
    if (isPhone(path)) this._portal(request, response, next);
    else if (!isInFolder) response.writeHead(404).end();
    else if (/^\/(\?|$)/.test(path)) response.setHeader('Content-Type', 'text/html').end(this._page());
    else next();
  };

  async separate({ overrides }: Portal, pageAddress: string): Promise<void> {
    const page = host('app', new URL(pageAddress).port);
    const site = await this._listen('www', page, isForSite);
    const api = await this._listen('www', page, isForApi);
    const content = await this._listen('cdn', page, isForContent);
    const withContentHost = async (file: string): Promise<ConfigRecord> => {
      const config = await (await fetch(`${pageAddress}content/config/${file}`)).text();
      return JSON.parse(config.replaceAll('"/content/', `"${content}/content/`)) as ConfigRecord;
    };
    overrides.app = await withContentHost('PreLoaderConfig.json');
    overrides.mini = await withContentHost('mini/GeneralConfig.json');
    this._settings = { configuration: `${content}/content/config/`, portal: site, api };
    this.page = page;
  }

  close(): void {
    for (const server of this._servers) server.close().closeAllConnections();
  }

  private _page(): string {
    const page = readFileSync(`${this._appFolder}/index.html`, 'utf8');
    return Object.entries(this._settings).reduce(
      (text, [name, value]) => text.replace(new RegExp(`"${name}": "[^"]*"`), `"${name}": "${value}"`),
      page,
    );
  }

  private async _listen(name: string, page: string, answers: (path: string) => boolean): Promise<string> {
    const server = createServer((request, response) => {
      response.setHeader('Access-Control-Allow-Origin', page);
      response.setHeader('Access-Control-Allow-Credentials', 'true');
      response.setHeader('Access-Control-Allow-Headers', 'TokenIAP');
      const refuse = (): void => void response.writeHead(404).end();
      if (request.method === 'OPTIONS') response.end();
      else if (answers(request.url ?? '/')) this._portal(request, response, refuse);
      else refuse();
    });
    this._servers.push(server);
    await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
    return host(name, (server.address() as AddressInfo).port);
  }
}
