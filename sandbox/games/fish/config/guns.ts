import type { ConfigPart } from '../../../config/ConfigPart.ts';
import { mergeConfig } from '../../../config/ConfigPart.ts';
import { membersByLanguage } from '../../../config/membersByLanguage.ts';
import { inLanguage } from '../../../lang/Texts.ts';
import { gunNotes } from '../texts/guns.ts';
import { atlases, sounds } from './atlases.ts';

const BOSS_GUNS = [101, 102, 103, 104, 105, 106, 107];
const SKILL_GUNS = [201, 202, 203, 204, 205, 208, 209];

/** Of the notes beside the boss guns. */
const COLORS = {
  101: 0x8fe04a,
  102: 0xffa040,
  103: 0x5ad0ff,
  104: 0xff7ac8,
  105: 0xffb0a0,
  106: 0xc89aff,
  107: 0xffc83a,
};

const notes = membersByLanguage((language) => ({
  ListNoteGunBoss: Object.fromEntries(
    Object.entries(gunNotes).map(([gun, text]) => {
      const stokeColor = COLORS[Number(gun) as keyof typeof COLORS];
      return [
        gun,
        { text: inLanguage(text, language), bgColor: 0x0a1430, stokeColor, limmitBullet: 50, limmitFish: 5 },
      ];
    }),
  ),
}));

const rules = {
  IsShowNewGun: true,
  IsEnableGunSkill: true,
  ListGunBoss: BOSS_GUNS,
  ListCornerBonusGunSpecialConfig: [3, 2.5, 2, 1.5, 1, 0.5],
  TimeIntervalTraceGun: 300,
  ...notes,
  AntiAutoClick: { Enable: true, MaxItemCheck: 20, TotalTimeCheck: 2, TotalClickPerSecond: 10 },
  IsIniciarJuego: true,
};

const pictures = atlases(
  ...[...BOSS_GUNS, ...SKILL_GUNS].map((gun) => `AtlasGun${gun}`),
  'AtlasGunSkills AtlasBattleBoss AtlasBattleBossMedusa',
);
const skeletons = {
  ResourceGeneralExternal: { ResourceInfo: { Spine: ['skillEffectBones.json', 'GunEffect104Bones.json'] } },
};
const cues = sounds(`
  SungSkillBan SungSkillLaser SungSkillSockWave SungSkillBomb SungSkillTorpedo TorpedoSpin PoseidonBullet
  BossRong_Dan1Vien BossRong_DanBanXoe5Vien BossRong_RongGamGu
`);

export const gunConfig: ConfigPart = (servers) => mergeConfig([rules, pictures, skeletons, cues], servers);
