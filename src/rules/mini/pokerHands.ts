export const IdWin = {
  PAIR_BETTER_JACK: 1,
  TWO_PAIR: 2,
  THREE_KIND: 3,
  STRAIGHT: 4,
  FLUSH: 5,
  FULL_HOUSE: 6,
  FOUR_KIND: 7,
  STRAIGHT_FLUSH: 8,
  ROYAL_STRAIGHT_FLUSH: 9,
} as const;

export const JACK = 11;
export const ACE = 14;

/** From 2 to 14. */
export const valueOf = (card: number): number => Math.floor(card / 4) + 2;
/** Spades, clubs, diamonds, hearts. */
export const suitOf = (card: number): number => card % 4;

export interface Hand {
  winId: number;
  winCards: number[];
}

/** By the sizes of the groups of equal values, largest first. */
const HANDS_BY_GROUPS: Record<string, number> = {
  '2,2': IdWin.TWO_PAIR,
  '3': IdWin.THREE_KIND,
  '3,2': IdWin.FULL_HOUSE,
  '4': IdWin.FOUR_KIND,
};

/** The hand that five cards make; none for a pair below jacks or less. */
export function handOf(cards: readonly number[]): Hand | undefined {
  const groups = [...new Set(cards.map(valueOf))]
    .map((value) => cards.filter((card) => valueOf(card) === value))
    .filter((group) => group.length > 1)
    .sort((a, b) => b.length - a.length);
  const winId = groups.length > 0 ? idOfGroups(groups) : idOfRun(cards);
  return winId ? { winId, winCards: groups.length > 0 ? groups.flat() : [...cards] } : undefined;
}

function idOfGroups(groups: number[][]): number | undefined {
  const sizes = groups.map((group) => group.length).join();
  if (sizes !== '2') return HANDS_BY_GROUPS[sizes];
  return valueOf(groups[0]![0]!) >= JACK ? IdWin.PAIR_BETTER_JACK : undefined;
}

function idOfRun(cards: readonly number[]): number | undefined {
  const values = cards.map(valueOf).sort((a, b) => a - b);
  const lowest = values[0]!;
  const isStraight = values.at(-1) === lowest + 4 || values.join() === `2,3,4,5,${ACE}`;
  const isFlush = new Set(cards.map(suitOf)).size === 1;
  if (isStraight && isFlush) return lowest === 10 ? IdWin.ROYAL_STRAIGHT_FLUSH : IdWin.STRAIGHT_FLUSH;
  if (isFlush) return IdWin.FLUSH;
  return isStraight ? IdWin.STRAIGHT : undefined;
}
