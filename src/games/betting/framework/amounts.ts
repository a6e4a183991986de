import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { Coin, FormatNumber } from '../../../core/utilities/coins.ts';
import { exchangeSort } from '../../../rules/exchangeSort.ts';

/** Server coins in the unit that the player sees. The betting rooms multiply by the rate; the lobby divides. */
export const toShown = (coin: number): number => coin * (PreLoaderConfig.MoneyRate || 1);

/** "1.500" for 1500 server coins at a rate of 1. */
export const coinText = (coin: number): string => Coin(toShown(coin));

/** "1K5" for 1500 server coins at a rate of 1. */
export const shortCoinText = (coin: number): string => FormatNumber(toShown(coin));

/** Sorts users in place, the richest first. */
export const sortByCoin = <U extends { coin: number }>(users: U[]): U[] => exchangeSort(users, ({ coin }) => coin);
