import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import type { PointData, Text } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { Countdown } from '../../../../core/Countdown.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import type { BanCa } from '../../room/BanCa.ts';
import { RoomGame } from '../RoomGame.ts';
import { SideWin } from '../SideWin.ts';
import { ATLAS } from './CollectItem.ts';
import type { CollectItem } from './CollectItem.ts';

/** What the server starts a game with. */
export interface CollectStart {
  /** Every pick names it. */
  bonusId: number;
  /** What the player has collected, in coins. */
  point: number;
  ratios: readonly string[];
}

/** The answer to a pick. */
export interface CollectAnswer {
  userId: number;
  itemId: number;
  value: number;
  /** 0 while the game goes on. */
  state: number;
  won: number;
  /** The player's new balance. */
  money: number;
  /** What each item hid; only at the end of a round. */
  values: readonly string[];
}

/** The coins of collect games burst out like those of this fish. */
const COINS_OF = 20;
const SLIDE = { duration: 1, ease: 'back.out(1.2)' };

/** A full-room game in which the player opens collected items. It picks automatically after a time-out. */
export abstract class CollectGame<Item extends CollectItem = CollectItem> extends RoomGame {
  protected readonly listItem: Item[] = [];
  protected autoChoice = false;
  protected readonly timerAutoChoice = new Countdown(
    (left) => this._showTime(left),
    () => this._onTimeOut(),
  );

  constructor(
    room: BanCa,
    protected readonly start: CollectStart,
  ) {
    super(room);
  }

  protected abstract readonly background: string;
  /** Seconds until the game picks by itself. */
  protected abstract readonly time: number;
  protected abstract readonly textAutoChoice: Text;
  /** Where an item belongs. Rows are spaced by the height of the items' pictures. */
  protected abstract homeOf(id: number, itemHeight: number): PointData;
  protected abstract onClickItem(item: CollectItem): void;
  abstract openItemChoice(answer: CollectAnswer): void;

  protected override build(): void {
    // The room below gets no touches.
    this.eventMode = 'static';
    const { appRealWidth, appRealHeight } = AppInfo;
    const floor = this.addChild(new Sprite(texture(ATLAS, this.background)));
    floor.setSize(appRealWidth, appRealHeight);
    // The game comes down a little too far at first.
    const above = this.addChild(new Sprite(floor.texture));
    above.setSize(appRealWidth, appRealHeight);
    above.scale.y *= -1;
  }

  override get coversWater(): boolean {
    return true;
  }

  override showEffect(): void {
    this.room.displayController.idleTimers.pause();
    this.lockItems(true);
    this._showTime(this.time);
    gsap.fromTo(this.position, { y: -AppInfo.appRealHeight }, { y: 0, ...SLIDE });
    this.after(SLIDE.duration, () => this.deal());
  }

  override dispose(): void {
    if (this.destroyed) return;
    this.timerAutoChoice.stop();
    if (!this.room.isDisposed) this.room.displayController.idleTimers.resume();
    super.dispose();
  }

  protected get homes(): PointData[] {
    return this.listItem.map(({ id, pictureHeight }) => this.homeOf(id, pictureHeight));
  }

  protected lockItems(isLocked: boolean): void {
    for (const item of this.listItem) item.lock(isLocked);
  }

  /** Lets the items take their places: all rows at once, then one item after the other its column. */
  protected deal(): void {
    const { homes } = this;
    const places = this.listItem.map(({ position }) => position);
    const move = { duration: 0.5, ease: 'back.out(1.2)' };
    gsap.to(places, { y: (i: number) => homes[i]!.y, ...move });
    this.after(move.duration, () => {
      // A tween for each: one with a stagger would outlive the game.
      places.forEach((place, i) => void gsap.to(place, { x: homes[i]!.x, delay: 0.1 * i, ...move }));
      this.timerAutoChoice.start(this.time);
      this.after(move.duration, () => this.lockItems(false));
    });
  }

  /** The first closed item from this one on. One whose answer is still to come counts as closed. */
  protected chooseNext(from = 0): void {
    const closed = this.listItem.filter(({ isOpen }) => !isOpen);
    const next = closed.find(({ id }) => id >= from) ?? closed[0];
    if (next) this.onClickItem(next);
  }

  /** Shows what the closed items hid, if the server tells it. */
  protected openRest(values: readonly string[]): void {
    for (const item of this.listItem) {
      const value = values[item.id];
      if (!item.isOpen && value) item.playEffectOpen(Number(value) || 0);
    }
  }

  protected finish(): void {
    this.autoChoice = false;
    this.timerAutoChoice.stop();
    this.lockItems(true);
  }

  /** The seat shows it at once; the coins fly when the game leaves. */
  protected bookWin({ userId, won, money }: CollectAnswer): void {
    this.win = new SideWin(this.room, userId);
    this.win.book(won, money);
    this.win.reveal();
  }

  protected showWon(won: number): void {
    const { Congratulation } = PreLoaderConfig.MiniGameInGameConfig.BonusLuckyDragon;
    this.textAutoChoice.text = `${Congratulation} ${Coin(won)} ${PreLoaderConfig.currency ?? ''}`;
  }

  protected payOut(): void {
    this.win?.show(COINS_OF);
  }

  protected leave(): void {
    gsap.to(this.position, { y: -AppInfo.appRealHeight, ...SLIDE });
  }

  protected payAndLeave(seconds: number): void {
    this.after(seconds, () => {
      this.payOut();
      this.leave();
      this.after(SLIDE.duration, () => this.dispose());
    });
  }

  private _showTime(left: number): void {
    this.textAutoChoice.text = `${PreLoaderConfig.MiniGameInGameConfig.BonusLuckyDragon.TextAutoChoice}: ${left}`;
  }

  private _onTimeOut(): void {
    this.autoChoice = true;
    this.chooseNext();
  }
}
