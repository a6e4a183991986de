import { LINES as dedOzirLines } from '../sandbox/games/dedozir/lines.ts';
import { PAYS as dedOzirPays } from '../sandbox/games/dedozir/tuning.ts';
import { pays as diamondPays } from '../sandbox/games/diamond/tuning.ts';
import * as goldenFang from '../sandbox/games/goldenfang/rules.ts';
import { pays as indianPays } from '../sandbox/games/indian/pays.ts';
import { lines as luckyDragonsLines } from '../sandbox/games/luckydragons/lines.ts';
import { pays as luckyDragonsPays } from '../sandbox/games/luckydragons/rules.ts';
import { BASE_STAKE, pays as monoPays } from '../sandbox/games/mono/tuning.ts';
import { linePay } from '../sandbox/games/super777/linePay.ts';
import { lines as super777Lines } from '../sandbox/games/super777/tuning.ts';
import { lines as thanTaiLines } from '../sandbox/games/thantai/lines.ts';
import { pays as thanTaiPays } from '../sandbox/games/thantai/pays.ts';
import * as v88 from '../sandbox/games/v88/rules.ts';
import type { DiamondGameBoard } from '../src/games/slots/diamond/DiamondGameBoard.ts';
import type { SlotBoardBase } from '../src/games/slots/framework/SlotBoardBase.ts';
import type { Board } from '../src/rules/slots/board.ts';
import type { Payline } from '../src/rules/slots/lineWins.ts';

/** A win that the guide promises for a board. */
export interface PromisedWin {
  coins: number;
  /** The number of its ways, or its line. */
  count: number;
}

const [WILD, SCATTER] = [1, 2];

/** By symbol, the pays for 1, 2, 3 … equal ones. */
type PayTable = Readonly<Record<number, readonly number[]>>;

export interface SlotGuide {
  /** The labels of the texts that tell one win. */
  result: string[];
  /** They tell its `count` before its coins. */
  tellsCount?: boolean;
  promise(board: Board, bet: SlotBoardBase): PromisedWin[];
}

/** "Equal symbols on neighbouring reels from the left pay in any row." Scatters pay on any reels. */
function ways(board: Board, pays: PayTable, coins: number, wilds = [WILD]): PromisedWin[] {
  return Object.entries(pays).flatMap(([key, values]) => {
    const isEqual = (shown: number, reel: number): boolean =>
      shown === Number(key) || (reel > 0 && wilds.includes(shown));
    const found = board.map((symbols, reel) => symbols.filter((shown) => isEqual(shown, reel)).length);
    const counted = Number(key) === SCATTER ? found.filter(Boolean) : found.slice(0, [...found, 0].indexOf(0));
    const count = counted.reduce((product, cells) => product * cells, 1);
    const value = values[counted.length - 1] ?? 0;
    return value > 0 ? [{ coins: value * count * coins, count }] : [];
  });
}

/** "Equal symbols from the left on a line pay." Of several wins on a line the best one counts. */
const onLines =
  (lines: readonly Payline[], pays: PayTable) =>
  (board: Board, { totalRowBet, betCoin }: SlotBoardBase): PromisedWin[] =>
    lines.slice(0, totalRowBet).flatMap((line, index) => {
      const shown = line.map((row, reel) => board[reel]![row - 1]!);
      const values = Object.entries(pays).map(([symbol, table]) => {
        const end = shown.findIndex((other) => other !== Number(symbol) && other !== WILD);
        return table[(end < 0 ? shown.length : end) - 1] ?? 0;
      });
      const best = Math.max(...values);
      return best > 0 ? [{ coins: best * betCoin, count: index + 1 }] : [];
    });

/** "WILD may slide over its whole reel and multiply the win." */
function diamondWins(board: Board, bet: SlotBoardBase): PromisedWin[] {
  const { fillUpColumn, RateWild } = bet as DiamondGameBoard;
  const filled = board.map((symbols, reel) => (fillUpColumn.includes(reel) ? symbols.map(() => WILD) : symbols));
  return ways(filled, diamondPays, bet.betCoin * Math.max(1, RateWild));
}

/** "All rows count on the chosen columns, on the others only the middle one." */
function indianWins(board: Board, bet: SlotBoardBase): PromisedWin[] {
  const counted = board.map((symbols, reel) => (reel < bet.totalRowBet ? symbols : [symbols[1]!]));
  const pays = Object.fromEntries(Object.entries(indianPays).map(([symbol, values]) => [symbol, [0, 0, ...values]]));
  return ways(counted, pays, bet.betCoin, [1, 2, 3]);
}

function super777Wins(board: Board, bet: SlotBoardBase): PromisedWin[] {
  return super777Lines.slice(0, bet.totalRowBet).flatMap((rows, index) => {
    const win = linePay(rows.map((row, reel) => board[reel]![row - 1]!));
    return win ? [{ coins: win.pay * bet.betCoin, count: index + 1 }] : [];
  });
}

/** By their folders. */
export const slotGuides: Record<string, SlotGuide> = {
  dedozir: { result: ['txtCoinLineWin'], tellsCount: true, promise: onLines(dedOzirLines, dedOzirPays) },
  diamond: { result: ['txtWay', 'txtResultCoin'], tellsCount: true, promise: diamondWins },
  goldenfang: {
    result: ['txtLineWin', 'txtCoinLineWin'],
    tellsCount: true,
    promise: (board, bet) => ways(board, goldenFang.pays, goldenFang.coinsPerPay(bet.spinRequest)),
  },
  indian: { result: ['txtLineWin'], promise: indianWins },
  luckydragons: { result: ['wonLine'], promise: onLines(luckyDragonsLines, luckyDragonsPays) },
  mono: { result: ['itemResult'], promise: (board, bet) => ways(board, monoPays, bet.betMoney / BASE_STAKE) },
  super777: { result: ['txtResultCoin'], promise: super777Wins },
  // It tells all lines together, and only their sum.
  thantai: { result: [], promise: onLines(thanTaiLines, thanTaiPays) },
  v88: {
    result: ['txtWays', 'txtWaysCoin'],
    tellsCount: true,
    promise: (board, bet) => ways(board, v88.PAYS, v88.coinsPerPay(bet.spinRequest)),
  },
};
