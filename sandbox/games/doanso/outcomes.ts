import type { Bet } from '../../../src/net/protocol/betting.ts';
import { isNumber, isPickKind, netResult, NUMBERS } from '../../../src/rules/betting/doanso.ts';
import { totalOf } from '../../gameServer/betting/Round.ts';
import type { Random } from '../../Random.ts';

export const BALLS = 27;
export const ALL_NUMBERS = Array.from({ length: NUMBERS }, (_, number) => number);
/** From how many times the stakes a net win is a normal one, and a big one. */
export const WIN_SIZES = { normal: 3, big: 10 };

type Outcome = (random: Random, bets: readonly Bet[]) => number[];

const pickMany = (random: Random, count: number, pool: readonly number[]): number[] =>
  Array.from({ length: count }, () => random.pick(pool));

/** Every ball is drawn from all hundred numbers. */
export const fairDraw = (random: Random): number[] => pickMany(random, BALLS, ALL_NUMBERS);

const pickedNumbers = (bets: readonly Bet[]): number[] => [
  ...new Set(bets.filter(({ betId }) => isPickKind(betId)).flatMap(({ numbers = [] }) => numbers)),
];

/** A whole draw that holds `wanted`, and otherwise only numbers that the players haven't picked. */
function drawWith(random: Random, bets: readonly Bet[], wanted: readonly number[]): number[] {
  const picked = pickedNumbers(bets);
  const free = ALL_NUMBERS.filter((number) => !picked.includes(number));
  const [special, ...others] = pickMany(random, BALLS, free.length > 0 ? free : ALL_NUMBERS);
  return [...random.shuffle([...wanted, ...others].slice(0, BALLS - 1)), special!];
}

const withSpecial = (drawn: readonly number[], special: number): number[] => drawn.with(-1, special);

/** The draw with each special number, from the worst for the players to the best. */
const bySpecial = (random: Random, bets: readonly Bet[], drawn: readonly number[]): number[][] =>
  random
    .shuffle(ALL_NUMBERS)
    .map((special) => withSpecial(drawn, special))
    .sort((a, b) => netResult(bets, a) - netResult(bets, b));

const repeating = (random: Random, bets: readonly Bet[], times: number): number[] =>
  drawWith(random, bets, Array<number>(times).fill(pickedNumbers(bets)[0] ?? 0));

const allMine: Outcome = (random, bets) => bySpecial(random, bets, drawWith(random, bets, pickedNumbers(bets))).at(-1)!;

/** A net win of `from` up to `below` times the stakes, as far as the bets allow one. */
const winOf =
  (from: number, below: number): Outcome =>
  (random, bets) => {
    const fits = (drawn: number[]): boolean => {
      const times = netResult(bets, drawn) / totalOf(bets);
      return times > 0 && times >= from && times < below;
    };
    const candidates = Array.from({ length: BALLS }, (_, times) => repeating(random, bets, times));
    return [...candidates, ...bySpecial(random, bets, candidates[0]!)].find(fits) ?? allMine(random, bets);
  };

/** The table itself acts on the last three names. */
const NAMED: Record<string, Outcome> = {
  short: () => [5, 17, 17, 42],
  repeat: (random, bets) => repeating(random, bets, 3),
  allMine,
  special: (random, bets) => bySpecial(random, bets, drawWith(random, bets, [])).at(-1)!,
  zero: (random) => withSpecial(fairDraw(random), 0),
  lose: (random, bets) => bySpecial(random, bets, drawWith(random, bets, []))[0]!,
  smallWin: winOf(0, WIN_SIZES.normal),
  normalWin: winOf(WIN_SIZES.normal, WIN_SIZES.big),
  bigWin: winOf(WIN_SIZES.big, Infinity),
  crowdedRow: (random) => drawWith(random, [], pickMany(random, 12, ALL_NUMBERS.slice(30, 40))),
  endType1: fairDraw,
  cancel: fairDraw,
  combo: allMine,
};

/** An order is one of the names above, or the list of numbers itself. */
export function drawOrdered(random: Random, order: unknown, bets: readonly Bet[]): number[] {
  if (typeof order === 'string' && Object.hasOwn(NAMED, order)) return NAMED[order]!(random, bets);
  const drawn = Array.isArray(order) ? order.map(Number) : [];
  if (drawn.length === 0 || !drawn.every(isNumber)) throw new Error(`Doan So has no outcome ${JSON.stringify(order)}`);
  return drawn;
}
