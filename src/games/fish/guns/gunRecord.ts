import { BanCaConstants, isBossGun, isSkillGun } from '../../../rules/fish/BanCaConstants.ts';

const { BOSS, SKILL_TYPE } = BanCaConstants;

/** The shape that shows where a skill will reach. */
export interface AimMark {
  /** Lies under the pointer; the others turn with the gun. */
  isSpot?: boolean;
  anchor: readonly [x: number, y: number];
  height?: number;
  x?: number;
}

/** The properties in which guns differ. */
export interface GunRecord {
  /** Where shots leave it: 1 at the muzzle, 0 where it turns. */
  firePoint: number;
  /** Where it turns, in pixels from a bottom seat's edge of the screen; negative is in the water. */
  restY: number;
  /** Frames a tick. */
  idleSpeed: number;
  mark?: AimMark;
}

const ordinary: GunRecord = { firePoint: 1, restY: -15, idleSpeed: 0.5 };
const boss: GunRecord = { ...ordinary, firePoint: 0.5, restY: 10 };
const skill: GunRecord = { ...ordinary, restY: 10, mark: { anchor: [0, 0] } };

const records: Record<number, GunRecord> = {
  [BOSS.MEDUSA]: { ...boss, restY: -20, idleSpeed: 0.08 },
  [BOSS.CENTAUR]: { ...boss, firePoint: 1, restY: 30 },
  [BOSS.POSEIDON]: { ...boss, idleSpeed: 1 / 3 },
  [BOSS.CERBERUS]: { ...boss, firePoint: 1 },
  [SKILL_TYPE.LASER]: { ...skill, firePoint: 0.5, mark: { anchor: [0.5, 1.06], height: 1500, x: 7 } },
  [SKILL_TYPE.SOUND_WAVE]: { ...skill, mark: { anchor: [0.5, 0.95] } },
  [SKILL_TYPE.BOOM]: { ...skill, mark: { anchor: [0.5, 0.5], isSpot: true } },
  [SKILL_TYPE.LIGHTNING]: { ...skill, mark: { anchor: [0, 0], isSpot: true } },
};

export function gunRecord(type: number): GunRecord {
  return records[type] ?? (isSkillGun(type) ? skill : isBossGun(type) ? boss : ordinary);
}
