/*
 * Spins three reels of three symbols and values each line that was bet on. The stake is the bet
 * times the number of lines. For the win, deal gets the reels as texts such as "5,6,5", and
 * valueOf reads a line's symbols from them and looks up what they pay. The sum of these values
 * counts bets on a single line, not whole stakes.
 */
import { GameId } from '../../../src/net/protocol/gameIds.ts';
import { JACKPOT_LINE, MiniSlotEvents, MiniSlotRequests } from '../../../src/net/protocol/miniGames.ts';
import type { BodyOf, WrittenBodyOf } from '../../../src/net/protocol/miniGames.ts';
import {
  ItemScroll,
  JACKPOT_PATTERN,
  lineById,
  matches,
  symbolsOn,
  winTypeOf,
} from '../../../src/rules/mini/slotLines.ts';
import type { WinType } from '../../../src/rules/mini/slotLines.ts';
import { ImpossibleOrder, Refused } from '../../gameServer/Game.ts';
import type { Game } from '../../gameServer/Game.ts';
import { SpinTable } from '../../gameServer/mini/SpinTable.ts';
import type { SpinRules } from '../../gameServer/mini/SpinTable.ts';
import type { Random } from '../../Random.ts';

/** With the weights below these pay back 94.4 %. The app tells the types apart by them, so they must all differ. */
export const LINE_WIN: Record<WinType, number> = {
  WinType1: 200,
  WinType2: 50,
  WinType3: 25,
  WinType4: 10,
  WinType5: 6,
  WinType6: 3,
  WinType7: 2,
  WinType8: 1,
};

const WEIGHTS: Record<keyof typeof ItemScroll, number> = {
  itemWild: 1,
  itemK: 2,
  itemQ: 3,
  itemJ: 4,
  item10: 6,
  item9: 8,
};
/**
 * Each symbol stands here as often as its weight, 24 entries in all, so a plain pick is already
 * weighted: the wild has 1 chance in 24, item9 has 8.
 */
const STRIP = Object.entries(WEIGHTS).flatMap(([name, weight]) =>
  Array<number>(weight).fill(ItemScroll[name as keyof typeof ItemScroll]),
);

/** These symbols on the middle row, which is line 2, among symbols that win nothing. */
function middleRow(first: number, second: number, third: number): string[] {
  // Both fillers differ from each other and from the first two symbols, so a line that leaves the
  // middle row on reel one or two starts with two different symbols. For example, middleRow(2, 1,
  // 2) gives "3,2,3", "4,1,4" and "4,2,4". The first two arguments may use up only one of 2, 3 and
  // 4, or there is no second filler left.
  const [left, middle] = [2, 3, 4].filter((id) => id !== first && id !== second);
  return [`${left},${first},${left}`, `${middle},${second},${middle}`, `${middle},${third},${middle}`];
}

/** The outcomes that can be ordered by name, beside any three reel texts. */
const NAMED_REELS: Record<string, string[]> = {
  nothing: ['2,3,4', '5,6,5', '4,2,3'],
  type1: middleRow(2, 2, 2),
  type2: middleRow(3, 3, 3),
  type3: middleRow(4, 4, 4),
  type4: middleRow(6, 6, 6),
  type5: middleRow(5, 5, 5),
  type6: middleRow(6, 1, 5),
  type7: middleRow(6, 6, 4),
  type8: middleRow(5, 5, 4),
  kWildK: middleRow(2, 1, 2),
  jackpot: middleRow(1, 1, 1),
  manyLines: ['5,5,6', '5,5,6', '5,3,6'],
};

function dealReels(random: Random, order: unknown): string[] {
  const reel = (): string => Array.from({ length: 3 }, () => random.pick(STRIP)).join();
  if (order === undefined) return [reel(), reel(), reel()];
  const reels = (Array.isArray(order) ? order : NAMED_REELS[order as string]) as string[] | undefined;
  if (reels?.length === 3) return reels;
  throw new ImpossibleOrder(`No such outcome; order three reel texts or one of ${Object.keys(NAMED_REELS).join(', ')}`);
}

function valueOf(lineId: number, turnResult: string[]): number {
  const symbols = symbolsOn(lineById(lineId)!, turnResult);
  // Tested before the win types, because a jackpot line is reported by a mark of its own and not
  // by a value from LINE_WIN.
  if (matches(JACKPOT_PATTERN, symbols)) return JACKPOT_LINE;
  const type = winTypeOf(symbols);
  return type ? LINE_WIN[type] : 0;
}

export const slotRules: SpinRules<BodyOf<typeof MiniSlotRequests.spin>, WrittenBodyOf<typeof MiniSlotEvents.result>> = {
  request: MiniSlotRequests.spin,
  result: MiniSlotEvents.result,
  stakeOf({ bet, listLineBet }) {
    if (listLineBet.length === 0) throw new Refused('Choose at least one line');
    // deal values each id it is given, so a line named twice would also be paid twice.
    if (new Set(listLineBet).size < listLineBet.length) throw new Refused('A line can be bet only once');
    return bet * listLineBet.length;
  },
  // If listResult is [0, 200, 1], the second and third line have won and times is 201. A line
  // counts as won when its value isn't 0, which lets a negative mark through, while Math.max keeps
  // such a mark from lowering the sum.
  deal({ listLineBet }, random, order) {
    const turnResult = dealReels(random, order);
    const listResult = listLineBet.map((id) => valueOf(id, turnResult));
    const listWinLine = listLineBet.filter((_, index) => listResult[index] !== 0);
    return {
      shown: { turnResult, listLineBet, listResult, listWinLine },
      times: listResult.reduce((sum, value) => sum + Math.max(0, value), 0),
      isJackpot: listResult.includes(JACKPOT_LINE),
    };
  },
};

export const miniSlot: Game = {
  id: GameId.MINI_SLOT,
  shared: true,
  countsShownCoins: true,
  open: (room) => new SpinTable(room, slotRules),
};
