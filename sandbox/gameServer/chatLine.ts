import { JSONKeys as Key } from '../../src/net/protocol/JSONKeys.ts';
import type { Body } from './Game.ts';

/** Recipient id of a chat line for all rooms of the game. */
export const ALL_ROOMS = -3;

/** Simulated players have ids from here up, far above those of real accounts. */
export const FIRST_SIMULATED_ID = 900_001;

/** A chat line of a simulated player. */
export const chatLine = (name: string, text: string, senderId = FIRST_SIMULATED_ID): Body => ({
  [Key.IS_ENCRYPT]: true,
  [Key.USER_ID_SEND]: senderId,
  [Key.NICK_SEND]: name,
  [Key.USER_ID]: ALL_ROOMS,
  [Key.NICK_CHAT]: '',
  [Key.MESSAGE]: Buffer.from(text).toString('base64'),
});
