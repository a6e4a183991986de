import type { ConfigPart } from '../../../config/ConfigPart.ts';
import { mergeConfig } from '../../../config/ConfigPart.ts';
import { sounds } from './atlases.ts';
import { types } from './types.ts';

export const catchRules = {
  ListFishIDStun: [17],
  ListFishIDFrozen: [18],
  ListFishIDVibrate: [19, 20, 21, 32, 33, 34],
  ListFishIDNormalWinParticle: [15, 16],
  ListFishIDBigWinParticle: [19, 20, 32, 34, 35, 51],
  ListFishIDSuperWinParticle: [21, 33, ...types(52, 59), ...types(101, 105)],
  ListIDBoss: [...types(32, 60), ...types(101, 105)],
  BoomDieArea: 2,
  TimeDropFrozenFish: 4,
  StyleCoinWinOtherUser: { fontFamily: 'Arial', fontWeight: '900', fill: ['#ffffff', '#b9d4ff'], stroke: '#0c2a6a' },
};

const pictures = {
  ResourceGeneralExternal: { ResourceInfo: { Spine: ['AtlasExplodeFrozenBones.json'] } },
};
const cues = sounds('Boss_Death', 'bom', 'CoinWin', 'CaDoChet', 'Set', 'ChonVoCa', 'XoetDien', 'KeoCa');

export const catchConfig: ConfigPart = (servers) => mergeConfig([catchRules, pictures, cues], servers);
