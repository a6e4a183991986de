import { BET_IDS } from '../../rules/betting/baucua.ts';
import { bet, BettingCommand, bettingFields, BettingWireKeys } from './betting.ts';
import { only, record } from './json.ts';

/*
 * The messages of the Bau Cua room, beyond those of `betting.ts`. Times are in seconds.
 * The command "em" brings the dice in `ORIGINAL_RESULT`, the key, and the end string "records#winning ids#dice#id".
 */

export const BauCua = {
  USER_BET: BettingCommand.USER_BET,
  /**
   * Up: nothing. Doubles all of the player's bets, or none. Down: one `USER_BET` for each cell, or this command with a
   * list in `CUOC_INFO`.
   */
  USER_DOUBLE_BET: 22,
} as const;

export const BauCuaWireKeys = { ...BettingWireKeys, MIN_BET_COIN: 'mbc', MAX_BET_COIN: 'mxbc' } as const;

export const bauCuaBody = record(bettingFields);

export const bauCuaBet = only(bet, ({ betId }) => BET_IDS.includes(betId));

export const readDice = (text: string): number[] => text.split(',').map(Number);

/** The winning ids of an end string, each once and in rising order. Unknown ids are left out. */
export function readWinners(endString: string): number[] {
  const listed = new Set(endString.split('#')[1]?.split(',').map(Number));
  return BET_IDS.filter((id) => listed.has(id));
}
