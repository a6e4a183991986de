import type { Container, Renderer } from 'pixi.js';
import { AppInfo } from '../core/AppInfo.ts';
import { Configs } from '../core/Configs.ts';
import { PreLoaderConfig } from '../core/PreLoaderConfig.ts';
import { getConfigResourceMiniGame } from '../net/resources/miniGameResources.ts';
import type { MiniGameLists } from '../net/resources/miniGameResources.ts';
import { miniGameCache } from '../net/resources/miniGameCache.ts';

/** The mini games' own object, which floats above every screen. */
export interface MiniGameMain extends Container {
  updateCurrentGame(gameId: number): void;
  addCallBackUpdateCoin(callback: (coin: number) => void, receiver: object): void;
  setWebConfig(): void;
  reconnectGame(): void;
  getListGameConnect(): unknown[];
  disconnectGame(game: unknown): void;
  showButtonMiniGame(place: { x: number; y: number }, animate: boolean): void;
  hideButtonMiniGame(animate: boolean): void;
  moveButtonMiniGame(place: { x: number; y: number }): void;
  retweenMini(): void;
  /** Gets the lists by the id of each set, and settles when all is there. */
  addLoadAllResources?(lists: Record<number, MiniGameLists>): Promise<void>;
  /** The answer to `getResources`. */
  cbGetConfigResourcesGame?(lists: MiniGameLists): void;
}

export type MiniGameClass = new (renderer: Renderer) => MiniGameMain;

/** After this long the app goes on without them. */
const LONGEST_WAIT = 8000;

/** Brings the mini games into the app, once, and passes on what the shell tells them. */
export class MiniGames {
  private _main?: MiniGameMain;
  private _attached?: Promise<void>;

  constructor(
    private readonly _renderer: Renderer,
    private readonly _stage: Container,
    private readonly _load: () => Promise<MiniGameClass>,
  ) {}

  /** Never rejects, and settles in time even when they don't come. */
  attach(): Promise<void> {
    this._attached ??= Promise.race([
      this._attach().catch((error: unknown) => console.error('No mini games', error)),
      new Promise<void>((resolve) => setTimeout(resolve, LONGEST_WAIT)),
    ]);
    return this._attached;
  }

  reconnect(): void {
    void this.attach().then(() => {
      this.showButton();
      if (AppInfo.myInfo.userID === 0) return;
      this._main?.setWebConfig();
      this._main?.reconnectGame();
    });
  }

  disconnect(): void {
    for (const game of this._main?.getListGameConnect() ?? []) this._main?.disconnectGame(game);
    this.hideButton();
  }

  showButton(): void {
    this._main?.showButtonMiniGame({ x: 970, y: 70 }, true);
  }
  hideButton(): void {
    this._main?.hideButtonMiniGame(true);
  }
  moveButton(x: number, y: number): void {
    this._main?.moveButtonMiniGame({ x, y });
  }
  retween(): void {
    this._main?.retweenMini();
  }
  updateCurrentGame(gameId: number): void {
    this._main?.updateCurrentGame(gameId);
  }

  /** For a mini game that loads its files only when it is opened. */
  async getResources(gameId: number): Promise<void> {
    const lists = await miniGameCache.listsOf(gameId);
    this._main?.cbGetConfigResourcesGame?.(lists);
  }

  private async _attach(): Promise<void> {
    if (!Configs.GeneralConfig.EnabledGames.length) return;
    const Main = await this._load();
    const main = new Main(this._renderer);
    main.updateCurrentGame(PreLoaderConfig.GameID);
    this._stage.addChild(main);
    main.addCallBackUpdateCoin((coin) => AppInfo.setBalance(coin), AppInfo.preLoader);
    this._main = main;
    const sets = Object.values(Configs.ResourceConfig.GAME);
    await main.addLoadAllResources?.(Object.fromEntries(sets.map((id) => [id, getConfigResourceMiniGame(id)])));
  }
}
