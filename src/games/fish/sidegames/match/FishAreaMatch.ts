import { gsap } from 'gsap';
import { Container, NineSliceSprite } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { Countdown } from '../../../../core/Countdown.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { listText } from '../../../../core/texts.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { sliceBorders } from '../../../../ui/sliceBorders.ts';
import type { UserOnlineModel } from '../../receive/UserOnlineList.ts';
import type { BanCa } from '../../room/BanCa.ts';
import { RoomGame } from '../RoomGame.ts';
import { SideWin } from '../SideWin.ts';
import { label } from '../styles.ts';
import { FishAreaBoard } from './FishAreaBoard.ts';
import type { MatchResult } from './FishAreaBoard.ts';
import { MatchSeat } from './MatchSeat.ts';
import { MIDDLE } from '../../room/places.ts';

export interface MatchStart {
  award: number;
  startScore: number;
  /** Milliseconds. */
  timeReady: number;
  timePlay: number;
  players: readonly { userId: number; name: string }[];
}

export interface MatchEnd {
  award: number;
  /** Milliseconds. */
  timeShown: number;
  /** `money` is the player's balance without the award. */
  players: readonly (MatchResult & { money: number })[];
}

const SLIDE = 0.8;
/** Space between the news and the edge of their panel, and the most height that the panel takes. */
const PANEL = { sides: 60, ends: 36, most: 700 };
const COINS_OF = 19;
/** Seconds until the sea is swept for the match. */
const SWEEP = 5;
/** Seconds that the server may take to tell the result. */
const PATIENCE = 10;
const PAUSE_BETWEEN_WINNERS = 5;

/** All players at the table shoot for points, with the same gun, for some seconds. The best win the award. */
export class FishAreaMatch extends RoomGame {
  private readonly _veil = Graphics.Rectangle(0, 0, AppInfo.appRealWidth, AppInfo.appRealHeight, 0x000000, 0.5);
  private readonly _panel = new NineSliceSprite({
    texture: texture('AtlasPopupBrisa', 'bgNotify'),
    ...sliceBorders(60),
  });
  private readonly _lines = new Container();
  private readonly _content = new Container({ label: 'matchNews', children: [this._panel, this._lines] });
  private readonly _board: FishAreaBoard;
  private readonly _news = label('yellow', 60);
  private readonly _time = label('yellow', 60);
  private readonly _clock = new Container({ label: 'matchClock', eventMode: 'none', visible: false, ...MIDDLE });
  /** Whoever leaves now and comes back has a new record, and plays for coins. */
  private readonly _players: readonly UserOnlineModel[];
  private readonly _seats: MatchSeat[] = [];
  private _result?: MatchEnd;
  /** For every player of the result, also the losers. */
  private readonly _wins: { win: SideWin; isWin: boolean }[] = [];
  /** Points don't count in the winnings shown on leaving. */
  private _coinsFromFish = 0;

  private readonly _ready = new Countdown(
    (left) => this._tell('MessageReadyGame', left),
    () => this._setUpUserPlayGame(),
  );
  private readonly _playing = new Countdown(
    (left) => (this._time.text = String(left)),
    () => void this.after(PATIENCE, () => this.dispose()),
  );
  private readonly _ending = new Countdown(
    (left) => this._tell('MessageEndGame', left),
    () => this.hideResult(),
  );

  constructor(
    room: BanCa,
    private readonly _match: MatchStart,
  ) {
    super(room);
    const ids = _match.players.map(({ userId }) => userId);
    this._players = room.players.getAllUsers().filter(({ userID }) => ids.includes(userID));
    const { MessageRuleGame } = PreLoaderConfig.MiniGameInGameConfig.FishArea;
    const { currency = '' } = PreLoaderConfig;
    const [score, award] = [Coin(_match.startScore), Coin(_match.award)];
    this._board = new FishAreaBoard(StringUtils.formatString(MessageRuleGame, score, currency, award, currency));
  }

  protected override build(): void {
    this.name = 'fishAreaMatch';
    const { FishArea } = PreLoaderConfig.MiniGameInGameConfig;
    this._veil.eventMode = 'static';
    this._veil.visible = false;
    const disc = Graphics.Circle(0, 0, 62, 0x140a3c, 0.35, 3, 0xffd76a);
    disc.cacheAsTexture({ antialias: true, resolution: 2 });
    this._clock.addChild(disc, this._time);
    this._tell('MessageReadyGame', Math.round(this._match.timeReady / 1000));
    const title = label('cyan', 80, FishArea.MessageTitleGame, 0, 50);
    this._news.y = title.y + title.height;
    // Khmer letters reach below their line.
    this._board.y = this._news.y + this._news.height / 2 + 16;
    this._lines.addChild(title, this._news, this._board);
    this._frame();
    this._content.position.set(MIDDLE.x, -this._content.height);
    this.addChild(this._veil, this._clock, this._content);
  }

  /** Only while the match is played do shots count for it. */
  override get coversWater(): boolean {
    return !this._playing.isRunning;
  }

  override showEffect(): void {
    const { displayController, gameBoard, soundController } = this.room;
    soundController.playWarning();
    displayController.transfers.sweep(() => {}, SWEEP);
    this.after(SWEEP, () => (gameBoard.inFishArea = true));
    this._slideIn();
    this.after(SLIDE, () => this._ready.start(this._match.timeReady / 1000));
  }

