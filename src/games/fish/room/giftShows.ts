import type { Gift } from '../../../rules/fish/gifts.ts';
import type { CompoBaseStation } from '../seats/CompoBaseStation.ts';
import { showGiftReward } from '../sidegames/gift/showGiftReward.ts';
import type { BanCa } from './BanCa.ts';

/** What happens when a player gets a gift that isn't coins. Whoever shows it or starts its seconds adds a line here. */
export const giftShows: ((room: BanCa, gift: Gift, seat: CompoBaseStation) => void)[] = [
  (_room, { type }, seat) => void seat.mine?.gift.start(type),
  showGiftReward,
];
