import { JSONKeys as Key } from '../../src/net/protocol/JSONKeys.ts';
import type { Body } from './Game.ts';

/** To everybody, wherever they are in the game. */
export const ALL_ROOMS = -3;

/** A line of somebody who isn't connected here. */
export const chatLine = (name: string, text: string): Body => ({
  [Key.IS_ENCRYPT]: true,
  [Key.USER_ID_SEND]: 1,
  [Key.NICK_SEND]: name,
  [Key.USER_ID]: ALL_ROOMS,
  [Key.NICK_CHAT]: '',
  [Key.MESSAGE]: Buffer.from(text).toString('base64'),
});
