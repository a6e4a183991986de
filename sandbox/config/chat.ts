import type { ConfigPart } from './ConfigPart.ts';

/** The chat in the games and its rules. */
export const chatConfig: ConfigPart = {
  MaxCharChat: 100,
  MinCoinCanChat: 1000,
  ArrayInvalidText: ['casinohack', 'freecoins'],
  BlackListSystem: [],
  /** Short lines may follow each other as quickly as somebody can write. */
  BlockChat: { MinChatConvert: 20 },
  TimeShowToastChat: 5,
};
