import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { SkillReplies } from '../../../net/protocol/fish/skillReplies.ts';
import type { BanCa } from '../room/BanCa.ts';
import { reads } from './Reader.ts';
import type { Reader } from './Reader.ts';
import { toRoomSeat } from './toRoomSeat.ts';

const DONE = 0;

/** Skills and boss guns. */
export const skillReaders = (room: BanCa): Reader[] => [...mySkills(room), ...bossGuns(room), ...others(room)];

const mySkills = (room: BanCa): Reader[] => {
  const panel = () => room.seats.mine?.mine?.compoGunSkill;
  return [
    reads(SkillReplies.skillList, ({ skills }) => {
      if (!PreLoaderConfig.IsEnableGunSkill) return;
      room.gameBoard.isNewSkillMode = skills.every(({ scoreGetSkill }) => scoreGetSkill === skills[0]!.scoreGetSkill);
      panel()?.getInfoSkill(skills);
    }),
    reads(SkillReplies.state, ({ skills }) => panel()?.getInfoSkill(skills)),
    reads(SkillReplies.available, ({ skills }) => panel()?.availableSkill(skills.map(({ id }) => id))),
    reads(SkillReplies.active, (start, code) => {
      if (code === DONE) room.displayController.skills.handlerActiveSkill(start);
    }),
    reads(SkillReplies.end, ({ bulletId, userId }) => room.displayController.skills.endEffectSkill(bulletId, userId)),
    reads(SkillReplies.cardPoints, ({ isEnough }) => room.seats.mine?.mine?.callForCard(isEnough !== 0)),
    reads(SkillReplies.stopFreeBullet, ({ userId }) => {
      room.seats.getUserSeatByUserID(userId)?.mine?.gift.stop();
    }),
  ];
};

const bossGuns = (room: BanCa): Reader[] => {
  return [
    reads(SkillReplies.specialGuns, ({ userId, guns }, code) => {
      if (code === DONE) room.displayController.skills.bossGuns.handlerChangeSpecialGun(userId, guns);
    }),
    reads(SkillReplies.gunState, ({ userId, guns }) => room.displayController.skills.bossGuns.onGunState(userId, guns)),
    reads(SkillReplies.gunEffect, ({ seat, ...hit }) =>
      room.displayController.skills.bossGuns.playGunBossEffectForUser({ ...hit, seat: toRoomSeat(seat) }),
    ),
    reads(SkillReplies.dragonGun, ({ userId, limitTimeUse, limitBullet }) => {
      if (!room.seats.getUserSeatByUserID(userId)?.isMe) return;
      room.displayController.skills.bossGuns.dragon = { limitTimeUse, limitBullet };
    }),
    reads(SkillReplies.dragonFire, (volley) => room.displayController.skills.bossGuns.gunSkillRemain(volley)),
  ];
};

const others = (room: BanCa): Reader[] => [
  reads(SkillReplies.userUseSkill, (shot) => {
    if (PreLoaderConfig.IsEnableGunSkill) room.displayController.firing.others.onUserUseSkill(shot);
  }),
  reads(SkillReplies.gunTrace, ({ seat, ...aim }) =>
    room.displayController.firing.others.onGunTrace({ ...aim, seat: toRoomSeat(seat) }),
  ),
];
