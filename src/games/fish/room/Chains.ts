import type { BanCa } from './BanCa.ts';

interface ChainedFish {
  userId: number;
  fishId: number;
  score: number;
  /** The player's new balance. */
  money: number;
}

/** Fish that a player's lightning ties together. Everybody has one chain at a time. */
export class Chains {
  constructor(private readonly _room: BanCa) {}

  skillCatchFishResult({ userId, fishId, score, money }: ChainedFish): void {
    const { gameBoard, seats, displayController } = this._room;
    const seat = seats.getUserSeatByUserID(userId);
    const fish = gameBoard.getFishByID(fishId);
    if (!fish) {
      if (seat) displayController.catches.pay(seat, seat.coinBalance, score, money, fishId);
      return;
    }
    gameBoard.removeFish(fish);
    if (seat?.isMe) {
      gameBoard.totalCoinFish += score;
      gameBoard.countCatch(fish.type);
    }
    displayController.poolManger.getEffectLightningChain(userId).playEffect(fish, score, money);
  }
}
