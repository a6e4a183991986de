import type { PointData } from 'pixi.js';
import { AppInfo } from '../../../../../core/AppInfo.ts';
import { BanCaConstants } from '../../../../../rules/fish/BanCaConstants.ts';
import type { RoomEffect } from '../../../effects/RoomEffect.ts';
import type { BanCa } from '../../../room/BanCa.ts';
import type { CompoBaseStation } from '../../../seats/CompoBaseStation.ts';
import { BossGunRewardMermaid, BossGunRewardPoseidon, GatheredGun } from './GatheredGun.ts';
import type { GunOfPieces } from './GatheredGun.ts';
import { BossGunRewardMedusa } from './BossGunRewardMedusa.ts';

interface GunReward {
  type: number;
  /** Where the boss died. */
  from: PointData;
  to: PointData;
  /** Nobody's, when the winner plays in another room. */
  seat?: CompoBaseStation;
}

const { MEDUSA, CENTAUR, POSEIDON, MERMAID, CERBERUS } = BanCaConstants.BOSS;
const GATHERED: Record<number, GunOfPieces> = { [POSEIDON]: BossGunRewardPoseidon, [MERMAID]: BossGunRewardMermaid };

/** The gun of a killed boss appears and flies to the winner; some bosses have only their death cry. */
export function effectWinBossMap(room: BanCa, { type, from, to, seat }: GunReward): void {
  if (AppInfo.GameInfo.tournamentRoom) return;
  const cries: number[] = [CENTAUR, POSEIDON, MERMAID, CERBERUS];
  if (cries.includes(type)) room.soundController.playNhanMaChet();
  const add = <Reward extends RoomEffect>(reward: Reward): Reward => {
    reward.position.set(from.x, from.y);
    reward.init();
    room.gameBoard.listEffects.add(reward);
    return room.layerEffect.addChild(reward);
  };
  const position = seat?.basePosition;
  const gathered = GATHERED[type];
  if (gathered) add(new GatheredGun(room, { ...gathered, to, position })).showEffect();
  else if (type === MEDUSA) add(new BossGunRewardMedusa(room, to, position)).effectShowReward();
}
