import type { PointData } from 'pixi.js';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import type { BanCa } from './BanCa.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Fish types whose death shakes the room. */
    ListFishIDVibrate?: number[];
    /** A win that pays more than this for each coin shows how much. */
    limitShowRatioFish?: number;
  }
}

const BIG_CATCH = 50;

/** Shows what was won, and where it goes. */
export class Wins {
  constructor(private readonly _room: BanCa) {}

  /** Coins hop out of the fish and fly into the purse of whoever sits there. */
  effectWinCoinCatchFish(type: number, from: PointData, coins: number, position: number): void {
    const seat = this._room.seats.getUserSeatByPosition(position);
    if (coins <= 0 || !seat) return;
    const { soundController, gameBoard, layerEffect } = this._room;
    const ratio = coins / seat.compoGun.power;
    if (ratio >= BIG_CATCH) soundController.playFishDieBigSound();
    else soundController.playFishDieNormalSound();
    const effect = this._room.displayController.poolManger.getCoinWinEffect(type);
    effect.position.set(from.x, from.y);
    layerEffect.addChild(effect);
    gameBoard.listEffects.add(effect);
    effect.showEffect({ coins, ratio, isMine: seat.isMe, to: seat.coinPlace });
  }

  /** What the death of some fish does to all. */
  effectFishDie(type: number, _from: PointData, _coins: number, _position?: number): void {
    if (PreLoaderConfig.ListFishIDVibrate?.includes(type)) this._room.shake(3, 1);
  }
}
