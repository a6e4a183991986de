import { gsap } from 'gsap';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { Countdown } from '../../../../core/Countdown.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import type { LuckyBox } from '../../../../net/protocol/fish/luckyBoxField.ts';
import type { BanCa } from '../../room/BanCa.ts';
import { RoomGame } from '../RoomGame.ts';
import { SideWin } from '../SideWin.ts';
import { label } from '../styles.ts';
import { BoxFish } from './BoxFish.ts';
import { LuckyBoxItem } from './LuckyBoxItem.ts';
import { WaterShade } from './WaterShade.ts';
import { MIDDLE } from '../../room/places.ts';

const PLACES = [0, 1, 2];
const MIDDLE_PLACE = 1;
const SEEN = 4;
const CLOSING = 1;
/** Seconds from the result until the game leaves. */
const TIME_WIN = 2;
const TIME_LOSE = 10;
/** Seconds in which the result must come. Players who only look on may get none. */
const PATIENCE = 10;
const COINS_OF = 19;

/** A fish under one of three dishes that change places. One player chooses, and all look on. */
export class LuckyBoxGame extends RoomGame {
  private readonly _boxes = PLACES.map((place) => new LuckyBoxItem(place + 1, place));
  private readonly _boxWidth = this._boxes[0]!.width;
  private readonly _fish = new BoxFish();
  private readonly _title = label('orange', 40);
  private readonly _time = label('orange', 60);
  private readonly _shade = new WaterShade(this.room);
  private _isDecided = false;
  private readonly _countdown = new Countdown(
    (left) => (this._time.text = String(left)),
    // Everybody has followed the same swaps, so it is the same dish for all.
    () => this._choose(this._boxes.find(({ place }) => place === MIDDLE_PLACE)!),
  );

  constructor(
    room: BanCa,
    private readonly _game: LuckyBox,
  ) {
    super(room);
  }

  protected override build(): void {
    this.name = 'luckyBox';
    const { XocRua } = PreLoaderConfig.MiniGameInGameConfig;
    const { userName, prize, box } = this._game;
    for (const item of this._boxes) {
      item.position.x = this._xOf(item);
      if (item.id === box) item.hide(this._fish);
      item.mouseclick = () => this._press(item);
      this.addChild(item);
    }
    this._lock(true);
    const title = StringUtils.formatString(XocRua.MessageTitleGame, userName, Coin(prize));
    this._time.text = String(XocRua.CountDownTimer);
    this._title.text = title + (PreLoaderConfig.currency ?? '');
    this._addTexts();
    this.updatePosition();
  }

  updatePosition(): void {
    const { width, height } = this;
    this.pivot.set(width / 2, height / 2);
    this.position.set(MIDDLE.x + 32, MIDDLE.y + height / 2 - 25);
  }

  /** All see where the fish is, then the dishes close and move. */
  override showEffect(): void {
    const { AttentionMessage } = PreLoaderConfig.MiniGameInGameConfig.XocRua;
    this._toast(StringUtils.formatString(AttentionMessage, this._game.userName));
    gsap.fromTo(this, { alpha: 0 }, { alpha: 1, duration: 1, ease: 'bounce.out' });
    gsap.fromTo(this.scale, { x: 5, y: 5 }, { x: 1, y: 1, duration: 1, ease: 'bounce.out' });
    this.after(1, () => this._openAll());
    this.after(1 + SEEN, () => this._closeAll());
    this.after(1 + SEEN + CLOSING, () => this._swapNext(this._game.moves));
  }

  /** The server has decided, and paid. It may answer the choice of each app at the table, but pays once. */
  showResult(choice: number, box: number): void {
    if (this._isDecided) return;
    this._isDecided = true;
    this._countdown.stop();
    this._lock(true);
    const isRight = choice === box;
    if (isRight) {
      this.win = new SideWin(this.room, this._game.userId, this);
      this.win.book(this._game.prize);
    }
    this.after(1, () => {
      this._time.visible = false;
      this._boxes[choice - 1]?.openItem();
    });
    this.after(2, () => this._reveal(isRight));
  }

