/*
 * Shows the passing effects of the table and routes chat codes to the seats and panels that play
 * them. Most effects are made on first use and then kept; the first-play notice is built anew each
 * time. Seats, emoticons and thrown items are reached through the scene's component controller,
 * looked up at the moment of the call, because this controller is constructed before it. `clear`
 * ends what belongs to a hand, while `reset` also stops the notice, the count-down and the ping,
 * which then rests until `sendPing` is called again.
 */
import type { PointData } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { Timer } from '../../../../core/Timer.ts';
import { TienLenChatKinds, TienLenChatType } from '../../../../net/protocol/tienlen/constants.ts';
import type { CoinFlight } from '../effects/TienLenCoinWinEffect.ts';
import { TienLenCoinWinPool } from '../effects/TienLenCoinWinPool.ts';
import { TienLenFirstPlayNotice } from '../effects/TienLenFirstPlayNotice.ts';
import { TienLenStartCountdown } from '../effects/TienLenStartCountdown.ts';
import { TienLenWinTypeEffect } from '../effects/TienLenWinTypeEffect.ts';
import { at, named } from '../widgets/pieces.ts';
import type { TienLenGameMovie } from './TienLenGameMovie.ts';

const MY_COIN_PANEL: PointData = { x: 50, y: 690 };

/** What the table shows beside its seats: count-down, banners, coin flights and chat. It also keeps the ping. */
export class TienLenDisplayController {
  readonly poolCoinWin: TienLenCoinWinPool;

  /**
   * The interval of 0 is a placeholder: `sendPing` sets the real one before it starts the timer.
   */
  private readonly _timerPing = new Timer(null, 0, () => this.gameMovie.requestController.ping());
  private _countdownStartGame?: TienLenStartCountdown;
  private _effectWinType?: TienLenWinTypeEffect;
  private _effectPlayFirst?: TienLenFirstPlayNotice;

  constructor(readonly gameMovie: TienLenGameMovie) {
    this.poolCoinWin = new TienLenCoinWinPool(gameMovie);
    this.sendPing();
  }

  /** Starts the ping anew: the next one goes a whole period from now. */
  sendPing(): void {
    const seconds = PreLoaderConfig.timePing ?? 0;
    // Without a positive period the timer is left alone. Written this way round, the test turns
    // away NaN too.
    if (!(seconds > 0)) return;
    this._timerPing.Interval = seconds * 1000;
    this._timerPing.Start(true);
  }

  countdownStartGame(milliseconds: number): void {
    // A time that is already over starts nothing. Other times are rounded to whole seconds, so
    // 4600 ms counts from 5.
    if (milliseconds <= 0) return;
    this._countdownStartGame ??= this.gameMovie.layerEffect.addChild(at(640, 320, new TienLenStartCountdown()));
    this._countdownStartGame.start(Math.round(milliseconds / 1000));
  }

  stopCountdownStartGame(): void {
    this._countdownStartGame?.stop();
  }

  effectWinType(winType: number): void {
    this._banner.playWin(winType);
  }

  effectBombsType(kind: number): void {
    this._banner.playBombsCard(kind);
  }

  effectFirstPlay(): void {
    // Removes a notice that is still up; otherwise the field would lose its only reference to it
    // and `hideFirstPlay` could not dispose of it.
    this.hideFirstPlay();
    const notice = (this._effectPlayFirst = this.gameMovie.layerEffect.addChild(new TienLenFirstPlayNotice()));
    notice.position.set((AppInfo.appRealWidth - notice.width) / 2, 480);
    notice.show(() => this.hideFirstPlay());
  }

  hideFirstPlay(): void {
    // Can be called at any time, also when the notice has already ended by itself.
    this._effectPlayFirst?.dispose();
    this._effectPlayFirst = undefined;
  }

  /** Without a target the coins fly to my coin panel. */
  effectWinCoin({ to = MY_COIN_PANEL, ...flight }: Omit<CoinFlight, 'to'> & { to?: PointData }): void {
    // Amounts of zero or less start no flight, and the callbacks of such a flight are not passed
    // on.
    if (flight.coins > 0) this.poolCoinWin.showCoinWinEffect({ ...flight, to });
  }

  showChatEmotion(userId: number, code: number, targetUserId: number): void {
    const components = this.gameMovie.componentController;
    const type = TienLenChatKinds.GetTypeChat(code);
    if (type === TienLenChatType.EMOTICON) this._showEmoticon(userId, TienLenChatKinds.GetIDChatEmoticon(code));
    else if (type === TienLenChatType.TEXT) {
      const text = components.getEmoticon().getTextEmotion(code);
      // A code without a text shows nothing.
      if (text) components.compoUser.showChatText(userId, text);
    } else if (type === TienLenChatType.THROWN && components.getThrownItem()) {
      // `getThrownItem` has to come first, as in the condition above: it creates the picker, which
      // `playItemThrown` only reads. Without the atlas there is no picker and the throw is
      // dropped.
      this.playItemThrown(userId, targetUserId, code);
    }
  }

  playItemThrown(userId: number, targetUserId: number, itemId: number): void {
    const components = this.gameMovie.componentController;
    const from = components.compoUser.getCompoPlayByUserId(userId);
    const to = components.compoUser.getCompoPlayByUserId(targetUserId);
    const item = components.compoThrownItem?.getItemById(itemId);
    // Either player may have left and the item may be unknown; the effect is created only when all
    // three are found.
    if (from && to && item) components.getEffectThrown().playItem(item, from, to);
  }

  clear(): void {
    // Reads the field and not `_banner`, which would create a banner just to clear it.
    this._effectWinType?.clear();
    this.poolCoinWin.clear();
  }

  reset(): void {
    this.clear();
    this.hideFirstPlay();
    this.stopCountdownStartGame();
    this._timerPing.Stop();
  }

  /** The other effects go with the scene's layers. */
  disposeInGame(): void {
    this.reset();
    this.poolCoinWin.dispose();
  }

  private get _banner(): TienLenWinTypeEffect {
    const { layerEffect } = this.gameMovie;
    return (this._effectWinType ??= layerEffect.addChild(at(650, 320, named('banner', new TienLenWinTypeEffect()))));
  }

  private _showEmoticon(userId: number, id: number): void {
    const components = this.gameMovie.componentController;
    const seat = components.compoUser.getCompoPlayByUserId(userId);
    if (!seat) return;
    const panel = components.getEmoticon();
    const frames = panel.getTexturesEmoticon(id);
    // Frames that are already loaded play at once.
    if (frames) return seat.showChatEmoticon(id, frames, panel.getSpeedEmoticon(id));
    // Otherwise the seat is told which emoticon it waits for, and the panel calls it back with the
    // loaded one.
    seat.addIDEmoticon(id);
    panel.addCallbackLoadAtlas((...emoticon) => seat.cbLoadEmoticon(...emoticon), id, userId);
  }
}
