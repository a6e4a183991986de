import { jackpotSymbol } from '../framework/reels/SlotCellBase.ts';

/** The symbols by their number. */
export const symbols = {
  wild: 1,
  scatter: 2,
  dragon: 3,
  /** They bring points for the bonus game. */
  beasts: [4, 5, 6, 7, 8] as readonly number[],
  plain: [9, 10, 11, 12] as readonly number[],
  jackpot: jackpotSymbol,
};