  override dispose(): void {
    if (this.destroyed) return;
    this._countdown.stop();
    this._shade.destroy();
    super.dispose();
  }

  private get _owner() {
    return this.room.seats.getUserSeatByUserID(this._game.userId);
  }

  /** Each text is placed by the size of what is there before it. */
  private _addTexts(): void {
    this._time.position.set(this.width / 2, -this.height);
    this.addChild(this._time);
    Object.assign(this._title.style, { wordWrap: true, wordWrapWidth: this.width + 100, breakWords: true });
    this._title.position.set(this.width / 2, this.height / 2 + 50);
    this.addChild(this._title);
  }

  private _xOf({ place }: LuckyBoxItem): number {
    return (place + 0.5) * this._boxWidth;
  }

  /** The choice opens with the last swap. */
  private _swapNext(moves: string): void {
    const { TimeSwapItem, TimeRepeatSwap } = PreLoaderConfig.MiniGameInGameConfig.XocRua;
    const [a, b] = [this._boxes[Number(moves[0]) - 1], this._boxes[Number(moves[1]) - 1]];
    if (a && b) {
      [a.place, b.place] = [b.place, a.place];
      a.moveTo(this._xOf(a), 1, TimeSwapItem);
      b.moveTo(this._xOf(b), -1, TimeSwapItem);
    }
    if (moves.length >= 4) this.after(TimeSwapItem + TimeRepeatSwap, () => this._swapNext(moves.slice(2)));
    else this._openChoice();
  }

  private _openChoice(): void {
    const { CountDownTimer, AutoChoseMessage } = PreLoaderConfig.MiniGameInGameConfig.XocRua;
    this._lock(!this._owner?.isMe);
    this._countdown.start(CountDownTimer);
    this._toast(StringUtils.formatString(AutoChoseMessage, CountDownTimer));
  }

  private _press(box: LuckyBoxItem): void {
    AppInfo.preLoader.soundController.playButtonClick();
    this._choose(box);
  }

  /** The game can't finish without its player. */
  private _choose(box: LuckyBoxItem): void {
    this._countdown.stop();
    if (!this._owner) return this.dispose();
    this._lock(true);
    box.openItem();
    this.room.requestController.userChoiceBox(box.id);
    this.after(PATIENCE, () => this._isDecided || this._leave());
  }

  private _reveal(isRight: boolean): void {
    const { WinMessage, LoseMessage } = PreLoaderConfig.MiniGameInGameConfig.XocRua;
    this._openAll();
    this._title.text = isRight ? WinMessage : LoseMessage;
    if (isRight) this.room.soundController.playFishDieBigSound();
    else this._letFishGo();
    this.after(isRight ? TIME_WIN : TIME_LOSE, () => this._leave());
  }

  private _letFishGo(): void {
    const { x, y } = this._fish.parent!.position;
    this._fish.position.set(this._fish.x + x, this._fish.y + y);
    this.addChild(this._fish);
    this._fish.runOutWhenLose({ x: this.x - this.pivot.x, y: this.y - this.pivot.y }, TIME_LOSE);
  }

  private _leave(): void {
    this._closeAll();
    gsap.to([this, this._shade], { alpha: 0, duration: 1 });
    // Everybody sees the winner's celebration.
    this.win?.show(COINS_OF, true);
    this.after(1, () => this.dispose());
  }

  private _lock(isLocked: boolean): void {
    for (const box of this._boxes) box.interactButtonMode = !isLocked;
  }

  private _openAll(): void {
    for (const box of this._boxes) box.openItem();
  }

  private _closeAll(): void {
    for (const box of this._boxes) box.closeItem();
  }

  private _toast(text: string): void {
    this.room.componentController.compoToast.addMessage(text);
  }
}