  /** A second result only changes what is shown. */
  showResult(result: MatchEnd): void {
    const { FishArea } = PreLoaderConfig.MiniGameInGameConfig;
    const { currency = '' } = PreLoaderConfig;
    const isFirst = !this._result;
    const players = result.players.toSorted((a, b) => b.score - a.score);
    this._result = { ...result, players };
    this._ready.stop();
    this._playing.stop();
    this._clock.visible = false;
    const winners = players.filter(({ isWin }) => isWin).map(({ name }) => `${name} `);
    const award = StringUtils.formatString(FishArea.WinMessage, Coin(result.award), currency);
    this._board.updateTitle(FishArea.TextEndGame);
    this._board.updateConTent(`${listText('Congratulations')}: ${winners.join('')}${award}`);
    this._board.appendUser(players);
    this._frame();
    if (!isFirst) return;
    // What the first result has planned must stay.
    this.room.stopDelays(this);
    this.room.displayController.firing.onMouseUpToStopFire();
    this._clearBullets();
    for (const seat of this._seats) {
      seat.finish(players.find(({ userId }) => userId === seat.userId)?.score ?? 0);
    }
    for (const player of players) this._book(player);
    this._ending.start(result.timeShown / 1000);
    this._slideIn();
  }

  /** Gives the seats their coins back, pays the winners and leaves. */
  hideResult(): void {
    // The player has shot for points; in the last moments of a tournament's room it would go on with coins.
    if (AppInfo.GameInfo.tournamentRoom) this.room.displayController.firing.autoFire.stopAutoFire();
    this._setUpUserEndGame();
    this._wins.splice(0).forEach(({ win, isWin }, place) => this._pay(win, isWin, place));
    this._hideContanterContent('back.out(2)');
    this.after(SLIDE, () => {
      this.room.displayController.transfers.startTransferScreen();
      this.dispose();
    });
  }

  override dispose(): void {
    if (this.destroyed) return;
    for (const countdown of [this._ready, this._playing, this._ending]) countdown.stop();
    this._setUpUserEndGame();
    // A match that ends early shows no award.
    for (const { win } of this._wins) win.land();
    this.room.gameBoard.inFishArea = false;
    super.dispose();
  }

  private _setUpUserPlayGame(): void {
    const { startScore, timePlay } = this._match;
    const { CoinColor } = PreLoaderConfig.MiniGameInGameConfig.FishArea;
    this._hideContanterContent('back.in(2)');
    this._clearBullets();
    this.room.gameBoard.inFishArea = true;
    this._coinsFromFish = this.room.gameBoard.totalCoinFish;
    for (const seat of this.room.seats.listBaseStation) {
      const player = this.room.players.getUserOnlineModel(seat.userID);
      // In a tournament some take their seats after the announcement.
      const takesPart = AppInfo.GameInfo.tournamentRoom || (player && this._players.includes(player));
      if (takesPart) this._seats.push(new MatchSeat(seat, startScore, CoinColor));
    }
    // The board still covers its place.
    this.after(SLIDE, () => (this._clock.visible = true));
    this._playing.start(timePlay / 1000);
  }

  /** Every seat has its own coins again. */
  private _setUpUserEndGame(): void {
    if (!this._seats.length) return;
    this._clearBullets();
    this.room.gameBoard.totalCoinFish = this._coinsFromFish;
    for (const seat of this._seats.splice(0)) seat.leave();
  }

  /** Points must not pay for a shot from before, nor coins for one of the match. */
  private _clearBullets(): void {
    const { gameBoard, seats } = this.room;
    for (const bullet of gameBoard.listBullet.splice(0)) {
      if (bullet.isMe) seats.myBaseStation?.balance.forget(bullet.stake);
      bullet.hideBullet();
    }
  }

  /** At once, since newer balances may come while the result is shown. */
  private _book({ userId, isWin, money }: MatchEnd['players'][number]): void {
    const win = new SideWin(this.room, userId, this);
    const award = isWin ? this._result!.award : 0;
    win.book(award, money + award);
    this._wins.push({ win, isWin });
  }

  /** The coins fly to one winner after the other, even when the match is over by then. */
  private _pay(win: SideWin, isWin: boolean, place: number): void {
    const { room } = this;
    if (!isWin || !win.seat) return win.land();
    win.reveal();
    room.soundController.playFishDieBigSound();
    room.after(PAUSE_BETWEEN_WINNERS * place, () => win.show(COINS_OF));
  }

  /** The panel reaches round all lines, however many there are. */
  private _frame(): void {
    const { x, y, width, height } = this._lines.getLocalBounds();
    this._panel.setSize(width + 2 * PANEL.sides, height + 2 * PANEL.ends);
    this._panel.x = x - PANEL.sides;
    this._lines.y = PANEL.ends - y;
    this._content.scale.set(Math.min(1, PANEL.most / this._panel.height));
  }

  private _slideIn(): void {
    const y = MIDDLE.y - this._content.height / 2;
    gsap.to(this._content.position, { y, duration: SLIDE, ease: 'back.out(2)', overwrite: true });
    this.after(SLIDE, () => (this._veil.visible = true));
  }

  private _hideContanterContent(ease: string): void {
    const y = -this._content.height;
    gsap.to(this._content.position, { y, duration: SLIDE, ease, overwrite: true });
    this.after(SLIDE, () => (this._veil.visible = false));
  }

  private _tell(message: 'MessageReadyGame' | 'MessageEndGame', seconds: number): void {
    const { FishArea } = PreLoaderConfig.MiniGameInGameConfig;
    this._news.text = StringUtils.formatString(FishArea[message], seconds);
  }
}
