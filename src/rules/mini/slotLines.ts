export const ItemScroll = { itemWild: 1, itemK: 2, itemQ: 3, itemJ: 4, item9: 5, item10: 6 } as const;

export interface SlotLine {
  id: number;
  /** The row that the line crosses on each reel; 0 is the top. */
  listIndex: number[];
}

const ROWS = '000 111 222 020 202 010 012 210 121 101 212 001 112 110 221 100 211 011 122 021'.split(' ');
const linesById = ROWS.map((rows, index): SlotLine => ({ id: index + 1, listIndex: Array.from(rows, Number) }));

/** In the order of the line picker, where line 1 is the last. */
export const ListLine: readonly SlotLine[] = [...linesById.slice(1), ...linesById.slice(0, 1)];

export const lineById = (id: number): SlotLine | undefined => linesById[id - 1];

/** Symbols from the first reel on; a pattern of two leaves the third reel open. */
export type Pattern = readonly number[];

const { itemWild: WILD, itemK: K, itemQ: Q, itemJ: J, item9: NINE, item10: TEN } = ItemScroll;

export const JACKPOT_PATTERN: Pattern = [WILD, WILD, WILD];

/** Longer patterns come before those that they begin with. */
export const WIN_PATTERNS = {
  WinType1: [
    [K, K, K],
    [K, WILD, K],
  ],
  WinType2: [[Q, Q, Q]],
  WinType3: [[J, J, J]],
  WinType4: [[TEN, TEN, TEN]],
  WinType5: [[NINE, NINE, NINE]],
  WinType6: [[TEN, WILD, NINE]],
  WinType7: [[TEN, TEN]],
  WinType8: [[NINE, NINE]],
} satisfies Record<string, Pattern[]>;

export type WinType = keyof typeof WIN_PATTERNS;
export const WIN_TYPES = Object.keys(WIN_PATTERNS) as WinType[];

/** "2,1,5" gives K, wild and nine from the top. */
export const readReel = (text: string): number[] => text.split(',').map(Number);

export const symbolsOn = ({ listIndex }: SlotLine, turnResult: readonly string[]): number[] =>
  listIndex.map((row, reel) => readReel(turnResult[reel] ?? '')[row] ?? 0);

export const matches = (pattern: Pattern, symbols: readonly number[]): boolean =>
  pattern.every((symbol, reel) => symbol === symbols[reel]);

/** The best win type of one line's symbols. */
export const winTypeOf = (symbols: readonly number[]): WinType | undefined =>
  WIN_TYPES.find((type) => WIN_PATTERNS[type].some((pattern) => matches(pattern, symbols)));

/** The line through the wilds, when each reel shows exactly one. */
export function getIdLineWinJackpot(turnResult: readonly string[]): number | undefined {
  const rows = turnResult.slice(0, 3).map((text) => readReel(text).flatMap((id, row) => (id === WILD ? [row] : [])));
  if (rows.some((wilds) => wilds.length !== 1)) return undefined;
  return ListLine.find(({ listIndex }) => listIndex.join() === rows.join())?.id;
}
