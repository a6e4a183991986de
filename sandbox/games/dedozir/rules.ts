/*
 * Decides what a spin deals and what it is worth. `deal` makes a raw board, `read` turns it into
 * an outcome without touching the player, and `extras` then updates the player's meter and names
 * what else is sent. The player's `offer` switches all three between paid and free spins: it
 * changes the hero chance, turns heroes wild and keeps the meter still. `cases` describes outcomes
 * that can be ordered by name, by a fixed board or by a test on the outcome.
 */
import { dedOzirWire } from '../../../src/net/protocol/dedOzir.ts';
import { GameId } from '../../../src/net/protocol/gameIds.ts';
import type { SentBy } from '../../../src/net/protocol/slots.ts';
import { boardToTexts, findSymbol } from '../../../src/rules/slots/board.ts';
import type { Board } from '../../../src/rules/slots/board.ts';
import { FREE_SPIN_OFFERS, LIST_HERO_ID, offerOf, wildHeroCells } from '../../../src/rules/slots/heroes.ts';
import { lineWins } from '../../../src/rules/slots/lineWins.ts';
import { fixed, winCases } from '../../gameServer/slots/cases.ts';
import type { Outcome, SlotPlayer, SlotRules } from '../../gameServer/slots/SlotRules.ts';
import type { Random } from '../../Random.ts';
import { LINES } from './lines.ts';
import { CHANCE, FREE_HERO_CHANCE, HERO_SHARE, LEVELS, METER_POINTS, PAYS, WIN_LIMITS } from './tuning.ts';

const [WILD, PHUC, JACKPOT] = [1, 2, 100];
const REELS = [0, 1, 2, 3, 4];
/** Card ranks come twice as often as boat, helmet and sword. */
const FILLERS = [6, 7, 8, 9, 9, 10, 10, 11, 11, 12, 12, 13, 13, 14, 14];
/**
 * Heights 1 and 2 come up two times in five each, a full reel of heroes once in five.
 */
const STACK_HEIGHTS = [1, 1, 2, 2, 3];

export interface DedOzirPlayer extends SlotPlayer {
  /** The chosen offer of the running free spins. */
  offer?: number;
}

export interface HeroOutcome extends Outcome {
  /** In free spins: the board before the heroes turned wild. */
  dealt?: Board;
}

/**
 * Fills three rows, then may lay a stack of one hero over them. The hero is picked once for the
 * whole stack, and `top` keeps it on the reel: a height of 2 can start at row 0 or 1, a height of
 * 3 only at 0. Offers count from 1, hence `offer - 1`.
 */
function dealReel(random: Random, reel: number, offer?: number): number[] {
  const symbols = [random.pick(FILLERS), random.pick(FILLERS), random.pick(FILLERS)];
  if (random.chance(offer ? FREE_HERO_CHANCE[offer - 1]! : CHANCE.heroes)) {
    const height = random.pick(STACK_HEIGHTS);
    const top = random.between(0, symbols.length - height);
    symbols.fill(random.pick(LIST_HERO_ID), top, top + height);
  }
  // Reels of free spins get no wild, luck or jackpot symbol; their wilds come from heroes in
  // `withWildHeroes`.
  if (offer) return symbols;
  const put = (symbol: number, chance: number): void => {
    if (random.chance(chance)) symbols[random.between(0, 2)] = symbol;
  };
  // The first reel gets no wild. Each call may overwrite an earlier symbol, so the jackpot, put
  // last, is never covered. A reel holds at most one of each, so three of a kind need three reels.
  if (reel > 0) put(WILD, CHANCE.wild);
  put(PHUC, CHANCE.phuc);
  put(JACKPOT, CHANCE.jackpot);
  return symbols;
}

/**
 * Works on a copy, because the dealt board is sent as well.
 */
function withWildHeroes(dealt: Board, offer: number): Board {
  const board = dealt.map((symbols) => [...symbols]);
  for (const { reel, row } of wildHeroCells(dealt, offerOf(offer))) board[reel]![row] = WILD;
  return board;
}

const heroesOn = (board: Board): number => board.flat().filter((symbol) => LIST_HERO_ID.includes(symbol)).length;

export type SentByDedOzir = SentBy<typeof dedOzirWire>;

export const rules: SlotRules<SentByDedOzir, HeroOutcome, DedOzirPlayer> = {
  gameId: GameId.DED_OZIR,
  wire: dedOzirWire,
  jackpots: {
    stakes: [10, 2500, 12_500, 50_000],
    amounts: [5000, 500_000, 2_500_000, 10_000_000],
  },
  bonusPoints: METER_POINTS,

  // `bm` is the whole stake and `ddc` the number of lines. 250 on 25 lines is a level of 10 and
  // passes; 250 on 20 lines gives 12.5 and fails, as does a missing line count.
  isBet: ({ bm, ddc = 0 }) => Number.isInteger(ddc) && ddc >= 1 && ddc <= LINES.length && LEVELS.includes(bm / ddc),

  deal: (random, { offer }) => REELS.map((reel) => dealReel(random, reel, offer)),

  read(dealt, { bm, ddc = 1 }, { offer }) {
    const board = offer ? withWildHeroes(dealt, offer) : dealt;
    return {
      board,
      wins: lineWins(board, { lines: LINES, wild: WILD, pays: PAYS }, ddc, bm / ddc),
      // The choice sets the real count.
      freeSpins: !offer && findSymbol(board, PHUC).length >= 3 ? FREE_SPIN_OFFERS.at(-1)!.spins : 0,
      jackpot: findSymbol(board, JACKPOT).length >= 3,
      ...(offer !== undefined && { dealt }),
    };
  },

  cases: {
    ...winCases(WIN_LIMITS),
    'free spins': { fits: (outcome) => outcome.freeSpins > 0 },
    'free spins with heroes': { fits: ({ freeSpins, board }) => freeSpins > 0 && heroesOn(board) > 0 },
    jackpot: fixed('6,100,7', '8,9,10', '100,11,12', '7,8,6', '9,10,100'),
    'two luck': fixed('6,2,7', '8,9,10', '2,11,12', '7,8,6', '9,10,11'),
    'one hero': fixed('6,3,7', '8,9,10', '13,11,12', '7,8,6', '9,10,11'),
    'hero pair top': fixed('4,4,9', '10,4,11', '12,4,13', '6,7,8', '9,10,14'),
    'hero pair bottom': fixed('9,5,5', '10,5,11', '12,5,13', '6,7,8', '9,10,14'),
    'hero reel': fixed('5,5,5', '10,1,11', '12,5,13', '6,7,8', '9,10,14'),
    'hero six': fixed('3,3,3', '3,3,3', '12,3,13', '6,7,8', '9,10,14'),
    'hero nine': fixed('4,4,4', '4,4,4', '4,4,4', '6,7,8', '9,10,14'),
    'wild heroes': fixed('5,9,10', '5,5,11', '3,4,5', '6,5,8', '9,10,14'),
  },

  extras({ board, dealt, jackpot }, player, { bm }) {
    if (!player.series) delete player.offer;
    if (dealt) return { tro: boardToTexts(dealt) };
    // Never lifts the meter above its limit: at 38 of 40 points, three heroes add 2. With a stake
    // of 250 each point is worth 5 coins, so 10 are added.
    const points = jackpot ? 0 : Math.min(heroesOn(board), METER_POINTS - player.bonusPoints);
    player.bonusPoints += points;
    player.bonusCoins += points * bm * HERO_SHARE;
    return {};
  },
};
