import type { ConfigPart } from '../../../config/ConfigPart.ts';
import { mergeConfig } from '../../../config/ConfigPart.ts';
import { atlases, sounds } from './atlases.ts';

const BOSS_GUNS = [101, 102, 103, 104, 105, 106, 107];
const SKILL_GUNS = [201, 202, 203, 204, 205, 208, 209];

/** What the special shot of each boss gun does, and the colour in which that is said beside it. */
const NOTES: [gun: number, text: string, color: number][] = [
  [101, 'Turns fish to stone', 0x8fe04a],
  [102, 'A shell whose pieces find fish', 0xffa040],
  [103, 'Lightning leaps from fish to fish', 0x5ad0ff],
  [104, 'A song that slows fish down', 0xff7ac8],
  [105, 'A burning blade', 0xffb0a0],
  [106, 'An arc that never misses', 0xc89aff],
  [107, 'Five fireballs at once', 0xffc83a],
];

const rules = {
  IsShowNewGun: true,
  IsEnableGunSkill: true,
  ListGunBoss: BOSS_GUNS,
  ListCornerBonusGunSpecialConfig: [3, 2.5, 2, 1.5, 1, 0.5],
  TimeIntervalTraceGun: 300,
  ListNoteGunBoss: Object.fromEntries(
    NOTES.map(([gun, text, stokeColor]) => [
      gun,
      { text, bgColor: 0x0a1430, stokeColor, limmitBullet: 50, limmitFish: 5 },
    ]),
  ),
  AntiAutoClick: { Enable: true, MaxItemCheck: 20, TotalTimeCheck: 2, TotalClickPerSecond: 10 },
  IsIniciarJuego: true,
};

const pictures = atlases(
  ...[...BOSS_GUNS, ...SKILL_GUNS].map((gun) => `AtlasGun${gun}`),
  'AtlasGunSkills',
  'AtlasBattleBoss',
  'AtlasBattleBossMedusa',
);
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
