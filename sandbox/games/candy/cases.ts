import type { Candy } from '../../../src/rules/slots/candy/CandyCascadeStep.ts';
import { CandyConstants as C, NO_COLOR } from '../../../src/rules/slots/candy/CandyConstants.ts';
import type { SlotCase } from '../../gameServer/slots/SlotRules.ts';
import type { Random } from '../../Random.ts';
import { quietBoard, randomBoard } from './boards.ts';
import type { CandyOutcome } from './rules.ts';
import { FREE_SPIN_ROUNDS, winLimits } from './tuning.ts';

type Case = SlotCase<CandyOutcome>;

const red = (row: number, column: number, kind = 0): Candy => [row, column, C.COLOR_RED, kind];
const blue = (row: number, column: number, kind: number): Candy => [row, column, C.COLOR_BLUE, kind];
const bomb = (row: number, column: number): Candy => [row, column, NO_COLOR, C.TYPE_COLOR_BOMB];
const redRow = (...columns: number[]): Candy[] => columns.map((column) => red(4, column));

const stripedLine = [red(4, 1, C.TYPE_SOC_NGANG), ...redRow(2, 3)];
const downwards = [red(5, 3), red(6, 3)];

/** Three colour bombs that don't touch. */
export const jackpotCandies = [bomb(2, 2), bomb(4, 4), bomb(6, 6)];

/** Wins neither free spins nor bonus turns. */
const isPlain = ({ freeSpins, cascade }: CandyOutcome): boolean => freeSpins === 0 && !cascade.hasCombination;

const laying = (fits: Case['fits'], ...candies: Candy[]): Case => ({
  deal: (random) => quietBoard(random, candies),
  fits,
});
const match = (...candies: Candy[]): Case => laying(isPlain, ...candies);
/** In a paid spin it also wins bonus turns. */
const combination = (special: Candy, partner: Candy): Case =>
  laying(({ freeSpins }) => freeSpins === 0, special, partner);

const winning = (from: number, below: number, deal?: Case['deal']): Case => ({
  ...(deal && { deal }),
  fits: (outcome, ratio) => isPlain(outcome) && !outcome.jackpot && ratio > 0 && ratio >= from && ratio < below,
});
const fewColors = (random: Random) => randomBoard(random, [], 3);

const twoStripes = combination(red(4, 4, C.TYPE_SOC_NGANG), blue(4, 5, C.TYPE_SOC_DOC));

export const cases: Record<string, Case> = {
  'no win': match(),
  'small win': winning(0, 1),
  'medium win': winning(winLimits.medium, winLimits.big, fewColors),
  'big win': winning(winLimits.big, Infinity, fewColors),
  jackpot: match(...jackpotCandies, ...[0, 1, 2].map((column) => red(8, column))),

  'line of four': match(...redRow(2, 3, 4, 5)),
  'line of five': match(...redRow(2, 3, 4, 5, 6)),
  crossing: match(...redRow(1, 2, 3), ...downwards),
  chain: match(...stripedLine, blue(4, 6, C.TYPE_SOC_DOC), blue(1, 6, C.TYPE_BLOCK)),
  'bomb in a line': match(...stripedLine, bomb(4, 6)),
  'bomb in a crossing': match(...stripedLine, ...downwards, bomb(4, 7)),

  'two stripes': twoStripes,
  'stripe and block': combination(red(4, 4, C.TYPE_SOC_NGANG), blue(4, 5, C.TYPE_BLOCK)),
  'two blocks': combination(red(4, 4, C.TYPE_BLOCK), blue(4, 5, C.TYPE_BLOCK)),
  'bomb and stripe': combination(bomb(4, 4), blue(4, 5, C.TYPE_SOC_DOC)),
  'bomb and block': combination(bomb(4, 4), blue(4, 5, C.TYPE_BLOCK)),
  'two bombs': combination(bomb(1, 1), bomb(1, 2)),
  'late combination': { fits: ({ freeSpins, cascade }) => freeSpins === 0 && cascade.hasCombination },

  'long cascade': { fits: (outcome) => isPlain(outcome) && outcome.cascade.rounds === FREE_SPIN_ROUNDS - 1 },
  'free spins': { fits: ({ freeSpins, cascade }) => freeSpins > 0 && !cascade.hasCombination },
  bonus: twoStripes,
  'bonus and free spins': { ...twoStripes, fits: ({ freeSpins }) => freeSpins > 0 },
};
