import { BET_IDS } from '../../rules/betting/baucua.ts';
import { BettingCommand, BettingWireKeys, readBet, readText } from './betting.ts';
import type { Bet, BettingBody } from './betting.ts';

/*
 * The messages of the Bau Cua room, beyond those of `betting.ts`. Times are in seconds.
 * The command "em" brings the dice in `ORIGINAL_RESULT`, the key, and the end string "records#winning ids#dice#id".
 */

export const BauCua = {
  USER_BET: BettingCommand.USER_BET,
  /** Up: nothing. All or nothing; it comes back as one `USER_BET` for each cell. */
  USER_DOUBLE_BET: 22,
} as const;

export const BauCuaWireKeys = { ...BettingWireKeys, MIN_BET_COIN: 'mbc', MAX_BET_COIN: 'mxbc' } as const;

export function readBauCuaBet(body: BettingBody, user?: unknown): Bet | undefined {
  const bet = readBet(body, user);
  return bet && BET_IDS.includes(bet.betId) ? bet : undefined;
}

export const readDice = (text: unknown): number[] => readText(text).split(',').map(Number);

/** The winning ids of an end string, each once and in rising order. Unknown ids are left out. */
export function readWinners(endString: unknown): number[] {
  const listed = new Set(readText(endString).split('#')[1]?.split(',').map(Number));
  return BET_IDS.filter((id) => listed.has(id));
}

/** User id and net result of each row of "rd". */
export function readResults(list: unknown): [userId: number, net: number][] {
  const rows: unknown[] = Array.isArray(list) ? list : [];
  return rows
    .filter((row) => Array.isArray(row))
    .map(([userId, net]): [number, number] => [Number.parseInt(readText(userId)), Number.parseInt(readText(net))])
    .filter((row) => row.every(Number.isFinite));
}
