import { boardFromTexts } from '../../../src/rules/slots/board.ts';
import type { Outcome, SlotCase } from './SlotRules.ts';

/** The spin starts no feature. */
export const isPlain = ({ jackpot, freeSpins, bonus }: Outcome): boolean => !jackpot && freeSpins === 0 && !bonus;

/** A plain spin that wins at least `from` stakes and fewer than `below`. */
export const winning = (from: number, below: number): SlotCase => ({
  fits: (outcome, ratio) => isPlain(outcome) && ratio >= from && ratio < below,
});

/** This very board, one text for each reel. */
export const fixed = (...reels: string[]): SlotCase => ({ deal: () => boardFromTexts(reels), fits: () => true });

/** The four sizes of a plain win. The limits are in stakes. */
export const winCases = ({ medium, big }: { medium: number; big: number }): Record<string, SlotCase> => ({
  'no win': winning(0, Number.MIN_VALUE),
  'small win': winning(Number.MIN_VALUE, medium),
  'medium win': winning(medium, big),
  'big win': winning(big, Infinity),
});
