import { EffectLightningChain } from '../effects/EffectLightningChain.ts';
import type { BanCa } from './BanCa.ts';

interface ChainedFish {
  userId: number;
  fishId: number;
  score: number;
  /** What the player has after it. */
  money: number;
}

/** Fish that a player's lightning ties together. Everybody has one chain at a time. */
export class Chains {
  private readonly _chains = new Map<number, EffectLightningChain>();

  constructor(private readonly _room: BanCa) {}

  skillCatchFishResult({ userId, fishId, score, money }: ChainedFish): void {
    const { gameBoard, seats, displayController } = this._room;
    const fish = gameBoard.getFishByID(fishId);
    if (!fish) {
      const seat = seats.getUserSeatByUserID(userId);
      if (seat) displayController.catches.pay(seat, score, money, fishId);
      return;
    }
    gameBoard.removeFish(fish);
    this._chainOf(userId).add(fish, score, money);
  }

  private _chainOf(userId: number): EffectLightningChain {
    const running = this._chains.get(userId);
    if (running) return running;
    const { gameBoard, layerEffect, seats } = this._room;
    const seat = seats.getUserSeatByUserID(userId);
    const bag = seat?.compoItem;
    const chain = new EffectLightningChain(this._room, seat, () => {
      this._chains.delete(userId);
      if (bag) bag.callBackCompleteTimer = undefined;
    });
    chain.init();
    if (bag) bag.callBackCompleteTimer = chain.end;
    this._chains.set(userId, chain);
    layerEffect.addChild(chain);
    gameBoard.listEffects.add(chain);
    return chain;
  }
}
