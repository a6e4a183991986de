import type { Container, Renderer } from 'pixi.js';
import { AppInfo } from '../core/AppInfo.ts';
import { Configs } from '../core/Configs.ts';
import { shownToMaster } from '../core/money.ts';
import { PreLoaderConfig } from '../core/PreLoaderConfig.ts';
import { loadCode } from '../core/utilities/loadCode.ts';
import { hasNetwork } from '../core/utilities/whenOnline.ts';
import { pause } from '../platform/pause.ts';
import type { ConnectRequest, MiniGameMain } from '../minigames/MiniGameMain.ts';
import { miniGameCache } from '../net/resources/miniGameCache.ts';
import { getConfigResourceMiniGame } from '../net/resources/miniGameResources.ts';

type MiniGameClass = typeof MiniGameMain;

/** Milliseconds after which the app goes on without the mini games. They join it when they arrive. */
const LONGEST_WAIT = 8000;

/** The bundle is a chunk of its own, and announces its main class with an event. */
function loadBundle(): Promise<MiniGameClass> {
  return new Promise((resolve, reject) => {
    const onReady = (event: Event): void =>
      resolve((event as CustomEvent<{ mainClass: MiniGameClass }>).detail.mainClass);
    document.addEventListener('minigameready', onReady, { once: true });
    loadCode(() => import('../minigames/index.ts'))
      .then(({ startMiniGames }) => startMiniGames())
      .catch(reject);
  });
}

const inTime = (work: Promise<void>): Promise<void> =>
  Promise.race([work.catch((error: unknown) => console.error('No mini games', error)), pause(LONGEST_WAIT)]);

/** Brings the mini games into the app, once, and passes on what the shell tells them. */
export class MiniGames {
  private _main?: MiniGameMain;
  private _attached?: Promise<void>;
  private _loaded = Promise.resolve();
  private _onProgress?: (percent: number) => void;
  /** Whether the shell's last call was `reconnect`, for a bundle that arrives after it. */
  private _isWanted = false;
  /** What the player had open when the connection was lost. */
  private _lost: number[] = [];
  /** The lobby's, until a screen names its own. */
  private _buttonPlace = { x: 970, y: 70 };

  constructor(
    private readonly _renderer: Renderer,
    private readonly _stage: Container,
    private readonly _load: () => Promise<MiniGameClass> = loadBundle,
  ) {}

  get isGameOpen(): boolean {
    return !!this._main?.openGames.length;
  }

  get hidesResult(): boolean {
    return this._main?.hidesResult ?? false;
  }

  /** Ends when their resources have begun to load. Never rejects, and settles in time even when they don't come. */
  attach(): Promise<void> {
    return (this._attached ??= inTime(this._attach()));
  }

  /** The same for the resources that `attach` has asked for. */
  whenLoaded(onProgress?: (percent: number) => void): Promise<void> {
    this._onProgress = onProgress;
    return this._loaded;
  }

  reconnect(): void {
    this._isWanted = true;
    // The shell calls again when the player has signed in, and when the network is back.
    if (AppInfo.myInfo.userID === 0 || !hasNetwork()) return;
    this.showButton();
    this._main?.setWebConfig();
    this._main?.reconnectGame();
    for (const gameId of this._lost.splice(0)) this._main?.openGame(gameId);
  }

  /** Games that were open come back with the connection, unless the player has left them. */
  disconnect(isLost = false): void {
    this._isWanted = false;
    const main = this._main;
    if (!main) return;
    this._lost = isLost ? [...this._lost, ...main.openGames] : [];
    main.cancelConnecting();
    // First, so that closing the sockets reports no balance of a player who has signed out.
    if (AppInfo.myInfo.userID === 0) main.forgetPlayer();
    for (const gameId of main.getListGameConnect()) main.disconnectGame(gameId);
    this.hideButton();
  }

  showButton(): void {
    this._main?.showButtonMiniGame(this._buttonPlace, true);
  }
  /** Hides the games too. */
  hideButton(): void {
    this._main?.hideButtonMiniGame(true);
  }
  moveButton(x: number, y: number): void {
    this._buttonPlace = { x, y };
    this._main?.moveButtonMiniGame(this._buttonPlace);
  }
  retween(): void {
    this._main?.retweenMini();
  }
  updateLanguage(): void {
    this._main?.updateLanguage();
  }
  updateCurrentGame(gameId: number): void {
    this._main?.updateCurrentGame(gameId);
  }

  /** For a mini game that loads its files only when it is opened. */
  async getResources(request: ConnectRequest): Promise<void> {
    const lists = await miniGameCache.listsOf(request.gameId);
    this._main?.cbGetConfigResourcesGame(Object.assign(request, lists));
  }

  private async _attach(): Promise<void> {
    if (!Configs.GeneralConfig.EnabledGames.length) return;
    const Main = await this._load();
    const main = (this._main = this._stage.addChild(new Main(this._renderer)));
    main.updateCurrentGame(PreLoaderConfig.GameID);
    main.addCallBackUpdateCoin((coin) => AppInfo.setBalance(shownToMaster(coin)));
    const sets = [Configs.ResourceConfig.GAME.GENERAL, ...main.enabledGames];
    const lists = Object.fromEntries(sets.map((id) => [id, getConfigResourceMiniGame(id)]));
    this._loaded = inTime(main.addLoadAllResources(lists, (percent) => this._onProgress?.(percent)));
    if (this._isWanted) this.reconnect();
  }
}
