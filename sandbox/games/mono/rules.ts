import { GameId } from '../../../src/net/protocol/gameIds.ts';
import { COLLECTED_NOTES, MonoItemIds, monoWire, NOTE_VALUES } from '../../../src/net/protocol/mono.ts';
import type { Collection, MonoProgress } from '../../../src/net/protocol/mono.ts';
import type { SentBy, FreeSpinRecord } from '../../../src/net/protocol/slots.ts';
import { boardToTexts, findSymbol } from '../../../src/rules/slots/board.ts';
import type { Board } from '../../../src/rules/slots/board.ts';
import { waysWins } from '../../../src/rules/slots/waysWins.ts';
import { isPlain, winning } from '../../gameServer/slots/cases.ts';
import type { Outcome, SlotCase, SlotPlayer, SlotRules } from '../../gameServer/slots/SlotRules.ts';
import type { Random } from '../../Random.ts';
import * as tuning from './tuning.ts';
import { BIG_SYMBOLS, chances, JACKPOT, REELS, ROWS, SCATTER, SYMBOLS_TO_WIN, WILD } from './tuning.ts';

export interface MonoOutcome extends Outcome {
  notes: Board;
  /** The collection with this spin's banknotes. */
  collection: Collection;
  /** With `bonus`: where the wheel will stop. */
  prize?: number;
  /** A free spin has won the number reel. */
  reel: boolean;
}

/** `series.left` counts all that keeps a run open: its picks, its extra spins and a number reel that is due. */
export interface MonoPlayer extends SlotPlayer {
  collection?: Collection;
  prize?: number | undefined;
  card?: number;
  isPicked?: boolean;
  extraSpins?: number;
  isReelDue?: boolean;
}

const { TIEN_TOTAL, BONUS_UTILITY, BONUS_FREESPIN } = MonoItemIds;
const common = Object.entries(tuning.weights).flatMap(([symbol, count]) => Array<number>(count).fill(Number(symbol)));

const noteCoins = (id: number, stake: number): number => (NOTE_VALUES[id - 1]! * stake) / tuning.NOTE_DIVISOR;

export function progressOf(player: MonoPlayer): MonoProgress & { ifs?: FreeSpinRecord & { bm: number } } {
  const { series, collection = {}, extraSpins = 0, card = 0, isReelDue } = player;
  const ifs = series && { ...series, left: series.left - extraSpins - (isReelDue ? 1 : 0) };
  return { col: collection, xs: extraSpins, card, ...(ifs && { ifs }) };
}

function dealReel(random: Random, reel: number, isFree: boolean): number[] {
  const symbols = ROWS.map(() => random.pick(common));
  let open = ROWS;
  if (random.chance(chances.big)) {
    const count = random.between(1, ROWS.length);
    const covered = random.chance(0.5) ? ROWS.slice(0, count) : ROWS.slice(-count);
    const big = random.pick(BIG_SYMBOLS);
    for (const row of covered) symbols[row] = big;
    open = ROWS.filter((row) => !covered.includes(row));
  }
  if (open.length === 0) return symbols;
  if (reel > 0 && random.chance(chances.wild)) symbols[random.pick(open)] = WILD;
  if (random.chance(isFree ? chances.freeScatter : chances.scatter)) symbols[random.pick(open)] = SCATTER;
  if (random.chance(chances.jackpot)) symbols[random.pick(open)] = JACKPOT;
  return symbols;
}

/** Free spins show only the picked card's banknote. */
function dealNotes(random: Random, board: Board, card?: number): Board {
  const chance = card ? chances.freeNote : chances.note;
  const note = (): number => (random.chance(chance) ? (card ?? random.pick(tuning.paidNotes)) : 0);
  return board.map((symbols) => symbols.map((symbol) => (symbol in tuning.pays ? note() : 0)));
}

function collect(before: Collection, notes: number[], stake: number): Collection {
  const after = { ...before };
  for (const id of notes) for (const key of [id, TIEN_TOTAL]) after[key] = (after[key] ?? 0) + noteCoins(id, stake);
  return after;
}

/** The wheel never stops on a kind of which nothing has been collected. */
const dealPrize = (random: Random, collection: Collection): number =>
  random.pick(tuning.wheelPrizes.filter((id) => id > TIEN_TOTAL || collection[id]));

type Stripe = [symbol: number, rows: number[], reels: number[]];

