import { mkdirSync } from 'node:fs';
import type { Browser } from 'playwright';
import { preview } from 'vite';
import type { PreviewServer } from 'vite';
import { createSandbox } from '../../sandbox/createSandbox.ts';
import type { Portal } from '../../sandbox/Portal.ts';
import { AppPage } from '../../tools/AppPage.ts';
import type { AppPageOptions } from '../../tools/AppPage.ts';
import { launchBrowser } from '../../tools/browser.ts';
import { Origins } from './origins.ts';

const A_DAY = 24 * 60 * 60 * 1000;
/** Milliseconds for each wait. Only guards against a hang, so it is generous enough for a busy machine. */
const PATIENCE = 180_000;
const pictures = 'node_modules/.cache/journeys/pictures';

/** A phone with the app on it, or several, and a whole portal of their own. */
export class Journey {
  /** Findings that this journey provokes, such as a request refused on purpose. */
  readonly expected: RegExp[] = [];
  private _pages: AppPage[] = [];

  private constructor(
    readonly portal: Portal,
    private readonly _server: PreviewServer,
    private readonly _browser: Browser,
    private readonly _origins: Origins,
  ) {}

  static async prepare(app: string): Promise<Journey> {
    const { portal, request, close } = await createSandbox(1);
    // On a busy machine a visit takes long, and a fish room would remove the player.
    Object.assign(portal.overrides.app, { TimeOutWaitToKick: A_DAY, TimeOutViewOut: A_DAY });
    const origins = new Origins(request, app);
    const server = await preview({
      configFile: false,
      logLevel: 'error',
      // A file that the build lacks is not found, instead of being answered with the page.
      appType: 'mpa',
      build: { outDir: app },
      preview: { host: '127.0.0.1', port: 0, strictPort: false },
      plugins: [
        { name: 'portal', configurePreviewServer: ({ middlewares }) => void middlewares.use(origins.answerPage) },
      ],
    });
    server.httpServer.once('close', close);
    return new Journey(portal, server, await launchBrowser(), origins);
  }

  address(path = '/'): string {
    return new URL(path, this._server.resolvedUrls?.local[0]).href;
  }

  /** From now on the page, the portal and its content have hosts of their own, and the page lies in `APP_FOLDER`. */
  useThreeHosts(): Promise<void> {
    return this._origins.separate(this.portal, this.address());
  }

  /** Starts the app. A later start finds what the phone kept of the earlier ones. */
  async start(path = '/'): Promise<AppPage> {
    const last = this._pages.at(-1);
    const memory = await last?.memory();
    await last?.close();
    return this._open(path, memory ? { memory } : {});
  }

  /** The shortest way of a new player into a game; `picture` is that of its icon, such as "thanTai". */
  async openGame(picture: string): Promise<AppPage> {
    const app = await this.start();
    await app.signInAsGuest();
    await app.openGame(picture);
    return app;
  }

  /** One more phone beside the others, which is new here. */
  startAnother(): Promise<AppPage> {
    return this._open('/');
  }

  /** Sends a control command to the portal, such as `{ do: 'cut', server: 'games' }`, and returns its reply. */
  async control<Reply = unknown>(command: { do: string } & Record<string, unknown>): Promise<Reply> {
    const response = await fetch(this.address('/sandbox/control'), { method: 'POST', body: JSON.stringify(command) });
    if (!response.ok) throw new Error(`The control command failed: ${await response.text()}`);
    return (await response.json()) as Reply;
  }

  /** Leads the table of a betting game, one order after the other. */
  async orderTable(game: number, ...orders: string[]): Promise<void> {
    for (const order of orders) await this.control({ do: 'betting', game, order });
  }

  /** The errors and findings that the screen doesn't show. */
  findings(): string[] {
    const unknown = this.portal.unknown.map(({ kind, what }) => `unknown ${kind}: ${what}`);
    const all = [...this._pages.flatMap((app) => app.findings), ...unknown];
    return all.filter((finding) => !this.expected.some((pattern) => pattern.test(finding)));
  }

  /** Keeps a picture of the screen, and prints what is on it. */
  async picture(name: string): Promise<void> {
    const app = this._pages.at(-1);
    if (!app) return;
    mkdirSync(pictures, { recursive: true });
    await app.screenshot(`${pictures}/${name.replace(/\W+/g, '-')}.png`);
    console.log(`On the screen: ${(await app.names()).join(', ')}`);
  }

  private async _open(path: string, options: AppPageOptions = {}): Promise<AppPage> {
    const app = await AppPage.create(this._browser, { touch: true, patience: PATIENCE, ...options });
    this._pages.push(app);
    await app.open(new URL(path, this._origins.page ?? this.address()).href);
    return app;
  }

  async end(): Promise<void> {
    await this._browser.close();
    this._origins.close();
    await this._server.close();
  }
}
