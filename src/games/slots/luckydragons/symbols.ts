import { jackpotSymbol } from '../framework/reels/SlotCellBase.ts';

/** The five beasts. They bring points for the bonus game. */
export const LIST_THAN_THU_ID: readonly number[] = [4, 5, 6, 7, 8];

/** The other symbols by their number. */
export const symbols = {
  wild: 1,
  scatter: 2,
  dragon: 3,
  plain: [9, 10, 11, 12] as readonly number[],
  jackpot: jackpotSymbol,
};
