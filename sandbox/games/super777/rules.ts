import { GameId } from '../../../src/net/protocol/gameIds.ts';
import { super777Wire } from '../../../src/net/protocol/super777.ts';
import type { SentBy } from '../../../src/net/protocol/slots.ts';
import type { Board } from '../../../src/rules/slots/board.ts';
import { BLANK, BONUS, JACKPOT, SCATTER, SHIP, symbolsOnLine, triggers } from '../../../src/rules/slots/super777.ts';
import { fixed, isPlain, winning } from '../../gameServer/slots/cases.ts';
import type { SlotCase, SlotRules } from '../../gameServer/slots/SlotRules.ts';
import type { Random } from '../../Random.ts';
import { linePay } from './linePay.ts';
import { chances, FREE_SPINS, levels, lines, MORE_FREE_SPINS, weights } from './tuning.ts';

const MIDDLE_REEL = 1;
const strip = Object.entries(weights).flatMap(([symbol, count]) => Array<number>(count).fill(Number(symbol)));

function dealReel(random: Random, reel: number): number[] {
  const symbol = (): number => random.pick(strip);
  if (reel === MIDDLE_REEL && random.chance(chances.bigShip)) return [SHIP, SHIP, SHIP];
  if (random.chance(chances.fullReel)) return [symbol(), symbol(), symbol()];
  return random.chance(0.5) ? [symbol(), BLANK, symbol()] : [BLANK, symbol(), BLANK];
}

const freeSpins = fixed('2,0,5', '0,2,0', '7,0,2');

const cases: Record<string, SlotCase> = {
  'no win': { fits: (outcome, ratio) => isPlain(outcome) && ratio === 0 },
  'small win': winning(Number.MIN_VALUE, 3),
  'medium win': winning(5, 15),
  'big win': fixed('0,4,0', '0,4,0', '0,4,0'),
  jackpot: fixed('0,100,0', '100,0,6', '0,100,0'),
  'free spins': freeSpins,
  'more free spins': freeSpins,

  bonus: fixed('9,0,6', '0,9,0', '5,0,9'),
  'bonus and free spins': fixed('9,0,2', '2,0,9', '9,0,2'),
  'big win and bonus': fixed('9,4,6', '5,4,9', '9,4,7'),
  'near miss': fixed('0,4,0', '0,4,0', '4,0,8'),
  'full reel': fixed('0,7,0', '5,3,8', '6,0,4'),
  'big ship': fixed('0,7,0', '1,1,1', '5,0,8'),
  'two lines': fixed('6,3,5', '8,0,4', '7,0,9'),
};

export type SentBySuper777 = SentBy<typeof super777Wire>;

export const rules: SlotRules<SentBySuper777> = {
  gameId: GameId.SUPER_777,
  wire: super777Wire,
  jackpots: {
    stakes: [50, 500, 2500, 25_000],
    amounts: [10_000, 100_000, 500_000, 5_000_000],
  },
  isBet: ({ bm, ddc = 0 }) => lines[ddc - 1] !== undefined && levels.includes(bm / ddc),
  deal: (random): Board => [0, 1, 2].map((reel) => dealReel(random, reel)),
  cases,

  read(board, { bm, ddc = 1 }, { series }) {
    const wins = lines.slice(0, ddc).flatMap((line, index) => {
      const win = linePay(symbolsOnLine(board, line));
      return win ? [{ id: index + 1, sbid: win.symbol, wcoin: (win.pay * bm) / ddc }] : [];
    });
    const spinsToWin = series ? MORE_FREE_SPINS : FREE_SPINS;
    return {
      board,
      wins,
      freeSpins: triggers(board, SCATTER) ? spinsToWin : 0,
      jackpot: triggers(board, JACKPOT),
      bonus: triggers(board, BONUS),
    };
  },
};
