/** The minimum bets that have a set of chip pictures of their own. */
export const arrType: readonly number[] = [10, 20, 100, 200, 1000, 5000, 10_000, 50_000, 100_000, 500_000];

/** The chip values that have a picture outside the sets. */
export const ARRAY_BET_USER_OTHER: readonly number[] = [
  10, 20, 50, 100, 200, 500, 1000, 2000, 5000, 10_000, 20_000, 25_000, 50_000, 100_000, 250_000, 500_000, 1_000_000,
  2_500_000, 5_000_000, 10_000_000, 25_000_000, 50_000_000,
];

export const DEFAULT_CHIP = 'BetDefault';

/** The chips that a standing bet is shown with, in minimum bets. */
const CHIP_MULTIPLIERS = [1, 5, 10, 50, 100];

/** The frame of a chip in a room with this minimum bet. The caller falls back to `DEFAULT_CHIP` when it is missing. */
export function chipFrame(value: number, minBet: number): string {
  const isInSet = arrType.includes(minBet) && value >= minBet && value <= minBet * arrType.at(-1)!;
  if (isInSet) return `Bet${minBet}_${value}x`;
  return ARRAY_BET_USER_OTHER.includes(value) ? `Bet${value}x` : DEFAULT_CHIP;
}

/** The index of the last entry of an ascending list that is not above the value; -1 without one. */
export const returnDistanceBet = (list: readonly number[], value: number): number =>
  list.findLastIndex((entry) => entry <= value);

/** Splits a value into entries of an ascending list of positive numbers, largest first. */
export function splitGreedily(list: readonly number[], value: number): number[] {
  const parts: number[] = [];
  for (let left = value, part; (part = list[returnDistanceBet(list, left)]); left -= part) parts.push(part);
  return parts;
}

/** The chip values of a standing bet, rounded to whole minimum bets. Without a positive minimum it is one chip. */
export function splitIntoChips(coin: number, minBet: number): number[] {
  if (!(minBet > 0) || coin < minBet) return [coin];
  return splitGreedily(CHIP_MULTIPLIERS, Math.round(coin / minBet)).map((times) => times * minBet);
}
