import { Container } from 'pixi.js';
import { AppInfo } from '../core/AppInfo.ts';
import type { ShownCoins } from '../core/money.ts';
import { Observable } from '../core/Observable.ts';
import { purse } from '../core/purse.ts';
import { setNonEvent } from '../ui/touch.ts';
import { usesProductSkin } from './gameConfigs.ts';
import type { MiniGameConfig } from './gameConfigs.ts';
import type { MiniGameDragBounds } from './menu/MiniGameDragBounds.ts';
import type { ConnectRequest, MiniGameMain } from './MiniGameMain.ts';
import { MiniGameState } from './MiniGameState.ts';
import type { SocketInfo } from './MiniGameState.ts';

export interface ShowHideRecord {
  game: MiniGameBase;
  visible: boolean;
  gameId: number;
}

/** What the manager creates a game with. */
export type GameArguments = [main: MiniGameMain, socketInfo: SocketInfo, onLogin: ConnectRequest['onLoginSuccess']];

/** What every mini game has: two layers, the state of its connection, the shared balance and the choice of skin. */
export abstract class MiniGameBase extends Container {
  /** The balance that all games share. */
  static get CURRENT_COIN(): ShownCoins {
    return purse.coins;
  }
  /**
   * The last balance that any of the sockets has received since, and the one that is shown meanwhile. It may hold a win
   * that the player is still to see.
   */
  private static _held?: { coin: number; shown: number };

  readonly gameId: number;
  readonly onLoginSuccessObservable = new Observable<SocketInfo>();
  readonly onClosedSocketObservable = new Observable<SocketInfo>();
  readonly layerComponent = this.addChild(new Container());
  readonly layerEffect = this.addChild(new Container());
  isLoginSuccess = false;
  isConnecting = false;
  draggableObject?: MiniGameDragBounds;

  private readonly _onCoin = new Observable<number>();
  readonly onShowHide = new Observable<ShowHideRecord>();
  private _isSkinOmbrel = false;

  constructor(
    readonly preloader: MiniGameMain,
    public socketInfo: SocketInfo,
    onLogin: GameArguments[2],
    readonly configGame: MiniGameConfig,
  ) {
    super({ visible: false });
    this.gameId = configGame.GameID ?? 0;
    this.onLoginSuccessObservable.add(onLogin);
    setNonEvent(this.layerEffect);
    // An effect that reaches over the screen's edge must not push the game back after a drag.
    this.layerEffect.measurable = false;
  }

  static forgetBalance(): void {
    MiniGameBase._held = undefined;
  }

  protected static holdBalance(coin: number, shown = MiniGameBase._held?.shown ?? MiniGameBase.CURRENT_COIN): void {
    MiniGameBase._held = { coin, shown };
  }

  /** The player is still to see a result that the balances of all servers hold. */
  abstract get hidesResult(): boolean;

  /** Clears all that the game shows of the player who has signed out. */
  abstract forgetPlayer(): void;

  /** An idle game only connects, and asks for a new key first: the old one may be another player's. */
  show(): void {
    if (this.isLoginSuccess) this._setVisible(true);
    else this.preloader.connectToSever(this.gameId);
  }

  hide(): void {
    this._setVisible(false);
  }

  /** A popup of the game covers its panel, or has gone. */
  coverPanel(_isCovered: boolean): void {}

  private _setVisible(visible: boolean): void {
    this.visible = visible;
    this.onShowHide.notifyObservers({ game: this, visible, gameId: this.socketInfo.gameId });
  }

  // Balance

  get checkCallBackUpdateCoin(): boolean {
    return this._onCoin.hasObservers();
  }

  addCallBackUpdateCoin(callback: (coin: number) => void, scope?: object): void {
    this._onCoin.add(callback, -1, false, scope);
  }

  /** Without an amount it reports the newest one, so that a slow reel cannot bring an old balance back. */
  updateCoinMini(coin = MiniGameBase._held?.coin): void {
    // The game whose result is still to be seen reports it for both.
    if (this.preloader.hidesResult) return;
    const { _held: held, CURRENT_COIN: current } = MiniGameBase;
    MiniGameBase._held = undefined;
    const isOvertaken = held !== undefined && held.shown !== current;
    if (coin === undefined) return;
    // Only the master server knows whether the coins that have come from elsewhere meanwhile are in it.
    if (isOvertaken && coin !== current) AppInfo.updateCoin();
    // An unchanged balance is news too: it outdates what a slow master server still has to say.
    else this._onCoin.notifyObservers(coin);
  }

  // Connection

  /** It opens only when the player wants it. */
  connect(): void {
    this.openSocket();
    this.hide();
  }

  openSocket(): void {
    this.isConnecting = true;
  }

  loginSuccess(): void {
    this.isLoginSuccess = true;
    this.isConnecting = false;
    this.onLoginSuccessObservable.notifyObservers(this.socketInfo);
  }

  closeSocket(onClosed?: () => void): void {
    this.becomeIdle();
    if (onClosed) this.onClosedSocketObservable.addOnce(onClosed);
  }

  onCloseSocket(): void {
    this.becomeIdle();
    this.onClosedSocketObservable.notifyObservers(this.socketInfo);
  }

  onErrorSocket({ url }: { url: string }, reason?: string): void {
    this.becomeIdle();
    // An operator may run several games at one address.
    const info = url === this.socketInfo.socketKey ? this.socketInfo : MiniGameState.getSocketInfoByUrl(url);
    if (info) this.preloader.loadGameError(info.gameId, reason);
  }

  protected becomeIdle(): void {
    this.isLoginSuccess = this.isConnecting = false;
  }

  // Skin

  get isSkinOmbrel(): boolean {
    return this._isSkinOmbrel;
  }

  updateSkin(): void {
    this._isSkinOmbrel = usesProductSkin(this.configGame);
    if (this._isSkinOmbrel) this.updateSkinOmbrel();
    else this.updateSkinDefault();
  }

  updateSkinOmbrel(): void {}
  updateSkinDefault(): void {}
}
