import type { PointData } from 'pixi.js';
import { AppInfo } from '../../../../../core/AppInfo.ts';
import { BanCaConstants } from '../../../../../rules/fish/BanCaConstants.ts';
import type { BanCa } from '../../../room/BanCa.ts';
import type { CompoBaseStation } from '../../../seats/CompoBaseStation.ts';
import { BossGunRewardMermaid, BossGunRewardPoseidon, GatheredGun } from './GatheredGun.ts';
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

/** The gun of a killed boss appears and flies to the winner; some bosses have only their death cry. */
export function effectWinBossMap(room: BanCa, { type, from, to, seat }: GunReward): void {
  if (AppInfo.GameInfo.tournamentRoom) return;
  const cries: number[] = [CENTAUR, POSEIDON, MERMAID, CERBERUS];
  if (cries.includes(type)) room.soundController.playNhanMaChet();
  const reward = makeReward(room, type, to, seat);
  if (!reward) return;
  reward.position.set(from.x, from.y);
  reward.init();
  room.layerEffect.addChild(reward);
  room.gameBoard.listEffects.add(reward);
  reward.showEffect();
}

function makeReward(
  room: BanCa,
  type: number,
  to: PointData,
  seat?: CompoBaseStation,
): BossGunRewardMedusa | GatheredGun | undefined {
  const position = seat?.basePosition;
  if (type === MEDUSA) return new BossGunRewardMedusa(room, to, position);
  if (type === POSEIDON) return new GatheredGun(room, { ...BossGunRewardPoseidon, to, position });
  if (type === MERMAID) return new GatheredGun(room, { ...BossGunRewardMermaid, to, position });
  return undefined;
}
