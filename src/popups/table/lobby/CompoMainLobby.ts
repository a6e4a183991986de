import { gsap } from 'gsap';
import { Container, NineSliceSprite, Rectangle } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import type { Room } from '../../../net/rooms/Room.ts';
import { RoomManager } from '../../../net/rooms/RoomManager.ts';
import { UIGridContainer } from '../../../ui/kit/UIGridContainer.ts';
import { UIScrolling } from '../../../ui/kit/UIScrolling.ts';
import { sliceBorders } from '../../../ui/sliceBorders.ts';
import { ImageButton } from '../../../ui/widgets/ImageButton.ts';
import type {} from '../tableState.ts';
import { BoardBar } from './BoardBar.ts';
import { sortListRoom } from './sortListRoom.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Seconds after which the list of tables is asked for again. */
    timeAutoResetRoom?: number;
    /** Seconds for which the player can't ask for it. */
    timeDelayCallResetRoom?: number;
  }
}

const ATLAS = 'AtlasTLKhmerLobbyOmbrel';
const WIDTH = 1225;
const HEIGHT = 520;
const REFRESH = 30;
const REFRESH_PAUSE = 3;

/** The tables in three rows that are drawn sideways. Bars that are taken away wait for the next table. */
export class CompoMainLobby extends Container {
  private readonly _pool: BoardBar[] = [];
  private readonly _btnReset = new ImageButton(texture(ATLAS, 'btnReset'), 'btnReset');
  private readonly _scroll = new UIScrolling({
    width: WIDTH - 28,
    height: HEIGHT - 71,
    scrollX: true,
    scrollY: false,
    expandMaskWidth: 12,
  });
  private readonly _ctnRoom = new UIGridContainer();
  private _jackpots: { betCoin: number }[] = [];
  /** The list was asked for and comes room by room. */
  private _awaitsList = true;
  private _pendingLoad?: gsap.core.Tween;
  private _pendingRefresh?: gsap.core.Tween;

  constructor() {
    super({ label: 'tables' });
    const panel = new NineSliceSprite({
      texture: texture(ATLAS, 'bgBoardLobby'),
      ...sliceBorders(141, 96),
      width: WIDTH,
      height: HEIGHT,
    });
    this._btnReset.position.set(WIDTH - 60, 45);
    this._btnReset.mouseclick = () => this._onClickReset();
    this._scroll.position.set(14, 120);
    this._ctnRoom.space = 13;
    this._ctnRoom.addRow(3);
    this._scroll.addChildToInner(this._ctnRoom);
    // The scroller's window reaches beyond the panel, by which the list is centred.
    this.boundsArea = new Rectangle(0, 0, WIDTH, HEIGHT);
    this.addChild(panel, this._btnReset, this._scroll);
  }

  private get _bars(): BoardBar[] {
    return this._ctnRoom.children as BoardBar[];
  }

  /** Replaces the whole list, in the order of the lobby. */
  loadBoards(rooms: Room[]): void {
    this.removeAllBoard();
    for (const room of sortListRoom(rooms)) this.addBoard(room);
  }

  removeAllBoard(): void {
    while (this._bars[0]) this._takeAway(this._bars[0]);
  }

  /** A single new table comes last, so that no other bar moves under the player's finger. */
  announce(room: Room): void {
    if (!this._awaitsList) return this.addBoard(room);
    this._pendingLoad ??= gsap.delayedCall(0, () => {
      this._awaitsList = false;
      this._pendingLoad = undefined;
      this.loadBoards(RoomManager.getAllRoom());
    });
  }

  addBoard(room: Room): void {
    if (!room.isGame) return;
    const known = this._find(room.id);
    const bar = known ?? this._pool.shift() ?? new BoardBar();
    this.updateBoard(room, bar);
    bar.updateJackpot(this._takesPart(room));
    if (!known) this._ctnRoom.addChild(bar);
  }

  removeBoard(roomId: number): void {
    const bar = this._find(roomId);
    if (bar) this._takeAway(bar);
  }

  updateBoardById(roomId: number): void {
    const room = RoomManager.getRoomId(roomId);
    if (room) this.updateBoard(room);
  }

  /** A room that has no bar gets none. */
  updateBoard(room: Room, bar = this._find(room.id)): void {
    if (!bar) return;
    const bet = room.betCoin ?? 0;
    bar.room = room;
    bar.name = `table_${room.id}`;
    bar.updateTitleRoom(bet, bet * (AppInfo.multiplesCoinRoom ?? 1), room.isSolo ?? false);
    bar.updateTotalUser(room.arrNick.length);
    bar.updateStatus(room.isPlaying);
  }

  updateStatusBoard(roomId: number, isPlaying: boolean): void {
    this._find(roomId)?.updateStatus(isPlaying);
  }

  /** One jackpot is for its bet and all higher ones, several are for exactly theirs. */
  updateUIJackpotBoard(entries: { betCoin: number }[]): void {
    this._jackpots = entries;
    for (const bar of this._bars) if (bar.room) bar.updateJackpot(this._takesPart(bar.room));
  }

  statAutoReset(): void {
    this._pendingRefresh?.kill();
    this._pendingRefresh = gsap.delayedCall(PreLoaderConfig.timeAutoResetRoom ?? REFRESH, () => this._onReset());
  }

  stopAutoReset(): void {
    this._pendingRefresh?.kill();
    gsap.killTweensOf(this._btnReset);
    this._btnReset.enable = true;
  }

  dispose(): void {
    if (this.destroyed) return;
    this.stopAutoReset();
    this._pendingLoad?.kill();
    for (const bar of this._pool) bar.destroy({ children: true });
    this.destroy({ children: true });
  }

  private _onReset(): void {
    this._awaitsList = true;
    AppInfo.preLoader.requestController?.sendUpdateListRoom();
    this.statAutoReset();
  }

  private _onClickReset(): void {
    this._btnReset.enable = false;
    const duration = PreLoaderConfig.timeDelayCallResetRoom ?? REFRESH_PAUSE;
    gsap.to(this._btnReset, { duration, onComplete: () => void (this._btnReset.enable = true) });
    this._onReset();
    this._scroll.focusPosition({ x: 0, y: 0 });
  }

  private _takesPart(room: Room): boolean {
    const bet = room.betCoin ?? 0;
    const [only] = this._jackpots;
    return only && this._jackpots.length === 1
      ? bet >= only.betCoin
      : this._jackpots.some((entry) => entry.betCoin === bet);
  }

  private _find(roomId: number): BoardBar | undefined {
    return this._bars.find((bar) => bar.room?.id === roomId);
  }

  private _takeAway(bar: BoardBar): void {
    this._ctnRoom.removeChild(bar);
    bar.room = undefined;
    this._pool.push(bar);
  }
}
