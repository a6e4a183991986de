export const TienLenTableKind = { NORMAL: 1, SOLO: 2, FREE: 3, FREE_SOLO: 4 } as const;

export const isSoloKind = (kind: number): boolean =>
  kind === TienLenTableKind.SOLO || kind === TienLenTableKind.FREE_SOLO;
export const isFreeKind = (kind: number): boolean =>
  kind === TienLenTableKind.FREE || kind === TienLenTableKind.FREE_SOLO;
export const seatCountOf = (kind: number): number => (isSoloKind(kind) ? 2 : 4);

/** Every other code is a plain refusal. */
export const TienLenJoinFailCode = { NOT_ENOUGH_COINS: 5 } as const;

/** A player's result in a hand: wins are positive, losses negative. */
export const TienLenWinType = {
  WIN: 10,
  WIN_THIRTEEN_CARDS: 13,
  WIN_THREE_SPADES: 14,
  NO_EFFECT: 15,
  LOSE: -1,
  LOSE_FROZEN: -2,
  LOSE_THREE_SPADES: -3,
  PAY: -4,
  PAY_THREE_SPADES: -5,
  FOUR_TWOS: 23,
  SIX_PAIRS: 24,
  FOUR_TRIPLES: 25,
  TWELVE_SAME_SUIT: 26,
  FIVE_PAIR_RUN: 27,
  SIX_PAIR_RUN: 28,
  DRAGON_STRAIGHT: 29,
} as const;

/** The wins that can pay the jackpot. */
export const JACKPOT_WIN_TYPES: readonly number[] = [
  TienLenWinType.WIN_THIRTEEN_CARDS,
  TienLenWinType.WIN_THREE_SPADES,
  TienLenWinType.FOUR_TWOS,
  TienLenWinType.SIX_PAIRS,
  TienLenWinType.FOUR_TRIPLES,
  TienLenWinType.TWELVE_SAME_SUIT,
  TienLenWinType.FIVE_PAIR_RUN,
  TienLenWinType.SIX_PAIR_RUN,
  TienLenWinType.DRAGON_STRAIGHT,
];

export const TOUR_ROUNDS = 3;

export const TienLenChatType = { EMOTICON: 1, TEXT: 2, THROWN: 3 } as const;

/** The thrown items, in the order of their chat codes. */
export const THROWN_ITEMS = ['Dynamite', 'Tomato', 'Brick', 'Heart', 'Rose', 'Kiss'] as const;

const [START_ICON, START_TEXT, END_TEXT] = [50, 150, 250];

const numbered = (prefix: string, count: number, first: number): [string, number][] =>
  Array.from({ length: count }, (_, i) => [`${prefix}${i}`, first + i]);

/** Chat is limited to ready-made items. The range of an item's code gives its kind. */
export const TienLenChatKinds = {
  START_ICON,
  START_TEXT,
  NAME_ICON: 'icon',
  NAME_TEXT: 'text',
  ITEM: Object.fromEntries([
    ...THROWN_ITEMS.map((name, code): [string, number] => [name, code]),
    ...numbered('icon', 30, START_ICON + 1),
    ...numbered('text', 10, START_TEXT),
  ]) as Readonly<Record<string, number | undefined>>,

  /** A `TienLenChatType`, or -1 for a code without a kind. */
  GetTypeChat(code: number): number {
    if (code < START_ICON) return TienLenChatType.THROWN;
    if (code < START_TEXT) return TienLenChatType.EMOTICON;
    return code < END_TEXT ? TienLenChatType.TEXT : -1;
  },

  GetIDChatEmoticon: (code: number): number => code - START_ICON,
} as const;
