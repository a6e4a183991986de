import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { RedFishThunderEffect } from '../effects/RedFishThunderEffect.ts';
import type { StruckFish } from '../effects/RedFishThunderEffect.ts';
import type { EntityFish } from '../fish/EntityFish.ts';
import { canBeTaken, isUnder } from '../guns/fishUnder.ts';
import type { BalanceNews } from '../seats/Balance.ts';
import type { CompoBaseStation } from '../seats/CompoBaseStation.ts';
import type { BanCa } from './BanCa.ts';
import type { Catch } from './Catches.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** A bomb's reach as a multiple of its size. */
    BoomDieArea?: number;
  }
}

/** The fish caught by a bomb or a red fish, and the winner's new balance. */
interface Blast extends BalanceNews {
  userId: number;
  source: number;
  fish: readonly { id: number; score: number }[];
}

/** Seconds that a red fish waits for the server's list of its victims. */
const PATIENCE = 8;

/** Bombs and red fish catch other fish. The winner's app reports which ones, and the server pays for them. */
export class Blasts {
  constructor(private readonly _room: BanCa) {}

  /** A caught red fish strikes all of its kind that can be seen. */
  strike(fish: EntityFish, seat?: CompoBaseStation): void {
    fish.hold();
    const kin = this._room.gameBoard.listFish.filter(
      (other) => other.type === fish.type && other.hasInView && !other.isBossMap,
    );
    // In a match every red fish is reported, even one without victims.
    if (seat?.isMe && (kin.length || this._room.gameBoard.inFishArea)) this._report(fish, kin);
    if (kin.length) this._room.after(PATIENCE, () => this._thunder(fish, [], seat), fish);
    else this._thunder(fish, [], seat);
  }

  /** A caught bomb takes everything around it. */
  explode(bomb: EntityFish, { seat: position, won }: Catch, seat?: CompoBaseStation): void {
    const { wins } = this._room.displayController;
    this._room.soundController.playBoom();
    const [node] = bomb.getNodeTree();
    if (!seat?.isMe || !node) return;
    const area = node.getBoundingCollision().clone();
    const factor = PreLoaderConfig.BoomDieArea || 1;
    area.pad((area.width * (factor - 1)) / 2, (area.height * (factor - 1)) / 2);
    const { listFish, inFishArea } = this._room.gameBoard;
    // In a match no type is spared.
    const taken = listFish.filter((fish) => (inFishArea || canBeTaken(fish)) && isUnder(fish, area));
    this._report(bomb, taken);
    wins.effectFishDie(bomb.type, { x: bomb.stageX, y: bomb.stageY }, won, position);
  }

  onCatchFishSpecial({ userId, source, fish: records, money, isMatch }: Blast): void {
    if (!records.length) return;
    const { gameBoard, seats } = this._room;
    const seat = seats.getUserSeatByUserID(userId);
    if (seat && money > 0) this._pay(seat, records, money, isMatch);
    const struck: StruckFish[] = [];
    for (const { id, score } of records) {
      const fish = gameBoard.getFishByID(id);
      if (!fish) continue;
      gameBoard.removeFish(fish);
      if (seat?.isMe) gameBoard.countCatch(fish.type);
      struck.push({ fish, score });
    }
    const cause = gameBoard.caught.get(source);
    if (cause?.isRedFish) this._thunder(cause, struck, seat);
    else for (const one of struck) this._blow(one, seat);
  }

  private _pay(seat: CompoBaseStation, records: Blast['fish'], money: number, isMatch?: boolean): void {
    const won = records.reduce((sum, { score }) => sum + score, 0);
    if (seat.isMe) this._room.gameBoard.totalCoinFish += won;
    seat.balanceOf(isMatch).settle(money, won);
    seat.showBalance();
  }

  private _blow({ fish, score }: StruckFish, seat?: CompoBaseStation): void {
    const { wins } = this._room.displayController;
    const from = { x: fish.stageX, y: fish.stageY };
    fish.die();
    wins.effectFishDie(fish.type, from, score, seat?.basePosition);
    if (seat) wins.effectWinCoinCatchFish(fish.type, from, score, seat.basePosition);
  }

  private _thunder(red: EntityFish, struck: readonly StruckFish[], seat?: CompoBaseStation): void {
    const { layerEffect, gameBoard } = this._room;
    const effect = layerEffect.addChild(new RedFishThunderEffect(this._room, red, struck, seat));
    gameBoard.listEffects.add(effect);
    effect.init();
  }

  private _report(source: EntityFish, taken: readonly EntityFish[]): void {
    const { requestController, gameBoard } = this._room;
    const ids = taken.map(({ id }) => id);
    if (gameBoard.inFishArea) requestController.catchBoomFishInFishArea(source.id, ids);
    else requestController.catchBoomFish(source.id, ids);
  }
}
