import type { ConfigPart } from './ConfigPart.ts';

/** The games that share the chat load its pictures with their own. */
const games = [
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

/** The chat in the games and its rules. */
export const chatConfig: ConfigPart = {
  ...Object.fromEntries(games.map((game) => [game, { ResourceGeneral: { Atlas: ['AtlasCompoChat.json'] } }])),
  MaxCharChat: 100,
  MinCoinCanChat: 1000,
  ArrayInvalidText: ['casinohack', 'freecoins'],
  BlackListSystem: [],
  /** Short lines may follow each other as quickly as somebody can write. */
  BlockChat: { MinChatConvert: 20 },
  TimeShowToastChat: 5,
};
