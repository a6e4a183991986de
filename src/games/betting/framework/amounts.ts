import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { Coin, FormatNumber } from '../../../core/utilities/coins.ts';

/** Server coins in the unit that the player sees. The betting rooms multiply by the rate; the lobby divides. */
export const toShown = (coin: number): number => coin * (PreLoaderConfig.MoneyRate || 1);

/** "1.500" for 1500 server coins at a rate of 1. */
export const coinText = (coin: number): string => Coin(toShown(coin));

/** "1K5" for 1500 server coins at a rate of 1. */
export const shortCoinText = (coin: number): string => FormatNumber(toShown(coin));

/** Richest first, in place. Users with equal coins may change places, as the rooms' lists have always done. */
export function sortByCoin<U>(users: U[], coinOf: (user: U) => number): U[] {
  for (let i = 0; i < users.length; i++) {
    for (let j = i + 1; j < users.length; j++) {
      if (coinOf(users[j]!) > coinOf(users[i]!)) [users[i], users[j]] = [users[j]!, users[i]!];
    }
  }
  return users;
}
