import type { PointData } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { isBossGun } from '../../../rules/fish/BanCaConstants.ts';
import { BOMB, GIFT_BOX } from '../../../rules/fish/fishTypes.ts';
import { effectWinBossMap } from '../fish/bosses/rewards/effectWinBossMap.ts';
import type { EntityFish } from '../fish/EntityFish.ts';
import type { Balance, BalanceNews } from '../seats/Balance.ts';
import type { CompoBaseStation } from '../seats/CompoBaseStation.ts';
import type { BanCa } from './BanCa.ts';
import { NO_SEAT_TARGET } from './places.ts';

/** A catch as the server tells it. Coins are in its units. */
export interface Catch extends BalanceNews {
  seat: number;
  fishId: number;
  won: number;
  /** What a gift box held. */
  gift?: string;
  skillScore?: number;
}

/** The coins for a fish that a dancing boss has swallowed come out over its head. */
const OVER_HEAD = 40;

/** Takes caught fish out of the water and pays the winner. */
export class Catches {
  constructor(private readonly _room: BanCa) {}

  onCatchFish(news: Catch): void {
    const { gameBoard, seats, displayController } = this._room;
    const seat = seats.getUserSeatByPosition(news.seat);
    const fish = gameBoard.getFishByID(news.fishId) ?? gameBoard.swept.find(({ id }) => id === news.fishId);
    const unseen = fish
      ? undefined
      : (displayController.bossProcess.carried.take(news.fishId) ?? gameBoard.gone.get(news.fishId));
    if (seat) this._book(seat, news, (fish ?? unseen)?.type);
    // What others caught while this phone slept is simply gone.
    if (!seat?.isMe && this._room.receiveController.lateNews.isOld) fish?.addToPool();
    else if (fish) this.take(fish, news, seat);
    else if (unseen) this._showUnseen(unseen.type, unseen.from, news);
  }

  /** Catches pay points in a match, all else pays coins. `money` is the winner's new balance, if the server sends it. */
  pay(seat: CompoBaseStation, balance: Balance, won: number, money?: number, fishId?: number): void {
    if (seat.isMe) this._room.gameBoard.totalCoinFish += won;
    // The server tells another player's balance only with the next shot.
    balance.win(won, seat.isMe ? money : undefined, fishId);
    seat.showBalance();
  }

  /** Out of the water and above everything, where it dies. */
  lift(fish: EntityFish): void {
    const { gameBoard, layerEffect } = this._room;
    gameBoard.removeFish(fish);
    gameBoard.caught.set(fish.id, fish);
    layerEffect.addChild(fish);
  }

  /** It dies in its own way, and the coins fly. */
  take(fish: EntityFish, news: Catch, seat?: CompoBaseStation): void {
    const { blasts, gifts } = this._room.displayController;
    const from = { x: fish.stageX, y: fish.stageY };
    this.lift(fish);
    if (fish.isRedFish) {
      this._showWin(fish.type, from, news);
      blasts.strike(fish, seat);
      return;
    }
    fish.die();
    if (fish.type === BOMB) blasts.explode(fish, news, seat);
    else if (fish.type === GIFT_BOX) gifts.effectGiftBoxDie(fish, news);
    else this._showWin(fish.type, from, news);
    // Such a boss has the type of the gun that it leaves.
    if (isBossGun(fish.type)) this._rewardKill(fish.type, from, seat);
  }

  private _book(
    seat: CompoBaseStation,
    { fishId, won, money, gift, skillScore = 0, isMatch }: Catch,
    type?: number,
  ): void {
    const { gameBoard } = this._room;
    const balance = seat.balanceOf(isMatch);
    if (seat.isMe) {
      seat.mine?.compoGunSkill?.updateScoreSkill(skillScore);
      if (type !== undefined) gameBoard.countCatch(type);
    }
    if (won > 0) this.pay(seat, balance, won, money, fishId);
    // A box's coins are paid even when the box is no longer on this screen.
    if (type === undefined || type === GIFT_BOX) this._room.displayController.gifts.payBox(seat, balance, gift);
  }

  private _showWin(type: number, from: PointData, { seat, won }: Catch, coinsFrom = from): void {
    const { wins } = this._room.displayController;
    wins.effectWinCoinCatchFish(type, coinsFrom, won, seat);
    // On top, because it may bring the amount.
    wins.effectFishDie(type, from, won, seat);
  }

  private _showUnseen(type: number, from: PointData, news: Catch): void {
    const { gameBoard, soundController } = this._room;
    const { currentBoss, boss33Dance } = gameBoard;
    if (!boss33Dance || !currentBoss) return this._showWin(type, from, news);
    soundController.playMoonAngleDeathSound();
    this._showWin(type, from, news, { x: from.x, y: from.y - currentBoss.movie.height / 2 - OVER_HEAD });
  }

  private _rewardKill(type: number, from: PointData, seat?: CompoBaseStation): void {
    const { gameBoard, requestController } = this._room;
    effectWinBossMap(this._room, { type, from, to: seat?.coinPlace ?? NO_SEAT_TARGET, seat });
    if (AppInfo.GameInfo.tournamentRoom) requestController.sendBonusKillBoss(gameBoard.listFish.map(({ id }) => id));
  }
}