/** Deals ordinary symbols only, and lays the stripes over them. */
const dealWith =
  (...stripes: Stripe[]) =>
  (random: Random): Board =>
    REELS.map((reel) =>
      ROWS.map(
        (row) =>
          stripes.find(([, rows, reels]) => rows.includes(row) && reels.includes(reel))?.[0] ?? random.pick(common),
      ),
    );

const threeScatters = dealWith([SCATTER, [1], [0, 2, 4]]);
const wheel = (...prizes: number[]): SlotCase<MonoOutcome> => ({
  deal: threeScatters,
  fits: ({ prize = 0 }, ratio) => prizes.includes(prize) && ratio === 0,
});

const cases: Record<string, SlotCase<MonoOutcome>> = {
  'no win': { fits: (outcome, ratio) => isPlain(outcome) && ratio === 0 },
  'small win': winning(Number.MIN_VALUE, 3),
  'medium win': { deal: dealWith([6, [1], REELS]), ...winning(5, 15) },
  'big win': { deal: dealWith([3, ROWS, [0, 1, 2]]), ...winning(15, Infinity) },
  jackpot: { deal: dealWith([JACKPOT, [1], [1, 2, 3]]), fits: ({ jackpot }) => jackpot },
  'big symbols': {
    deal: dealWith([3, ROWS, [0]], [4, [0, 1], [1]], [5, [1, 2, 3], [2]], [3, [3], [3]], [5, ROWS, [4]]),
    fits: () => true,
  },
  banknotes: {
    fits: (outcome, ratio) => isPlain(outcome) && ratio === 0 && outcome.notes.flat().filter(Boolean).length > 3,
  },
  'wheel money': wheel(...COLLECTED_NOTES),
  'wheel total': wheel(TIEN_TOTAL),
  'wheel hands': wheel(BONUS_UTILITY),
  'wheel free spins': wheel(BONUS_FREESPIN),
  'extra reel': { deal: threeScatters, fits: ({ reel }) => reel },
  'highest stake run': { deal: dealWith([SCATTER, [1], [0, 1, 3, 4]]), fits: ({ freeSpins }) => freeSpins > 1 },
};

export type SentByMono = SentBy<typeof monoWire>;

export const rules: SlotRules<SentByMono, MonoOutcome, MonoPlayer> = {
  gameId: GameId.MONO,
  wire: monoWire,
  jackpots: { stakes: [20, 1000, 10_000, 50_000], amounts: [4000, 100_000, 1_000_000, 5_000_000] },
  isBet: ({ bm }) => tuning.stakes.includes(bm),
  deal: (random, { series }) => REELS.map((reel) => dealReel(random, reel, series !== undefined)),
  cases,

  read(board, { bm }, { series, card, collection = {} }, random) {
    const notes = dealNotes(random, board, series && card);
    const landed = notes.flat().filter(Boolean);
    const scatters = findSymbol(board, SCATTER).length;
    const plain = {
      board,
      notes,
      wins: waysWins(board, { wild: WILD, scatter: SCATTER, pays: tuning.pays }, bm / tuning.BASE_STAKE),
      jackpot: findSymbol(board, JACKPOT).length >= SYMBOLS_TO_WIN,
    };
    if (series) {
      const reel = scatters >= SYMBOLS_TO_WIN;
      const cash = landed.reduce((sum, id) => sum + noteCoins(id, bm), 0);
      return { ...plain, cash, collection, reel, freeSpins: reel ? 1 : 0 };
    }
    const paid = { ...plain, collection: collect(collection, landed, bm), reel: false, freeSpins: 0 };
    if (bm === tuning.HIGHEST_STAKE && scatters >= tuning.SCATTERS_FOR_RUN) {
      return { ...paid, freeSpins: tuning.PICKS + tuning.HEAD_START.spins };
    }
    return scatters >= SYMBOLS_TO_WIN ? { ...paid, bonus: true, prize: dealPrize(random, paid.collection) } : paid;
  },

  extras({ notes, collection, prize, reel }, player) {
    if (player.series?.start)
      Object.assign(player, { card: tuning.HEAD_START.card, extraSpins: tuning.HEAD_START.spins });
    else if (player.extraSpins) player.extraSpins--;
    Object.assign(player, { collection, prize, isReelDue: reel, isPicked: false });
    return { mn: boardToTexts(notes), ...progressOf(player) };
  },
};
