import { FishRequests } from '../../../src/net/protocol/fishRequests.ts';
import type { Answers } from './Answers.ts';

/** A shot costs something when it hits, and the hit decides. */
export const shotAnswers: Answers = (peer, table, player) => {
  peer.on(FishRequests.userFire, ({ gunType, angle, power, lockedFish, bulletId }) => {
    player.stakes.set(bulletId, power);
    table.showShot(player, { gunType, bulletId, angle, power, lockedFish, money: player.coinsInHand });
  });
  peer.on(FishRequests.catchFish, ({ fishId, bulletId, power }) => {
    if (!player.charge(bulletId)) return;
    const fish = table.sea.get(fishId);
    const won = fish && table.sea.hit(fish, power);
    if (won === undefined) return;
    player.pay(won);
    table.showCatch(player, fishId, won);
  });
};
