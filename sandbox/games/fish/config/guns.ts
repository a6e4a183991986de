import type { ConfigPart } from '../../../config/ConfigPart.ts';
import { mergeConfig } from '../../../config/ConfigPart.ts';
import { atlases, sounds } from './atlases.ts';

const BOSS_GUNS = [101, 102, 103, 104, 105, 106, 107];
const SKILL_GUNS = [201, 202, 203, 204, 205, 208, 209];
/** This skill has no gun of its own. */
const MEDUSA_SKILL = 6;

/** The colours of the notes on boss guns and skills; the language files have the words. */
const COLORS = [0x8fe04a, 0xffa040, 0x5ad0ff, 0xff7ac8, 0xff5a4a, 0xc89aff, 0xffc83a];

const rules = {
  IsShowNewGun: true,
  IsEnableGunSkill: true,
  ListGunBoss: BOSS_GUNS,
  ListCornerBonusGunSpecialConfig: [3, 2.5, 2, 1.5, 1, 0.5],
  TimeIntervalTraceGun: 300,
  ListNoteGunBoss: Object.fromEntries(
    [...BOSS_GUNS, ...SKILL_GUNS, MEDUSA_SKILL].map((gun, i) => [
      gun,
      { text: '', bgColor: 0x0a1430, stokeColor: COLORS[i % COLORS.length], limmitBullet: 50, limmitFish: 5 },
    ]),
  ),
};

const pictures = atlases(...[...BOSS_GUNS, ...SKILL_GUNS].map((gun) => `AtlasGun${gun}`), 'AtlasGunSkills');
const skeletons = {
  ResourceGeneralExternal: { ResourceInfo: { Spine: ['skillEffectBones.json', 'GunEffect104Bones.json'] } },
};
const cues = sounds(
  'SungSkillBan',
  'SungSkillLaser',
  'SungSkillSockWave',
  'SungSkillBomb',
  'SungSkillTorpedo',
  'TorpedoSpin',
  'PoseidonBullet',
  'BossRong_Dan1Vien',
  'BossRong_DanBanXoe5Vien',
  'BossRong_RongGamGu',
);

export const gunConfig: ConfigPart = (servers) => mergeConfig([rules, pictures, skeletons, cues], servers);
