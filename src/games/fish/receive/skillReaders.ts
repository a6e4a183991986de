import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { SkillReplies } from '../../../net/protocol/fish/skillReplies.ts';
import type { BanCa } from '../room/BanCa.ts';
import { reads } from './Reader.ts';
import type { Reader } from './Reader.ts';
import { parseUserSeatClient } from './parseUserSeatClient.ts';

const skillPanel = (room: BanCa) => room.seats.myBaseStation?.mine?.compoGunSkill;
const bossGuns = (room: BanCa) => room.displayController.skills.bossGuns;

/** My skills fill up, start and end. */
export const SkillInfoHandler = (room: BanCa): Reader[] => [
  reads(SkillReplies.state, ({ skills }) => skillPanel(room)?.getInfoSkill(skills)),
  reads(SkillReplies.available, ({ skills }) => skillPanel(room)?.availableSkill(skills.map(({ id }) => id))),
  reads(SkillReplies.active, (start) => room.displayController.skills.handlerActiveSkill(start)),
  reads(SkillReplies.end, ({ bulletId, userId }) => room.displayController.skills.endEffectSkill(bulletId, userId)),
];

/** Boss guns are loaded and strike, and others aim. */
export const GunSkillInfoHandler = (room: BanCa): Reader[] => [
  reads(SkillReplies.gunState, ({ userId, guns }) => bossGuns(room).onGunState(userId, guns)),
  reads(SkillReplies.gunEffect, ({ seat, ...hit }) =>
    bossGuns(room).playGunBossEffectForUser({ ...hit, seat: parseUserSeatClient(seat) }),
  ),
  reads(SkillReplies.dragonGun, ({ userId, ...info }) => bossGuns(room).updateInfoGun(userId, info)),
  reads(SkillReplies.gunTrace, ({ seat, ...aim }) =>
    room.displayController.firing.others.onGunTrace({ ...aim, seat: parseUserSeatClient(seat) }),
  ),
];

/** What the room's stream tells of skills and boss guns. */
export const skillReaders = (room: BanCa): Reader[] => [
  reads(SkillReplies.skillList, ({ skills }) => {
    room.displayController.silence.onAnswer();
    if (!PreLoaderConfig.IsEnableGunSkill) return;
    room.gameBoard.isNewSkillMode = skills.every(({ scoreGetSkill }) => scoreGetSkill === skills[0]!.scoreGetSkill);
    skillPanel(room)?.getInfoSkill(skills);
  }),
  reads(SkillReplies.userUseSkill, (shot) => {
    if (PreLoaderConfig.IsEnableGunSkill) room.displayController.firing.others.onUserUseSkill(shot);
  }),
  reads(SkillReplies.specialGuns, ({ userId, guns }) => bossGuns(room).handlerChangeSpecialGun(userId, guns)),
  reads(SkillReplies.dragonFire, (volley) => bossGuns(room).gunSkillRemain(volley)),
  reads(SkillReplies.stopFreeBullet, ({ userId }) =>
    room.seats.getUserSeatByUserID(userId)?.mine?.gift.StopCountDown(),
  ),
];
