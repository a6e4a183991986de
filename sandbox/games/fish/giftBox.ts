import { CatchReplies } from '../../../src/net/protocol/fish/catchReplies.ts';
import { BanCaConstants } from '../../../src/rules/fish/BanCaConstants.ts';
import { GIFT_BOX } from '../../../src/rules/fish/fishTypes.ts';
import { writeGift } from '../../../src/rules/fish/gifts.ts';
import { FishPlayer } from './FishPlayer.ts';
import type { Seated } from './FishPlayer.ts';
import type { FishTable } from './FishTable.ts';
import { payCatch } from './payCatch.ts';

const { FREE_BULLET, SPEED_BULLET } = BanCaConstants.GIFT_BOX_REWARD_TYPE;
/** Milliseconds until a gift appears, and how long it lasts. */
const SUSPENSE = 2000;
const LASTS = 8000;
const FASTER = 2;
const LUCK = 0.3;

/** A box has its coins inside, and perhaps something for the gun as well. */
export function openGiftBox(table: FishTable, winner: Seated, fishId: number, coins: number, message = ''): void {
  payCatch(table, winner, fishId, coins, { message });
  const { random } = table;
  if (!(winner instanceof FishPlayer) || table.areInMatch(winner) || !random.chance(LUCK)) return;
  const type = random.pick([FREE_BULLET, SPEED_BULLET]);
  if (type === FREE_BULLET) winner.shootFree(LASTS, SUSPENSE);
  const gift = writeGift({ type, value: LASTS, message: '', extra: type === SPEED_BULLET ? FASTER : undefined });
  table.tellAll(CatchReplies.gift, { seat: table.seatOf(winner), fishId, fishType: GIFT_BOX, extra: { gift } });
}
