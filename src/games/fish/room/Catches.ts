import type { PointData } from 'pixi.js';
import type { EntityFish } from '../fish/EntityFish.ts';
import type { CompoBaseStation } from '../seats/CompoBaseStation.ts';
import type { BanCa } from './BanCa.ts';

/** A catch as the server tells it. Coins are in its units. */
export interface Catch {
  seat: number;
  fishId: number;
  won: number;
  /** What the player has after it. */
  money: number;
  /** What a gift box held. */
  gift?: string;
  skillScore?: number;
}

/** Where coins fly to whose winner has left. */
export const NOBODYS_PURSE: PointData = { x: 640, y: 65 };

/** Takes caught fish out of the water and pays the winner. */
export class Catches {
  constructor(private readonly _room: BanCa) {}

  onCatchFish(news: Catch): void {
    const { gameBoard, seats } = this._room;
    const seat = seats.getUserSeatByPosition(news.seat);
    const fish = gameBoard.getFishByID(news.fishId);
    const carried = fish ? undefined : this._room.displayController.bossProcess.carried.take(news.fishId);
    if (seat) this._book(seat, news, (fish ?? carried)?.type);
    if (fish) this._take(fish, news);
    else if (carried) this._showWin(carried.type, carried.from, news);
  }

  pay(seat: CompoBaseStation, won: number, money: number): void {
    if (seat.purse) {
      seat.purse.settle(money, won);
      seat.showPurse();
    } else {
      seat.setCoin(seat.coin + won);
    }
  }

  /** Out of the water and above everything, where it dies. */
  lift(fish: EntityFish): void {
    const { gameBoard, layerEffect } = this._room;
    gameBoard.removeFish(fish);
    gameBoard.caught.set(fish.id, fish);
    layerEffect.addChild(fish);
  }

  private _book(seat: CompoBaseStation, { won, money }: Catch, type?: number): void {
    const { gameBoard } = this._room;
    if (seat.isMe) {
      gameBoard.totalCoinFish += won;
      if (type !== undefined) gameBoard.countCatch(type);
    }
    if (won > 0) this.pay(seat, won, money);
  }

  private _take(fish: EntityFish, news: Catch): void {
    const from = { x: fish.stageX, y: fish.stageY };
    this.lift(fish);
    fish.die();
    this._showWin(fish.type, from, news);
  }

  private _showWin(type: number, from: PointData, { seat, won }: Catch): void {
    const { wins } = this._room.displayController;
    wins.effectFishDie(type, from, won, seat);
    wins.effectWinCoinCatchFish(type, from, won, seat);
  }
}
