import type { PointData } from 'pixi.js';
import { BanCaConstants } from '../../../../rules/fish/BanCaConstants.ts';
import type { CompoBaseStation } from '../../seats/CompoBaseStation.ts';
import type { CompoGun } from '../CompoGun.ts';
import type { Shot } from '../Shot.ts';
import { showInDebugMode } from '../showInDebugMode.ts';
import { BoomBullet } from './BoomBullet.ts';
import type { BossShot } from './BossShot.ts';
import { CentaurShell } from './CentaurShell.ts';
import { CerberusBlade } from './CerberusBlade.ts';
import { fireDragonFan } from './fireDragonFan.ts';
import { LaserBullet } from './LaserBullet.ts';
import { LightningBullet } from './LightningBullet.ts';
import { fishAhead, flash, LightningStrike } from './LightningStrike.ts';
import { MermaidWave } from './MermaidWave.ts';
import type { SkillShot } from './SkillShot.ts';
import { SonicWaveBullet } from './SonicWaveBullet.ts';
import { TorpedoBullet } from './TorpedoBullet.ts';

export interface Aim {
  angle: number;
  lockFishID: number;
  /** Where the player pointed. */
  target: PointData;
}

/** Makes what a gun shoots instead of plain bullets. */
type Maker = (gun: CompoGun, aim: Aim) => Shot | undefined;

const { BOSS, SKILL_KIND, SKILL_TYPE } = BanCaConstants;

/** Where a shot that is fired at this angle begins. */
type Start = (gun: CompoGun, angle: number) => PointData;

const atFirePoint: Start = ({ fireX, fireY }) => ({ x: fireX, y: fireY });
const besideFirePoint: Start = ({ fireX, fireY }, angle) => ({ x: fireX + 5 * Math.cos(angle), y: fireY });
const inBarrel: Start = ({ fireX, fireY }, angle) => ({
  x: fireX - 50 * Math.sin(angle),
  y: fireY + 50 * Math.cos(angle),
});
const beforeSeat: Start = ({ stageX, stageY, seat }, angle) => ({
  x: stageX + 5 * Math.cos(angle),
  y: stageY - 100 * seat.layout.up,
});

interface Launch {
  kind: number;
  start?: Start;
}

function launch(
  gun: CompoGun,
  shot: SkillShot,
  { angle, target }: Aim,
  { kind, start = atFirePoint }: Launch,
): SkillShot {
  const { seat } = gun;
  const { room } = seat;
  shot.id = room.gameBoard.getNextBulletID();
  shot.name = `compoBullet${shot.id}`;
  shot.basePosition = seat.basePosition;
  shot.skill = true;
  shot.skillSkind = kind;
  shot.fireAngle = angle;
  shot.rotation = angle;
  shot.position.copyFrom(start(gun, angle));
  room.layerEffect.addChild(shot);
  showInDebugMode(shot);
  room.displayController.skills.shots.add(shot);
  shot.run(target.x, target.y);
  return shot;
}

type SkillShotClass = new (seat: CompoBaseStation, type: number, effectSeconds?: number) => SkillShot;

/** The single shot of a skill. When it ends, the player's gun returns. */
const skill =
  (Class: SkillShotClass, options: Launch): Maker =>
  (gun, aim) => {
    const { seat, type } = gun;
    const shot = new Class(seat, type, gun.effectTime || undefined);
    const use = seat.skillUses;
    // The next skill may have begun before this shot has faded away.
    const ifStillOn = (action: () => void) => (): void => {
      if (seat.skillUses === use) action();
    };
    shot.onFinishEffectSkill = ifStillOn(() => seat.changeGunAfterUseSkill());
    shot.onEnd = ifStillOn(() => seat.resetSkill());
    return launch(gun, shot, aim, options);
  };

/** The gun keeps one arc for as long as it is there. */
const lightning: Maker = (gun, aim) => {
  if (gun.lightningBullet) return undefined;
  const shot = new LightningBullet(gun.seat, gun.type);
  gun.lightningBullet = shot;
  return launch(gun, shot, aim, { kind: SKILL_KIND.LIGHTNING, start: inBarrel });
};

const bossShot =
  (Class: new (seat: CompoBaseStation, type: number) => BossShot): Maker =>
  (gun, aim) =>
    launch(gun, new Class(gun.seat, gun.type), aim, { kind: gun.type });

/** Flies like any other bullet; what counts is whom it hits. */
const markedBullet =
  (kind: number): Maker =>
  (gun, { angle, lockFishID }) => {
    const bullet = gun.fireBullet(angle, lockFishID);
    bullet.skill = true;
    bullet.skillSkind = kind;
    gun.rest(3);
    return bullet;
  };

const gunCentaurFire = bossShot(CentaurShell);
const gunMerMaidFire = bossShot(MermaidWave);
const gunCerberusFire = bossShot(CerberusBlade);

const strike: Maker = (gun, aim) => {
  const { gameBoard } = gun.seat.room;
  const fish = gameBoard.getFishByID(aim.lockFishID) ?? fishAhead(gun, aim.angle);
  if (!fish) {
    flash(gun, aim.angle);
    return undefined;
  }
  const shot = new LightningStrike(gun.seat, gun.type);
  shot.aimAt(fish);
  return launch(gun, shot, aim, { kind: gun.type });
};

const dragon: Maker = (gun, { angle, lockFishID }) => {
  const { dragonGunInfo } = gun.seat.room.displayController.skills.bossGuns;
  if (gun.seat.isMe) fireDragonFan(gun, angle, dragonGunInfo.limitBullet, lockFishID);
  return undefined;
};

/** The server chooses the catches of these guns. */
export const noShot: Maker = () => undefined;

/** Guns that never fire a plain bullet. */
export const ownShots: Record<number, Maker | undefined> = {
  [SKILL_TYPE.LASER]: skill(LaserBullet, { kind: SKILL_KIND.LASER, start: besideFirePoint }),
  [SKILL_TYPE.SOUND_WAVE]: skill(SonicWaveBullet, { kind: SKILL_KIND.SOUND_WAVE, start: inBarrel }),
  [SKILL_TYPE.BOOM]: skill(BoomBullet, { kind: SKILL_KIND.BOOM }),
  [SKILL_TYPE.TORPEDO]: skill(TorpedoBullet, { kind: SKILL_KIND.TORPEDO, start: beforeSeat }),
  [SKILL_TYPE.LIGHTNING]: lightning,
  [SKILL_TYPE.HADES]: noShot,
  [SKILL_TYPE.CHU_CUOI]: noShot,
  [BOSS.LIGHTNING]: strike,
  [BOSS.DRAGON]: dragon,
};

/** What boss guns fire when the server has loaded them. */
const specialShots: Record<number, Maker | undefined> = {
  [BOSS.CENTAUR]: gunCentaurFire,
  [BOSS.POSEIDON]: markedBullet(BOSS.POSEIDON),
  [BOSS.MERMAID]: gunMerMaidFire,
  [BOSS.CERBERUS]: gunCerberusFire,
};
const gunMedusaFire = markedBullet(BOSS.MEDUSA);

/** A gun that this app doesn't know fires as the Medusa's. */
export const gunSkillFire: Maker = (gun, aim) => (specialShots[gun.type] ?? gunMedusaFire)(gun, aim);
