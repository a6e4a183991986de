import { exchangeSort } from '../exchangeSort.ts';

/** Sorts wins in place, the largest first. */
export const sortByWin = <Win extends { wcoin: number }>(wins: Win[]): Win[] =>
  exchangeSort(wins, ({ wcoin }) => wcoin);
