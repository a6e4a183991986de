import type { ConfigPart, ConfigRecord } from './ConfigPart.ts';

const chatGames = [
  'luckyDragonsConfig',
  'thanTaiConfig',
  'indianConfig',
  'super777SlotConfig',
  'monoConfig',
  'diamondConfig',
  'candyConfig',
  'dedOzirSlotConfig',
  'taiXiuConfig',
  'xocDiaVipConfig',
  'doanSoConfig',
];
const otherGames = ['v88Config', 'tienLenKhmerConfig', 'baccaratConfig', 'bauCuaConfig', 'jackpotWsConfig'];

const withAtlases = (games: string[], ...names: string[]): ConfigRecord =>
  Object.fromEntries(games.map((game) => [game, { ResourceGeneral: { Atlas: names.map((name) => `${name}.json`) } }]));

/** What lies over games alone is loaded with them, so that the app starts sooner. */
export const gameOverlaysConfig: ConfigPart = {
  ...withAtlases(chatGames, 'AtlasCompoLevelUpReward', 'AtlasCompoChat'),
  ...withAtlases(otherGames, 'AtlasCompoLevelUpReward'),
};
