import { BossReplies } from '../../../net/protocol/fish/bossReplies.ts';
import type { BanCa } from '../room/BanCa.ts';
import { reads } from './Reader.ts';
import type { Reader } from './Reader.ts';

/** The arrival and death of great bosses. */
export const bossReaders = (room: BanCa): Reader[] => [
  reads(BossReplies.start, (boss) => room.displayController.bossProcess.playEffectBossComing(boss)),
  reads(BossReplies.die, (kill, type) => room.displayController.bossProcess.onBossMapDie({ ...kill, type })),
  reads(BossReplies.carries, ({ carrier, fish }) =>
    room.displayController.bossProcess.carried.addFishInsideFish(carrier, fish),
  ),
];
