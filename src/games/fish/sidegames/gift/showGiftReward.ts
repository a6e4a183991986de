/*
 * Puts a gift's reward on the room's effect layer and into the game board's list of effects, then
 * initialises it before its show begins.
 */
import type { Gift } from '../../../../rules/fish/gifts.ts';
import type { BanCa } from '../../room/BanCa.ts';
import type { CompoBaseStation } from '../../seats/CompoBaseStation.ts';
import { BonusGiftReward } from './BonusGiftReward.ts';

export function showGiftReward(room: BanCa, gift: Gift, seat: CompoBaseStation): void {
  const reward = room.layerEffect.addChild(new BonusGiftReward(room, gift, seat));
  room.gameBoard.listEffects.add(reward);
  reward.init();
  reward.effectShowReward();
}
