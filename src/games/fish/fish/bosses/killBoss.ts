import { AppInfo } from '../../../../core/AppInfo.ts';
import { listText, messageText } from '../../../../core/texts.ts';
import type { BanCa } from '../../room/BanCa.ts';
import { richBurstsOf } from '../../effects/winParticles.ts';
import { effectWinBossMap } from './rewards/effectWinBossMap.ts';
import { NO_SEAT_TARGET } from '../../room/places.ts';

/** A great boss's death, which the server also sends to rooms that don't show it. */
export interface BossKill {
  id: number;
  type: number;
  killer: number;
  killerName: string;
  won: number;
  /** The killer's new balance. */
  money: number;
}

export function killBoss(room: BanCa, { id, type, killer, killerName, won, money }: BossKill): void {
  const { gameBoard, displayController, componentController, seats } = room;
  const seat = seats.getUserSeatByUserID(killer);
  const boss = gameBoard.getFishByID(id);
  if (seat && won > 0) displayController.catches.pay(seat, seat.coinBalance, won, money, id);
  if (boss && killer === AppInfo.MyInfo.userID) {
    gameBoard.isFristTime = false;
    gameBoard.listBossUserKill.set(boss.type, (gameBoard.listBossUserKill.get(boss.type) ?? 0) + 1);
  }
  const name = killerName || listText('OtherRoomUser');
  const message = messageText(`UserKillBossMessage.${boss?.type ?? type}.Message`);
  componentController.compoToast.addMessage(`${name} ${message}`);
  if (!boss) return;

  const from = { x: boss.stageX, y: boss.stageY };
  const to = seat?.coinPlace ?? NO_SEAT_TARGET;
  displayController.catches.lift(boss);
  effectWinBossMap(room, { type: boss.type, from, to, seat });
  displayController.wins.effectFishDie(boss.type, from, won, seat?.basePosition);
  // The burst of coins may have shown the amount already.
  const amount = richBurstsOf(boss.type).length ? 0 : won;
  boss.callBackShowEffect = () => displayController.wins.groupCoinwin(amount, boss.type, from, to, seat?.isMe);
  boss.die();
}
