/*
 * Decides how a round of three dice is drawn, which bets it hits and what they pay. A single hit
 * test serves both the list of winning bets and the payouts, so the two can't disagree. The rules
 * object at the end hands this to the betting table.
 */
import type { Bet } from '../../../src/net/protocol/betting.ts';
import {
  BetId,
  BETS,
  DICE,
  FACES,
  idsOf,
  isThrow,
  isTriple,
  returnResultChanLe,
  returnResultTaiXiu,
  totalOfDice,
} from '../../../src/rules/betting/taixiu.ts';
import type { TaiXiuBet } from '../../../src/rules/betting/taixiu.ts';
import { bettingRanges } from '../../config/bettingRoom.ts';
import type { RoundRules } from '../../gameServer/betting/RoundRules.ts';
import { oddsOf } from './odds.ts';

export type Dice = readonly number[];

/**
 * Typed with undefined so that an unknown name has to be handled by the caller.
 */
const NAMED_THROWS: Record<string, Dice | undefined> = {
  triple: [4, 4, 4],
  pairAndSingle: [2, 5, 2],
  threeFaces: [3, 5, 6],
};

/**
 * Small and big stand here twice, so each is picked in 2 of 6 cases, odd and even in 1 of 6.
 */
const EVEN_CHANCES = [BetId.SMALL, BetId.BIG, BetId.SMALL, BetId.BIG, BetId.ODD, BetId.EVEN];
const MAIN_BOARD = [...BETS.keys()].filter((id) => id <= BetId.EVEN);
const COMBINATIONS = [...idsOf('pairAndSingle'), ...idsOf('threeFaces'), ...idsOf('fourFaces')];
/** Simulated players pick one of these lists, then one of its bets. */
const FAVOURITES = [EVEN_CHANCES, EVEN_CHANCES, MAIN_BOARD, MAIN_BOARD, MAIN_BOARD, COMBINATIONS];

const count = (face: number, dice: Dice): number => dice.filter((die) => die === face).length;

function isHit({ kind, faces, total }: TaiXiuBet, dice: Dice): boolean {
  switch (kind) {
    case 'small':
      return returnResultTaiXiu(dice) === 'xiu';
    case 'big':
      return returnResultTaiXiu(dice) === 'tai';
    case 'odd':
      return returnResultChanLe(dice) === 'le';
    case 'even':
      return returnResultChanLe(dice) === 'chan';
    case 'anyTriple':
      return isTriple(dice);
    case 'total':
      return totalOfDice(dice) === total;
    case 'fourFaces':
      // Needs three different dice, all among the bet's faces: 3, 5, 6 hits a bet on 2, 3, 5, 6,
      // but 3, 3, 5 doesn't.
      return new Set(dice).size === DICE && dice.every((die) => faces.includes(die));
    default:
      // Repeated faces must appear as often in the throw. A bet on 2, 2, 5 hits 2, 5, 2 but not 2,
      // 5, 5.
      return faces.every((face) => count(face, dice) >= count(face, faces));
  }
}

export const hitsOf = (dice: Dice): number[] => [...BETS].filter(([, bet]) => isHit(bet, dice)).map(([id]) => id);

/** What one bet wins beyond its stake; the negative stake when it loses. */
export function netOf({ betId, coin }: Omit<Bet, 'userId'>, dice: Dice): number {
  // The bet must exist in the table; isValid below is the check for that.
  const bet = BETS.get(betId)!;
  if (!isHit(bet, dice)) return -coin;
  // A stake of 10 on the single 4 wins 30 when the dice show 4, 4, 4, and 10 when one die does.
  return coin * oddsOf(bet) * (bet.kind === 'single' ? count(bet.faces[0]!, dice) : 1);
}

/** An order gives the three dice or one of the names above. */
export const taiXiuRules: RoundRules<Dice> = {
  ranges: bettingRanges,
  bettingSeconds: 20,
  closedSeconds: 0.5,
  pauseSeconds: () => 13,

  draw(random, order) {
    if (order === undefined) return Array.from({ length: DICE }, () => random.pick(FACES));
    // An unknown name gives undefined and any other type false, so both end in the error below.
    // Numbers written as strings are converted first.
    const dice = Array.isArray(order) ? order.map(Number) : typeof order === 'string' && NAMED_THROWS[order];
    if (!dice || !isThrow(dice)) throw new Error(`Tai Xiu has no outcome ${JSON.stringify(order)}`);
    return dice;
  },
  describe: (dice) => dice.join(','),

  isValid: ({ betId }) => BETS.has(betId),
  net: (bets, dice) => bets.reduce((sum, bet) => sum + netOf(bet, dice), 0),
  mostWin({ betId, coin }) {
    const bet = BETS.get(betId)!;
    // The upper bound counts a single as if all dice showed its face: a stake of 10 can win 30.
    return coin * oddsOf(bet) * (bet.kind === 'single' ? DICE : 1);
  },
  simulatedBet: (random) => ({ betId: random.pick(random.pick(FAVOURITES)) }),
};
