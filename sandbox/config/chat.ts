import type { ConfigPart } from './ConfigPart.ts';

/** The rules of the chat in the games. */
export const chatConfig: ConfigPart = {
  MaxCharChat: 100,
  MinCoinCanChat: 1000,
  ArrayInvalidText: ['casinohack', 'freecoins'],
  BlackListSystem: [],
  TimeShowToastChat: 5,
};
