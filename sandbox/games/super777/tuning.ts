import { BLUE_SEVEN, BONUS, CHERRY, JACKPOT, RED_SEVEN, SCATTER, SHIP } from '../../../src/rules/slots/super777.ts';

export const [TRIPLE_BAR, DOUBLE_BAR, SINGLE_BAR] = [6, 7, 8];

/** Coins for one line. */
export const levels = [10, 50, 100, 500, 1000, 5000];

export const lines = [
  [2, 2, 2],
  [1, 1, 1],
  [3, 3, 3],
  [1, 2, 3],
  [3, 2, 1],
];

/** How often each symbol is among a hundred. */
export const weights: Record<number, number> = {
  [SHIP]: 4,
  [SCATTER]: 10,
  [CHERRY]: 8,
  [RED_SEVEN]: 9,
  [BLUE_SEVEN]: 11,
  [TRIPLE_BAR]: 13,
  [DOUBLE_BAR]: 15,
  [SINGLE_BAR]: 18,
  [BONUS]: 10,
  [JACKPOT]: 2,
};

/** The chances that a reel stops on three symbols, and that the middle reel stops on three ships. */
export const chances = { fullReel: 0.025, bigShip: 0.002 };

/** Coins for each coin bet on the line. */
export const pays = {
  three: {
    [SHIP]: 500,
    [RED_SEVEN]: 150,
    [BLUE_SEVEN]: 100,
    [TRIPLE_BAR]: 60,
    [CHERRY]: 50,
    [DOUBLE_BAR]: 40,
    [SINGLE_BAR]: 30,
  } as Record<number, number>,
  mixedBars: 10,
  /** Two cherries, two ships, or one of each. */
  pair: 8,
  cherry: 2,
  ship: 2,
};

export const FREE_SPINS = 8;
export const MORE_FREE_SPINS = 5;

/** What three red, violet, green or pink gems pay, in stakes. */
export const gemRates = [30, 15, 10, 5];
