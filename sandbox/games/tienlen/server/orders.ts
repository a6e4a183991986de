import { TienLenWinType as Win } from '../../../../src/net/protocol/tienlen/constants.ts';
import { beats } from '../../../../src/rules/cards/tienlen/judge.ts';
import { ascending, DECK_SIZE, HAND_SIZE, without } from '../../../../src/rules/cards/tienlen/shapes.ts';
import type { Cards } from '../../../../src/rules/cards/tienlen/shapes.ts';
import type { Random } from '../../../Random.ts';

/** A hand that a test orders with `portal.outcomes.order('444', …)`, as this record or by a name of `NAMED`. */
export interface HandOrder {
  /** Cards by seat number. A seat without any is dealt from the rest of the deck. */
  hands?: Record<number, Cards | undefined>;
  /** Tops the given hands up to thirteen cards. */
  fill?: boolean;
  first?: number;
  mustContain?: number;
  /** Seats that are out of the first round from its start. */
  passed?: number[];
  /** What simulated players do first; no cards is a pass. */
  plays?: { seat: number; cards: Cards }[];
  /** Replaces the result's types. */
  result?: { winType: number; loseType: number; payer?: number };
  /** The winner gets the jackpot whatever the table's bet. */
  jackpot?: boolean;
  /** The real players reach a new level. */
  levelUp?: boolean;
}

/** The first real player's seat, and those who move after and before them. */
export interface Around {
  me: number;
  next: number;
  previous: number;
  others: number[];
}

type Recipe = (seats: Around) => HandOrder;

const ACES = [44, 45];

const iGoOut =
  (cards: Cards, more: HandOrder = {}): Recipe =>
  ({ me }) => ({ hands: { [me]: cards }, first: me, ...more });

const nextGoesOut = (cards: Cards, { next }: Around, more: HandOrder = {}): HandOrder => ({
  hands: { [next]: cards },
  first: next,
  ...more,
});

const iPayForAll =
  (cards: Cards, winType: number, loseType: number): Recipe =>
  (seats) =>
    nextGoesOut(cards, seats, { result: { winType, loseType, payer: seats.me } });

const PLAIN = { result: { winType: Win.WIN, loseType: Win.LOSE } };

const INSTANT_HANDS: Record<number, Cards> = {
  [Win.FOUR_TWOS]: [0, 5, 10, 15, 21, 26, 32, 37, 42, 48, 49, 50, 51],
  [Win.SIX_PAIRS]: [0, 1, 8, 9, 16, 17, 24, 25, 32, 33, 40, 41, 48],
  [Win.FOUR_TRIPLES]: [0, 1, 2, 8, 9, 10, 16, 17, 18, 24, 25, 26, 48],
  [Win.TWELVE_SAME_SUIT]: [3, 4, 7, 11, 15, 19, 23, 27, 31, 35, 39, 43, 51],
  [Win.FIVE_PAIR_RUN]: [0, 1, 4, 5, 8, 9, 12, 13, 16, 17, 30, 40, 48],
  [Win.SIX_PAIR_RUN]: [0, 1, 4, 5, 8, 9, 12, 13, 16, 17, 20, 21, 48],
  [Win.DRAGON_STRAIGHT]: [0, 5, 10, 15, 16, 21, 26, 31, 32, 37, 42, 47, 48],
};

const VICTIMS: Record<string, Cards> = {
  two: [48],
  twos: [48, 49],
  threePairs: [0, 1, 4, 5, 8, 9],
  fourPairs: [0, 1, 4, 5, 8, 9, 12, 13],
  fourKind: [0, 1, 2, 3],
};
const BOMBS: Record<string, Cards> = {
  threePairs: [20, 21, 24, 25, 28, 29],
  fourPairs: [20, 21, 24, 25, 28, 29, 32, 33],
  fourKind: [36, 37, 38, 39],
};

const chop = (victim: number, chopped: Cards, bomber: number, bomb: Cards): HandOrder => ({
  hands: { [victim]: chopped, [bomber]: bomb },
  fill: true,
  first: victim,
  plays: [
    { seat: victim, cards: chopped },
    { seat: bomber, cards: bomb },
  ],
});

/** "chop-fourKind-two" is my bomb on another's two, "chopped-fourKind-two" another's bomb on mine. */
const CHOPS = Object.entries(BOMBS).flatMap(([bombName, bomb]) =>
  Object.entries(VICTIMS)
    .filter(([, chopped]) => beats(bomb, chopped))
    .flatMap(([name, chopped]): [string, Recipe][] => [
      [`chop-${bombName}-${name}`, ({ me, previous }) => chop(previous, chopped, me, bomb)],
      [`chopped-${bombName}-${name}`, ({ me, next }) => chop(me, chopped, next, bomb)],
    ]),
);

export const NAMED: Record<string, Recipe | undefined> = {
  quickWin: iGoOut(ACES, PLAIN),
  quickLose: (seats) => nextGoesOut(ACES, seats, PLAIN),
  firstCard: iGoOut([0], { fill: true, mustContain: 0 }),
  leadAgain: ({ me, others }) => ({ first: me, passed: others }),
  levelUp: iGoOut(ACES, { ...PLAIN, levelUp: true }),
  jackpotMe: iGoOut(INSTANT_HANDS[Win.FOUR_TWOS]!, { jackpot: true }),
  jackpotOther: (seats) => nextGoesOut(INSTANT_HANDS[Win.FOUR_TWOS]!, seats, { jackpot: true }),
  ...Object.fromEntries(CHOPS),

  // My result by its win type: "win13", "win23", "lose2" for -2.
  win10: iGoOut(ACES, PLAIN),
  win13: iGoOut(ACES),
  win14: iGoOut([0]),
  win15: iGoOut(ACES, { result: { winType: Win.NO_EFFECT, loseType: Win.LOSE } }),
  ...Object.fromEntries(Object.entries(INSTANT_HANDS).map(([type, cards]) => [`win${type}`, iGoOut(cards)])),
  lose1: (seats) => nextGoesOut(ACES, seats, PLAIN),
  lose2: (seats) => nextGoesOut(ACES, seats),
  lose3: (seats) => nextGoesOut([0], seats),
  lose4: iPayForAll(ACES, Win.WIN, Win.PAY),
  lose5: iPayForAll([0], Win.WIN_THREE_SPADES, Win.PAY_THREE_SPADES),
};

/** Undefined for a name that nobody knows. */
export function resolveOrder(ordered: unknown, seats: readonly number[], me: number): HandOrder | undefined {
  if (typeof ordered !== 'string') return ordered as HandOrder;
  const at = seats.indexOf(me);
  const others = [...seats.slice(at + 1), ...seats.slice(0, at)];
  return NAMED[ordered]?.({ me, others, next: others[0]!, previous: others.at(-1)! });
}

/** One honest shuffle; an order takes its cards out of the deck first. */
export function dealHands(random: Random, seats: readonly number[], order: HandOrder = {}): Map<number, Cards> {
  const given = seats.flatMap((seat) => order.hands?.[seat] ?? []);
  const deck = without(random.shuffle([...Array(DECK_SIZE).keys()]), given);
  const cardsOf = (seat: number): Cards => {
    const own = order.hands?.[seat] ?? [];
    return own.length > 0 && !order.fill ? own : [...own, ...deck.splice(0, HAND_SIZE - own.length)];
  };
  return new Map(seats.map((seat) => [seat, ascending(cardsOf(seat))]));
}
