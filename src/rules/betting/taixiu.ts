/* The bets of Tai Xiu, a game of three dice: their ids and names, and how a throw is called. */

export const FACES: readonly number[] = [1, 2, 3, 4, 5, 6];
export const DICE = 3;
const HIGHEST_SMALL = 10;

export const BetId = { SMALL: 48, BIG: 49, ANY_TRIPLE: 50, ODD: 51, EVEN: 52 } as const;

/** The first id of each kind that has several on the main board. */
export const FirstId = { SINGLE: 1, TWO_FACES: 7, TOTAL: 22, DOUBLE: 36, TRIPLE: 42 } as const;
const LOWEST_TOTAL = 4;

export type BetKind =
  | 'single'
  | 'twoFaces'
  | 'total'
  | 'double'
  | 'triple'
  | 'small'
  | 'big'
  | 'anyTriple'
  | 'odd'
  | 'even'
  | 'pairAndSingle'
  | 'threeFaces'
  | 'fourFaces';

export interface TaiXiuBet {
  kind: BetKind;
  /** The faces that the bet names, a face that it needs twice being listed twice. */
  faces: readonly number[];
  total?: number;
}

const above = (face: number): number[] => FACES.filter((other) => other > face);
const twoFaces = FACES.flatMap((a) => above(a).map((b) => [a, b] as const));
const threeFaces = twoFaces.flatMap(([a, b]) => above(b).map((c) => [a, b, c]));
const pairsAndSingles = FACES.flatMap((pair) =>
  FACES.filter((face) => face !== pair).map((face) => [pair, pair, face]),
);
const fourFaces = ['1234', '2345', '2356', '3456'].map((digits) => digits.split('').map(Number));

type Entry = [id: number, bet: TaiXiuBet];

const numbered = (firstId: number, kind: BetKind, lists: readonly (readonly number[])[]): Entry[] =>
  lists.map((faces, index) => [firstId + index, { kind, faces }]);

/** The digits of a combination's id are its faces. */
const combinations = (kind: BetKind, lists: number[][]): Entry[] =>
  lists.map((faces) => [Number(faces.join('')), { kind, faces }]);

const repeated = (times: number): number[][] => FACES.map((face) => Array.from({ length: times }, () => face));

const totals = Array.from({ length: FirstId.DOUBLE - FirstId.TOTAL }, (_, index): Entry => [
  FirstId.TOTAL + index,
  { kind: 'total', faces: [], total: LOWEST_TOTAL + index },
]);

/** Every bet by its id: 52 on the main board and 54 combinations. */
export const BETS: ReadonlyMap<number, TaiXiuBet> = new Map([
  ...numbered(FirstId.SINGLE, 'single', repeated(1)),
  ...numbered(FirstId.TWO_FACES, 'twoFaces', twoFaces),
  ...totals,
  ...numbered(FirstId.DOUBLE, 'double', repeated(2)),
  ...numbered(FirstId.TRIPLE, 'triple', repeated(3)),
  [BetId.SMALL, { kind: 'small', faces: [] }],
  [BetId.BIG, { kind: 'big', faces: [] }],
  [BetId.ANY_TRIPLE, { kind: 'anyTriple', faces: [] }],
  [BetId.ODD, { kind: 'odd', faces: [] }],
  [BetId.EVEN, { kind: 'even', faces: [] }],
  ...combinations('pairAndSingle', pairsAndSingles),
  ...combinations('threeFaces', threeFaces),
  ...combinations('fourFaces', fourFaces),
]);

export const idsOf = (kind: BetKind): number[] => [...BETS].filter(([, bet]) => bet.kind === kind).map(([id]) => id);

// Names. They are never shown as they are: the histories translate the first word and draw the faces.

export const KindWord = {
  TOTAL: 'Tổng',
  SINGLE: 'Đơn',
  PAIR: 'Đôi',
  TRIPLE: 'Tam',
  EVEN: 'Chẵn',
  ODD: 'Lẻ',
  BIG: 'Tài',
  SMALL: 'Xỉu',
} as const;

const NAMES: Record<BetKind, string> = {
  single: KindWord.SINGLE,
  twoFaces: KindWord.PAIR,
  total: KindWord.TOTAL,
  double: KindWord.PAIR,
  triple: KindWord.TRIPLE,
  small: KindWord.SMALL,
  big: KindWord.BIG,
  anyTriple: `${KindWord.TRIPLE} bất kỳ`,
  odd: KindWord.ODD,
  even: KindWord.EVEN,
  pairAndSingle: KindWord.TRIPLE,
  threeFaces: KindWord.TRIPLE,
  fourFaces: KindWord.TRIPLE,
};

/** A bet's name, such as "Đôi 1-2"; empty for an unknown id. */
export function getTenCuocById(id: number): string {
  const bet = BETS.get(id);
  return bet ? `${NAMES[bet.kind]} ${bet.total ?? bet.faces.join('-')}`.trim() : '';
}

/** A name's first word, and the faces of a single, pair or triple. */
export function readBetName(name: string): { word: string; faces: number[] } {
  const [word = '', rest = ''] = name.split(' ');
  const hasFaces = word === KindWord.SINGLE || word === KindWord.PAIR || word === KindWord.TRIPLE;
  return { word, faces: hasFaces ? rest.split('-').map(Number).filter(isFace) : [] };
}

// A throw

export const isFace = (value: number): boolean => FACES.includes(value);
export const isThrow = (dice: readonly number[]): boolean => dice.length === DICE && dice.every(isFace);
export const totalOfDice = (dice: readonly number[]): number => dice.reduce((sum, face) => sum + face, 0);
export const isTriple = (dice: readonly number[]): boolean => dice.every((face) => face === dice[0]);
export const isBigTotal = (total: number): boolean => total > HIGHEST_SMALL;

/** Odd, even, or a triple, which is neither. */
export function returnResultChanLe(dice: readonly number[]): 'le' | 'chan' | 'bao' {
  if (isTriple(dice)) return 'bao';
  return totalOfDice(dice) % 2 === 1 ? 'le' : 'chan';
}

/** Big, small, or a triple, which is neither. */
export function returnResultTaiXiu(dice: readonly number[]): 'tai' | 'xiu' | 'bao' {
  if (isTriple(dice)) return 'bao';
  return isBigTotal(totalOfDice(dice)) ? 'tai' : 'xiu';
}

/** The dice of a result such as "3 : 5 : 6". */
export const readResult = (result: string): number[] => result.split(':').map((face) => Number.parseInt(face, 10));

export type Statistics = Record<'chan' | 'le' | 'tai' | 'xiu' | 'bao' | `n${number}`, number>;

/** How often each call, and as `n1` to `n6` each face, came up in these throws. */
export function statisticsOf(throws: readonly (readonly number[])[]): Statistics {
  const counts: Statistics = { chan: 0, le: 0, tai: 0, xiu: 0, bao: 0 };
  for (const face of FACES) counts[`n${face}`] = throws.flat().filter((die) => die === face).length;
  for (const dice of throws)
    for (const call of new Set([returnResultChanLe(dice), returnResultTaiXiu(dice)])) counts[call]++;
  return counts;
}
