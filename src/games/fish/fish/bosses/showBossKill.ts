import type { PointData } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { listText, messageText } from '../../../../core/texts.ts';
import type { BanCa } from '../../room/BanCa.ts';
import { NOBODYS_PURSE } from '../../room/Catches.ts';
import type { EntityFish } from '../EntityFish.ts';
import { showGunReward } from './rewards/showGunReward.ts';

/** A great boss's death as the server tells it, also to rooms that don't have it. */
export interface BossKill {
  id: number;
  type: number;
  killer: number;
  killerName: string;
  won: number;
  /** What the killer has after it. */
  money: number;
}

const COINS = 10;
/** What the small coins of the rain are worth is never shown. */
const SPREAD = { x: 100, y: 20, up: 150 };

export function showBossKill(room: BanCa, { id, type, killer, killerName, won, money }: BossKill): void {
  const { gameBoard, displayController, componentController, seats } = room;
  const seat = seats.getUserSeatByUserID(killer);
  const boss = gameBoard.getFishByID(id);
  if (seat && won > 0) displayController.catches.pay(seat, won, money);
  if (killer === AppInfo.MyInfo.userID) {
    gameBoard.totalCoinFish += won;
    if (boss) gameBoard.listBossUserKill.set(boss.type, (gameBoard.listBossUserKill.get(boss.type) ?? 0) + 1);
  }
  const name = killerName || listText('OtherRoomUser');
  const message = messageText(`UserKillBossMessage.${boss?.type ?? type}.Message`);
  componentController.compoToast.addMessage(`${name} ${message}`);
  if (!boss) return;

  const from = { x: boss.stageX, y: boss.stageY };
  const to = seat?.coinPlace ?? NOBODYS_PURSE;
  displayController.catches.lift(boss);
  showGunReward(room, { type: boss.type, from, to, seat });
  displayController.wins.effectFishDie(boss.type, from, won, seat?.basePosition);
  boss.callBackShowEffect = () => rainCoins(room, boss, won, to, seat?.isMe);
  gameBoard.isFristTime = false;
  boss.die();
}

/** Coins from all around the boss; the first one shows how many they are. */
export function rainCoins(room: BanCa, boss: EntityFish, coins: number, to: PointData, isMine = false): void {
  room.shake(10, 0.7);
  for (let i = COINS - 1; i >= 0; i--) {
    const effect = room.displayController.poolManger.getCoinWinEffect(0);
    const aside = i === 0 ? 0 : (Math.random() * 2 - 1) * SPREAD.x;
    const up = i === 0 ? 0 : SPREAD.up + (Math.random() * 2 - 1) * SPREAD.y;
    effect.position.set(boss.stageX + aside, boss.stageY - up);
    room.layerEffect.addChild(effect);
    room.gameBoard.listEffects.add(effect);
    effect.showEffect({ coins: i === 0 ? coins : 0, ratio: 0, isMine, to });
  }
}
