import { gameToShown } from '../../../core/money.ts';
import type { GameCoins } from '../../../core/money.ts';
import { Coin, FormatNumber } from '../../../core/utilities/coins.ts';
import { exchangeSort } from '../../../rules/exchangeSort.ts';

/** "1.500" for 1500 server coins at a rate of 1. Part of a shown coin is left out. */
export const coinText = (coin: GameCoins, separator?: string): string => Coin(Math.trunc(gameToShown(coin)), separator);

/** "1K5" for 1500 server coins at a rate of 1. */
export const shortCoinText = (coin: GameCoins): string => FormatNumber(gameToShown(coin));

/** Sorts users in place, the richest first. */
export const sortByCoin = <U extends { coin: number }>(users: U[]): U[] => exchangeSort(users, ({ coin }) => coin);
