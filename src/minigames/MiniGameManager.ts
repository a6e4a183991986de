import { Container } from 'pixi.js';
import { AppInfo } from '../core/AppInfo.ts';
import { Configs } from '../core/Configs.ts';
import { messageText } from '../core/texts.ts';
import { lostCode } from '../core/utilities/loadCode.ts';
import { picturesToCome } from '../net/resources/Picture.ts';
import { pause } from '../platform/pause.ts';
import { MiniGameBase } from './MiniGameBase.ts';
import type { ShowHideRecord } from './MiniGameBase.ts';
import type { ConnectRequest, MiniGameMain } from './MiniGameMain.ts';
import { miniText } from './MiniGameResources.ts';
import { MiniGameState } from './MiniGameState.ts';
import type { SocketInfo } from './MiniGameState.ts';
import { enabledGames, entryOf } from './miniGameTable.ts';

type OnLogin = ConnectRequest['onLoginSuccess'];

/** Milliseconds that a game waits for its pictures. */
const LONGEST_WAIT = 8000;

/** Holds the games: creates each once, connects, shows and hides them, and loads tapped ones one at a time. */
export class MiniGameManager extends Container<MiniGameBase> {
  /** The host's current game. */
  currentGame = -9999;
  /** The game that the queue is loading. */
  loadingId?: number;

  private readonly _queue = new Set<number>();
  private _coinObserver?: [callback: (coin: number) => void, scope: object | undefined];

  constructor(
    readonly preloader: MiniGameMain,
    private readonly _overlay?: Container,
  ) {
    super({ label: 'miniGameContainer' });
  }

  get isLoading(): boolean {
    return this.loadingId !== undefined;
  }

  /** Also those that the player waits for. */
  get openGames(): number[] {
    const shown = this.children.filter((game) => game.visible).map((game) => game.gameId);
    return [...new Set([...shown, ...(this.loadingId === undefined ? [] : [this.loadingId]), ...this._queue])];
  }

  getGame(gameId: number): MiniGameBase | undefined {
    return this.children.find((game) => game.gameId === gameId);
  }

  getListGameConnect(): number[] {
    return enabledGames().filter((gameId) => this.getGame(gameId));
  }

  getGameNameById(gameId: number): string {
    return miniText(entryOf(gameId)?.nameKey ?? '');
  }

  // Connections

  /** Connecting or logged in. */
  isConnected(gameId: number): boolean {
    const game = this.getGame(gameId);
    return game !== undefined && (game.isConnecting || game.isLoginSuccess);
  }

  connectGame(gameId: number, onLogin?: OnLogin): void {
    const info = MiniGameState.getSocketInfo(gameId);
    const game = info && (this.getGame(gameId) ?? this._createGame(info, onLogin));
    if (!game) return this.loadGameError(gameId);
    if (this.isConnected(gameId)) return;
    // After a new sign-in the record is a new one.
    game.socketInfo = info;
    game.connect();
  }

  disconnectGame(gameId: number, onClosed?: () => void): void {
    const game = this.getGame(gameId);
    game?.closeSocket(onClosed);
    game?.hide();
  }

  forgetPlayer(): void {
    MiniGameBase.forgetBalance();
    for (const game of this.children) game.forgetPlayer();
  }

  addCallBackUpdateCoin(callback: (coin: number) => void, scope?: object): void {
    this._coinObserver = [callback, scope];
    for (const game of this.children) if (!game.checkCallBackUpdateCoin) game.addCallBackUpdateCoin(callback, scope);
  }

  private _createGame(info: SocketInfo, onLogin: OnLogin): MiniGameBase | undefined {
    const Game = entryOf(info.gameId)?.Game;
    if (!Game) return undefined;
    const game = this.addChild(new Game(this.preloader, info, onLogin));
    game.onShowHide.add((record) => this.showHideOverlayByGame(record));
    game.onShowHide.add(() => lostCode.check());
    game.onLoginSuccessObservable.add(({ gameId }) => this._onLogin(gameId));
    if (this._coinObserver) game.addCallBackUpdateCoin(...this._coinObserver);
    this.preloader.draggableManager.setDraggable(game);
    return game;
  }

  // Showing and hiding

  /** The answer to a tap on a game's icon. A game that isn't logged in or lacks pictures opens when it has all. */
  showHideGameById(gameId: number): void {
    const game = this.getGame(gameId);
    if (game?.visible && Configs.GeneralConfig.IsShowGameSameTime) game.hide();
    else if (game?.isLoginSuccess && (game.visible || picturesToCome(game).length === 0)) this._open(game);
    else this._loadGame(gameId);
  }

  private _open(game: MiniGameBase): void {
    const isAlone = !Configs.GeneralConfig.IsShowGameSameTime;
    for (const other of this.children) if (other !== game && isAlone) other.hide();
    if (!game.visible) game.show();
    this.addChild(game);
  }

  showMiniGameById(gameId: number): void {
    this.getGame(gameId)?.show();
  }

  hideMiniGameById(gameId: number): void {
    this.getGame(gameId)?.hide();
  }

  hideAllMiniGame(): void {
    for (const game of this.children) game.hide();
  }

  showHideOverlayByGame({ visible }: ShowHideRecord): void {
    if (!this._overlay) return;
    if (visible) this._overlay.visible ||= Configs.GeneralConfig.EnabledOverlayGames!.includes(this.currentGame);
    else if (!this.children.some((game) => game.visible)) this.onHideGame();
  }

  onHideGame(): void {
    if (this._overlay) this._overlay.visible = false;
  }

  // Loading queue

  /** The player is told only of a game that he waits for. */
  loadGameError(gameId: number, reason?: string): void {
    if (gameId !== this.loadingId) return;
    AppInfo.preLoader.popUpController.showPopupNotify(reason || messageText('DisconnectMessage'));
    this._loadNext();
  }

  cancelLoading(): void {
    this._queue.clear();
    if (this.isLoading) this._loadNext();
  }

  private _loadGame(gameId: number): void {
    if (gameId !== this.loadingId) this._queue.add(gameId);
    if (!this.isLoading) this._loadNext();
  }

  private _loadNext(): void {
    const [gameId] = this._queue;
    const { componentManager } = this.preloader;
    this.loadingId = gameId;
    if (gameId === undefined) return componentManager.hidePercentLoading();
    this._queue.delete(gameId);
    componentManager.updatePercentLoadGame(gameId, 0);
    // A reconnect may have brought the game in while it waited.
    if (this.getGame(gameId)?.isLoginSuccess) this._onLogin(gameId);
    else this.preloader.connectToSever(gameId);
  }

  /** Only the game that the player waits for opens by itself; a login after a reconnect leaves it hidden. */
  private _onLogin(gameId: number): void {
    const game = this.getGame(gameId);
    if (gameId !== this.loadingId || !game) return;
    const pictures = picturesToCome(game);
    if (pictures.length === 0) return this._openLoaded(game);
    const loading = Promise.all(pictures.map((picture) => picture.ready()));
    void Promise.race([loading, pause(LONGEST_WAIT)]).then(() => this._openLoaded(game));
  }

  /** The player may have given it up meanwhile. One that has lost its connection waits for the next login. */
  private _openLoaded(game: MiniGameBase): void {
    if (game.gameId !== this.loadingId || !game.isLoginSuccess) return;
    this._open(game);
    this._loadNext();
  }
}
