import type { ConfigPart } from '../../../config/ConfigPart.ts';
import { mergeConfig } from '../../../config/ConfigPart.ts';
import { atlases, sounds } from './atlases.ts';
import { SKELETON_FISH } from './room.ts';

export const bossRules = {
  BossConfig: {
    timeShowWarningBossComing: 3,
    timeBossMove: 20,
    timeBoss33MoveToShowEffect: 5,
    timeBoss33Attractive: 4,
    timeBoss33Dance: 8,
    timeShowFrezzeMedusa: 2500,
    timeShowCutHead: 0,
  },
};

const BOSSES = [32, 33, 34, 35, 36, 51, 52, 53, 54, 57, 58, 59, 101, 102, 103, 104, 105];
/** They are hit all the time, so their hit tint is faint. */
const looks = {
  ListFishIDHitBullet: Object.fromEntries(BOSSES.map((type) => [type, 0xffcfc4])),
  ListFishIDFlip: [32, 34, 51],
};

const pictures = atlases(`
  AtlasBossMini AtlasBoss32 AtlasBoss33 AtlasBoss34 AtlasBoss57 AtlasBoss58 AtlasBoss59
`);
const skeletons = {
  ResourceGeneralExternal: { ResourceInfo: { Spine: ['FireDragonBones.json', `AtlasFish${SKELETON_FISH}Bones.json`] } },
};
const cues = sounds(
  'bgmusic1 bgmusic2 BgBossMini Warning HopQuaNo NhanMaChet PoseidonGong PoseidonNo bgMermaid',
  ...Array.from({ length: 13 }, (_, i) => `MermaidHarp_${i + 1}`),
  'thantai BossRong_RongDi BossRong_RongGamGuDai',
);

export const bossConfig: ConfigPart = (servers) => mergeConfig([bossRules, looks, pictures, skeletons, cues], servers);
